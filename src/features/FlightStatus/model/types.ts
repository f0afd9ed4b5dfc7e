import type { FlightStatusAnswer } from '#/types/flightStatus';
import type { HomeBanner } from '#/types/home';
import type { StationRecord } from '#/types/station';
import type { DayLabel } from './rules/days';

export interface TripEnds {
  readonly source: StationRecord;
  readonly destination: StationRecord;
}

export type TripEnd = keyof TripEnds;

/** What the search form holds. The results page shows the search of its address. */
export interface FlightStatusForm {
  /** A station without a code stands for none. */
  readonly trip: TripEnds;
  readonly dateLabel: DayLabel;
  /** At most five digits. */
  readonly flightNumber: string;
}

export interface FlightStatusState extends FlightStatusForm {
  readonly stations: readonly StationRecord[];
  readonly haveStationsFailed: boolean;
  readonly banners: readonly HomeBanner[];
  /** The answer to the last search. */
  readonly airports: FlightStatusAnswer;
  readonly loading: boolean;
  readonly hasFailed: boolean;
  /** The window to change the search is open over the results. */
  readonly modifyPopup: boolean;
}

/** The last search, as the device keeps it. */
export interface FlightStatusInfo extends TripEnds {
  readonly dateLabel: DayLabel;
  readonly flightNumber: string;
  /** The day that the label named then. */
  readonly flightDate: Date | string;
}
