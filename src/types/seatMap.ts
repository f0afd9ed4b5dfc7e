/** The seat map of one segment. */
export interface SegmentSeatMap {
  readonly rows?: Readonly<Record<string, readonly SeatUnit[]>>;
  readonly seatMap?: { readonly decks?: Readonly<Record<string, SeatDeck>> };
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
  readonly properties?: readonly { readonly code: string; readonly value: string }[];
}
