/** What happens to a flight on its day. */
export interface Course {
  readonly isCancelled: boolean;
  /** Minutes by which it leaves late. */
  readonly late: number;
  /** Minutes that it makes up on the way. */
  readonly gained: number;
  /** Travellers were told of it before the usual time. */
  readonly isAnnounced?: boolean;
}

export interface ObservedFlight {
  readonly stations: readonly [origin: string, ...string[]];
  /** Minutes from now, or a time of today. */
  readonly leaves: number | string;
  readonly course?: Partial<Course>;
}

/** By number: flights to look up on the present day. Whatever the hour, they are at the same point of their way. */
export const observedFlights: Readonly<Record<string, ObservedFlight | undefined>> = {
  9001: { stations: ['DEL', 'BOM'], leaves: 60, course: { late: 45 } },
  9002: { stations: ['BOM', 'BLR'], leaves: -180, course: { gained: 15 } },
  9003: { stations: ['DEL', 'BLR'], leaves: 120, course: { isCancelled: true } },
  9004: { stations: ['DEL', 'HYD', 'TIR'], leaves: -60 },
  9005: { stations: ['DEL', 'CCU'], leaves: '23:55' },
  9006: { stations: ['DXB', 'DEL'], leaves: 60 },
};
