import type { Place, SelectedSeatTable } from '#/types/addons';
import type { LoadedAddons } from '../types';
import { passengerPlaces } from './places';

/** A passenger's seat on a flight. */
export interface SeatChange extends Place {
  readonly unitKey: string;
}

interface Move extends Place {
  readonly booked?: string;
  readonly chosen: string;
}

const unitAt = (seats: SelectedSeatTable, { journeyKey, segmentKey, passengerKey }: Place) =>
  seats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey;

/** A seat that is taken over has to be free first. Passengers who swap wait for each other. */
function sortMoves(moves: readonly Move[]): { readonly ordered: readonly Move[]; readonly swaps: readonly Move[] } {
  const free = moves.filter(({ chosen }) => !moves.some(({ booked }) => booked === chosen));
  if (free.length === 0) return { ordered: moves, swaps: moves };
  const { ordered, swaps } = sortMoves(moves.filter((move) => !free.includes(move)));
  return { ordered: [...free, ...ordered], swaps };
}

/**
 * The seats to take, each in place of the one that the passenger has: that stays if the new one is refused. Only those
 * who swap have to give theirs back first, as does whoever wants none any more.
 */
export function seatChanges({ currentBooking, storedSeats, selectedSeats }: LoadedAddons) {
  const changes = passengerPlaces(currentBooking)
    .map((place) => ({ ...place, booked: unitAt(storedSeats, place), chosen: unitAt(selectedSeats, place) }))
    .filter(({ booked, chosen }) => booked !== chosen);
  const { ordered, swaps } = sortMoves(changes.flatMap(({ chosen, ...rest }) => (chosen ? { ...rest, chosen } : [])));

  return {
    removals: [...changes.filter(({ chosen }) => !chosen), ...swaps].flatMap(({ booked, chosen: _, ...place }) =>
      booked ? { ...place, unitKey: booked } : [],
    ),
    assignments: ordered.map(({ chosen, booked: _, ...place }): SeatChange => ({ ...place, unitKey: chosen })),
  };
}

/** The new seats of those for whom somebody else has booked one since the page showed the booking. */
export const contestedSeats = (shown: LoadedAddons, addons: LoadedAddons) =>
  seatChanges(addons).assignments.filter((place) => {
    const booked = unitAt(addons.storedSeats, place);
    return booked !== undefined && booked !== unitAt(shown.storedSeats, place);
  });
