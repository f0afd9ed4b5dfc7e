export interface FlightStatusRequest {
  /** "2024-01-05T00:00:00" */
  readonly StartDateTime: string;
  readonly EndDateTime: string;
  /** Minutes east of UTC. */
  readonly clientTimeZone: number;
  /** Empty in a search by number. */
  readonly origin: string;
  readonly destination: string;
  /** Digits only. */
  readonly flightNumber?: string;
}

/** Times are the station's own, "2024-01-05T06:30:00", and may be missing: scheduled, estimated and actual ones. */
export interface FlightStatusLeg {
  readonly FlightNo: string;
  readonly DepStation: string;
  readonly ArrStation: string;
  readonly STD?: string;
  readonly STA?: string;
  readonly ETD?: string;
  readonly ETA?: string;
  readonly ATD?: string;
  readonly ATA?: string;
  /** "Cancelled", or anything else. */
  readonly Operationalstatus?: string;
  readonly terminalInfo?: { readonly departureTerminal?: string; readonly arrivalTerminal?: string };
}

export interface FlightStatusRecord {
  readonly journeyKey: string;
  readonly designator: { readonly origin: string; readonly destination: string };
  readonly legs: readonly FlightStatusLeg[];
}

/** Minutes east of UTC, by station. */
export type TimeZones = Readonly<Record<string, number | undefined>>;

export interface FlightStatusAnswer {
  readonly allFlightsData: readonly FlightStatusRecord[];
  readonly timeZones: TimeZones;
}
