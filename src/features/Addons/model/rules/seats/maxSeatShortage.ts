import type { SegmentSeatMap } from '#/types/seatMap';
import { segmentsOf } from '#/utils/booking/segments';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import { type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { carriesInfant, isBarredFromExits } from './cabin';
import { isEmergencySeat } from './exitRow';
import { isTarlaMaxSeat, OPEN } from './seatLegend';

const freeMaxSeats = ({ rows = {} }: SegmentSeatMap) =>
  Object.values(rows).map((row) => row.filter((seat) => seat.availability === OPEN && isTarlaMaxSeat(seat)));

/** What the free TarlaMax seats of a flight are too few for. */
export type MaxSeatShortage = 'infants' | 'exits' | 'seats';

/** Each infant needs a row for itself, and some passengers can't sit at an exit. */
function shortageOn(addons: LoadedAddons, map: SegmentSeatMap, unseated: readonly PassengerOnBoard[]) {
  const rows = freeMaxSeats(map);
  const rowsForAll = rows.map((row) => row.filter((seat) => !isEmergencySeat(seat))).filter((row) => row.length > 0);
  if (unseated.filter((place) => carriesInfant(addons, place)).length > rowsForAll.length) return 'infants';
  if (unseated.filter((place) => isBarredFromExits(addons, place)).length > rowsForAll.flat().length) return 'exits';
  return unseated.length > rows.flat().length ? 'seats' : undefined;
}

/** Why the bundle can't be had on some flight of these passengers; whoever has booked a seat there doesn't count. */
export function maxSeatShortage(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  isConcerned: (passenger: PassengerOnBoard) => boolean,
): MaxSeatShortage | undefined {
  if (isAfterSale(addonsFlow)) return undefined;
  const unseated = passengersOnBoard(addons, addonsFlow)
    .filter(isConcerned)
    .filter(({ segment, passengerKey }) => !segment.passengerSegment[passengerKey]?.seats.length);
  return segmentsOf(addons.currentBooking)
    .map((segment, index) => {
      const onFlight = unseated.filter((passenger) => passenger.segment === segment);
      const map = addons.seatMapAll[index];
      return map && onFlight.length > 0 ? shortageOn(addons, map, onFlight) : undefined;
    })
    .find((shortage) => shortage !== undefined);
}
