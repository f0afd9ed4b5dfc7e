import type { AdjacentSeatTable } from '#/types/addons';
import type { SplitChoices, SplitData } from '#/utils/booking/splitData';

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

export interface FareBreakUpChoices extends SplitChoices {
  /** The empty seats blocked beside passengers. */
  readonly emptyAdjacentSeatsMap?: AdjacentSeatTable;
  /** The trip is paid: the convenience fees of its fares are no more part of its price. */
  readonly tripDetailsFlow?: boolean;
}

/** Lists are in the order of the booking's journeys, of which two are shown. */
export interface FareBreakUpData extends SplitData {
  /** Fares, taxes and fees. */
  readonly journeyMainComponent: readonly (readonly FareBreakUpRow[])[];
  readonly journeyAddons: readonly (readonly AddonRow[])[];
  /** Onward and return; 0 for a journey that is not there. */
  readonly journeyTotalAmount: readonly [{ readonly value: number }, { readonly value: number }];
  /** Without drinks. */
  readonly addonsTotal: number;
  /** "DEL - BOM" */
  readonly journeyCities: string;
  /** "Tue, 05 Mar 2024" */
  readonly journeyDate: string;
}
