import type { StationRecord } from './station';

/** An empty text stands for a date that is not chosen. */
export type TripDate = Date | '';

export interface TripDates {
  readonly onWardDate: TripDate;
  readonly returnDate: TripDate;
}

export interface PaxCounts {
  readonly adult: number;
  readonly child: number;
  readonly infant: number;
  readonly srCitizen: number;
  readonly journeyClass?: string;
}

/** "1" is a one-way trip, "2" a round trip. */
export type TripType = '1' | '2';

export type HighlightedDateType = 'app/App/ONWARD_JOURNEY' | 'app/App/RETURN_JOURNEY';

export interface SearchParams extends TripDates {
  readonly currency?: string;
  readonly origin: StationRecord;
  readonly destination: StationRecord;
  readonly onWardDateString?: string;
  readonly returnDateString?: string;
  /** The dates as the header of the results shows them; the backend's answer brings them. */
  readonly onWardDateFormattedStringDDMM?: string;
  readonly returnDateFormattedStringDDMM?: string;
  readonly pax: PaxCounts;
  readonly tripType: TripType;
  /** The address to go back to. */
  readonly redirectTo: string;
  readonly isChanged: boolean;
  /** "rebook" while the flights of an existing booking are being changed. */
  readonly flow: string;
  readonly category: string;
  readonly highlightedDateType: HighlightedDateType;
  readonly specialCategory: string;
}
