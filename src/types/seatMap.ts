import type { ServiceCharge } from './booking';

/** The seat map of one segment. */
export interface SegmentSeatMap {
  /** The letters of the seats in a row. */
  readonly columns?: readonly string[];
  /** By passenger. */
  readonly fees?: Readonly<Record<string, { readonly groups: Readonly<Record<string, SeatFeeGroup>> }>>;
  readonly rows?: Readonly<Record<string, readonly SeatUnit[]>>;
  readonly seatMap?: { readonly decks?: Readonly<Record<string, SeatDeck>> };
}

/** What the seats of a group cost a passenger; only the first fee counts. */
export interface SeatFeeGroup {
  readonly fees: readonly { readonly code: string; readonly serviceCharges: readonly ServiceCharge[] }[];
}

export interface SeatDeck {
  readonly compartments: { readonly Y?: { readonly units: readonly SeatUnit[] } };
}

export interface SeatUnit {
  /** Absent on a gap in the row. */
  readonly unitKey?: string;
  /** Row and letter, "12C". */
  readonly designator?: string;
  /** The seats of a group have one price. */
  readonly group: number;
  /** 5 is a free seat. */
  readonly availability?: number;
  /** Begins with "tarlaMax" or "businessClass" on a seat of that brand. */
  readonly seatType?: readonly string[];
  /** Absent on a gap. */
  readonly type?: string;
  readonly properties?: readonly { readonly code: string; readonly value: string }[];
}
