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
  /** The search begins here until the traveller chooses: nobody has yet. */
  readonly isGuess?: boolean;
}

export interface StationGroup {
  readonly id: number;
  readonly label: string;
  readonly active: boolean;
  readonly content: readonly StationRecord[];
}
