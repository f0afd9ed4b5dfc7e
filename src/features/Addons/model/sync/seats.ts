import type { Place, SelectedSeat, SelectedSeatTable } from '#/types/addons';
import { isAt } from '../rules/committed';
import type { LoadedAddons, SeatChange } from '../types';
import { passengerPlaces } from './places';

export const seatAt = (seats: SelectedSeatTable, { journeyKey, segmentKey, passengerKey }: Place) =>
  seats[journeyKey]?.[segmentKey]?.[passengerKey];

export const unitAt = (seats: SelectedSeatTable, place: Place) => seatAt(seats, place)?.unitKey;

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
    const next = assignments.find(
      ({ segmentKey, unitKey }) => segmentKey === own?.segmentKey && unitKey === own.unitKey,
    );
    if (next && !returning.includes(next)) returning.push(next);
  }
  return returning;
}

/** The booked seat as the page knows it. One that the page has asked for is known, even if the answer got lost. */
export const knownSeat = ({ storedSeats, askedSeats }: LoadedAddons, place: Place, booked?: SelectedSeat) =>
  askedSeats.some((seat) => seat.unitKey === booked?.unitKey && isAt(place)(seat))
    ? booked
    : seatAt(storedSeats, place);

/**
 * The new seats of those for whom somebody else has booked one since the page showed the booking. One that was given back
 * for the new one is there again once the trip was opened anew: what is booked without a commit, or was paid before.
 */
export const contestedSeats = (shown: LoadedAddons, addons: LoadedAddons) => {
  const isBookedSince = shown.currentBooking.info.modifiedDate !== addons.currentBooking.info.modifiedDate;
  return seatChanges(addons).assignments.filter((place) => {
    const booked = seatAt(addons.storedSeats, place);
    if (booked?.unitKey === undefined || (!isBookedSince && !booked.isaddedInState)) return false;
    const known = [knownSeat(shown, place, booked), shown.committed.seats.find(isAt(place))];
    return known.every((seat) => seat?.unitKey !== booked.unitKey);
  });
};
