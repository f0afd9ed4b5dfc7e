export interface StationLocation {
  readonly countryCode: string;
  readonly country?: string;
}

export interface StationRecord {
  readonly stationCode: string;
  readonly fullName: string;
  readonly shortName?: string;
  /** The airport's own name. */
  readonly airport?: string;
  /** Other names of the place, separated by commas. */
  readonly aliasStations?: string;
  readonly currencyCode?: string;
  readonly currency?: string;
  readonly locationDetails?: StationLocation;
  /** Proposed by the app: the traveller hasn't chosen a station yet. */
  readonly isGuess?: boolean;
}

export interface StationGroup {
  readonly id: number;
  readonly label: string;
  readonly active: boolean;
  readonly content: readonly StationRecord[];
}
