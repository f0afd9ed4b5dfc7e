import type { LoadedAddons } from '../types';
import { passengerPlaces } from './places';

/** The seats to give back, and those to take. Two passengers may swap theirs, so all are given back first. */
export function seatChanges({ currentBooking, storedSeats, selectedSeats }: LoadedAddons) {
  const changes = passengerPlaces(currentBooking)
    .map(({ journeyKey, segmentKey, passengerKey }) => ({
      passengerKey,
      booked: storedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey,
      chosen: selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey,
    }))
    .filter(({ booked, chosen }) => booked !== chosen);

  return {
    removals: changes.flatMap(({ passengerKey, booked }) => (booked ? { passengerKey, unitKey: booked } : [])),
    assignments: changes.flatMap(({ passengerKey, chosen }) => (chosen ? { passengerKey, unitKey: chosen } : [])),
  };
}
