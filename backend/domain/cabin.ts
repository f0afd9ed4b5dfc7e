import {
  businessCabin,
  businessGroup,
  type Cabin,
  cabins,
  type SeatGroup,
  tarlaMaxGroups,
  zones,
} from '../data/cabins';
import { products } from '../data/fares';
import type { BookedJourney } from './reservation';
import type { Flight } from './timetable';

export type SeatFeature = 'WINDOW' | 'AISLE' | 'LEGROOM' | 'EXITROW' | 'PREFER' | 'WING' | 'RECLINE';

export interface Seat {
  /** Row and letter, "12C". */
  readonly designator: string;
  readonly group: SeatGroup;
  readonly features: readonly SeatFeature[];
}

/** The cabin that the travellers of a journey see. */
export function cabinOf({ fare }: BookedJourney, { aircraft }: Flight): Cabin {
  const isBusiness = fare.productClass === products.business.productClass;
  const cabin = isBusiness ? businessCabin : cabins[`${aircraft.type}-${aircraft.suffix}`];
  if (!cabin) throw new Error(`No cabin for the aircraft ${aircraft.type}-${aircraft.suffix}`);
  return cabin;
}

export const columnsOf = ({ layout }: Cabin) => [...layout].filter((letter) => letter !== ' ');

export const rowsOf = ({ rows }: Cabin) => Array.from({ length: rows }, (_, index) => index + 1);

function groupOf(cabin: Cabin, row: number): SeatGroup {
  if (cabin === businessCabin) return businessGroup;
  const { maxRows, exitRows } = cabin;
  if (maxRows.includes(row)) return exitRows.includes(row) ? tarlaMaxGroups.exit : tarlaMaxGroups.front;
  const others = rowsOf(cabin).filter((number) => !maxRows.includes(number));
  return zones[Math.floor((others.indexOf(row) / others.length) * zones.length)] ?? zones[0];
}

function featuresOf(cabin: Cabin, row: number, letter: string) {
  const { layout, maxRows, exitRows, rows } = cabin;
  const [wingBegins, wingEnds] = cabin.wing;
  const place = layout.indexOf(letter);
  const isFeature: Readonly<Record<SeatFeature, boolean>> = {
    WINDOW: place === 0 || place === layout.length - 1,
    AISLE: [layout[place - 1], layout[place + 1]].includes(' '),
    LEGROOM: maxRows.includes(row),
    EXITROW: exitRows.includes(row),
    PREFER: groupOf(cabin, row) === zones[0],
    WING: row >= wingBegins && row <= wingEnds,
    /** It can't be reclined. */
    RECLINE: row === rows || exitRows.includes(row + 1),
  };
  return (Object.keys(isFeature) as SeatFeature[]).filter((feature) => isFeature[feature]);
}

/** The places of a row from left to right, also those without a seat. */
export function seatsOf(cabin: Cabin, row: number): readonly (Seat | undefined)[] {
  const letters = [...(cabin.otherRows?.[row] ?? columnsOf(cabin))];
  const group = groupOf(cabin, row);
  return letters.map((letter) =>
    letter === '.' ? undefined : { designator: `${row}${letter}`, group, features: featuresOf(cabin, row, letter) },
  );
}
