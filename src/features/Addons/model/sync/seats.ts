import type { Place, SelectedSeatTable } from '#/types/addons';
import { isAt } from '../rules/committed';
import type { LoadedAddons } from '../types';
import { passengerPlaces } from './places';

/** A passenger's seat on a flight. */
export interface SeatChange extends Place {
  readonly unitKey: string;
}

export const unitAt = (seats: SelectedSeatTable, { journeyKey, segmentKey, passengerKey }: Place) =>
  seats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey;

/** The seats to give back, and then those to take: nobody has two on a flight. */
export function seatChanges({ currentBooking, storedSeats, selectedSeats }: LoadedAddons) {
  const changed = passengerPlaces(currentBooking).filter(
    (place) => unitAt(storedSeats, place) !== unitAt(selectedSeats, place),
  );
  const seatsIn = (seats: SelectedSeatTable) =>
    changed.flatMap((place): SeatChange | [] => {
      const unitKey = unitAt(seats, place);
      return unitKey ? { ...place, unitKey } : [];
    });
  return { removals: seatsIn(storedSeats), assignments: seatsIn(selectedSeats) };
}

/** Those who got no new seat go back to their own, and with them whoever has that one by now. */
export function findReturning(taken: readonly SeatChange[], { removals, assignments }: ReturnType<typeof seatChanges>) {
  const returning = [...taken];
  for (const seat of returning) {
    const own = removals.find(isAt(seat));
    const next = assignments.find(({ unitKey }) => unitKey === own?.unitKey);
    if (next && !returning.includes(next)) returning.push(next);
  }
  return returning;
}

/** The new seats of those for whom somebody else has booked one since the page showed the booking. */
export const contestedSeats = (shown: LoadedAddons, addons: LoadedAddons) =>
  seatChanges(addons).assignments.filter((place) => {
    const booked = unitAt(addons.storedSeats, place);
    return booked !== undefined && booked !== unitAt(shown.storedSeats, place);
  });
