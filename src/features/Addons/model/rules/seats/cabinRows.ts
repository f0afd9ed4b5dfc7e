import type { LegInfo } from '#/types/booking';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { getAircraftType } from '#/utils/booking/flight';

interface AircraftOfFlight {
  readonly legs: readonly { readonly legInfo: Pick<LegInfo, 'equipmentType' | 'equipmentTypeSuffix'> }[];
}

const NARROW_ROWS = ['39', '40', '41'];

/** Rows with fewer seats in the middle have them at its right. */
function moveGapsLeft(row: readonly SeatUnit[]) {
  const middle = row.slice(2, 5);
  const [gaps, seats] = [middle.filter(({ unitKey }) => !unitKey), middle.filter(({ unitKey }) => unitKey)];
  return [...row.slice(0, 2), ...gaps, ...seats, ...row.slice(5)];
}

/** The rows from the front to the back. On one aircraft some of them arrive with their seats out of place. */
export function cabinRows(
  { rows = {} }: SegmentSeatMap,
  { legs: [leg] }: AircraftOfFlight,
): readonly (readonly SeatUnit[])[] {
  const aircraft = leg && getAircraftType(leg.legInfo.equipmentType, leg.legInfo.equipmentTypeSuffix);
  const isOutOfPlace = aircraft === 'A-340' && rows[39]?.[2]?.designator === '39D';
  return Object.entries(rows).map(([number, row]) =>
    isOutOfPlace && NARROW_ROWS.includes(number) ? moveGapsLeft(row) : row,
  );
}
