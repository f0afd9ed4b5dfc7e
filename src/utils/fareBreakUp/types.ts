import { sum } from '#/utils/booking/charges';
import type { SplitData } from '#/utils/booking/splitData';

/** A line that the traveller reads. Lines without an amount are left out. */
export interface FareBreakUpRow {
  /** The code of a charge; the passenger type for a fare. */
  readonly id: string;
  readonly title: string;
  readonly value: number;
}

/** An add-on with its price, which is 0 for a free one. */
export interface AddonRow extends FareBreakUpRow {
  /** The key of the add-on's type, or the code of a drink or of a weight of baggage. */
  readonly id: string;
  readonly count: number;
  readonly valueWithoutDiscount: number;
}

export const totalOf = (rows: readonly FareBreakUpRow[]) => sum(rows.map(({ value }) => value));

/** Lists are in the order of the booking's journeys, of which two are shown. */
export interface FareBreakUpData extends SplitData {
  /** Fares and taxes. */
  readonly journeyMainComponent: readonly (readonly FareBreakUpRow[])[];
  readonly journeyAddons: readonly (readonly AddonRow[])[];
  /** Onward and return; 0 for a journey that is not there. */
  readonly journeyTotalAmount: readonly [{ readonly value: number }, { readonly value: number }];
  /** What belongs to no flight. */
  readonly bookingRows: readonly FareBreakUpRow[];
  /** Without drinks. */
  readonly addonsTotal: number;
}
