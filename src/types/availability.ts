/** The flight search: what the app asks for and what the backend answers. Dates in requests are "YYYY-MM-DD". */
import type { Booking, Designator, Fare, FlightIdentifier, Leg, PassengerTypeCode } from './booking';
import type { ByKey } from './byKey';
import type { PaxCounts, SearchParams } from './search';

export interface AvailabilityRequest {
  readonly originStationCode: string;
  readonly destinationStationCode: string;
  readonly onWardDate: string;
  /** Absent for a one-way trip. */
  readonly returnDate?: string;
  readonly currency: string;
  readonly pax: PaxCounts;
  readonly category?: string;
  /** "rebook" while the flights of a booking are being changed. */
  readonly mode?: string;
  readonly specialCategory?: string;
  readonly recordLocator?: string;
}

export interface AvailabilityResult {
  /** The onward trip, then the return trip. */
  readonly trips: readonly (AvailableTrip | null)[];
  readonly faresAvailable: ByKey<AvailableFare>;
  /** The search as the backend understood it; the app takes it over. */
  readonly searchParams: SearchEcho;
  /** Minutes east of UTC. */
  readonly stationCodeTimeZoneOffsets: ByKey<number>;
  readonly stationsFullName: ByKey<string>;
  readonly airportNames: ByKey<string>;
  /** For one infant on one journey. */
  readonly infantFare: { readonly amount: number };
}

/** `specialCategory` is there only when the search names one: the results test its presence. */
export interface SearchEcho extends Omit<SearchParams, 'onWardDate' | 'returnDate' | 'specialCategory'> {
  readonly onWardDate: string;
  /** Empty for a one-way trip. */
  readonly returnDate: string;
  readonly specialCategory?: string;
  readonly onWardDateFormattedStringDDMM: string;
  readonly returnDateFormattedStringDDMM?: string;
}

export interface AvailableTrip {
  readonly origin: string;
  readonly destination: string;
  readonly journeysAvailable: readonly AvailableJourney[];
}

export interface AvailableFare extends Fare {
  readonly isSumOfSector: boolean;
}

/** Texts that the backend writes for the lists. */
export interface FlightTexts {
  readonly carrierString: string;
  /** "HH:mm" */
  readonly departureTime: string;
  readonly arrivalTime: string;
  readonly departureDateString: string;
  readonly arrivalDateString: string;
  readonly flightDuration: string;
}

export interface AvailableJourney extends FlightTexts {
  readonly journeyKey: string;
  readonly designator: Designator & { readonly originFullName: string; readonly destinationFullName: string };
  /** By fare key, the cheapest first. */
  readonly fares: ByKey<{ readonly classOfService: string }>;
  readonly stops: number;
  /** 1 direct, 2 a through flight with a stop, 4 a connection. */
  readonly flightType: number;
  readonly isInternational: boolean;
  readonly segments: readonly AvailableSegment[];
}

export interface AvailableSegment extends FlightTexts {
  readonly segmentKey: string;
  readonly designator: Designator;
  readonly identifier: FlightIdentifier;
  readonly legs: readonly AvailableLeg[];
}

export interface AvailableLeg extends Leg, FlightTexts {}

export interface LowFareRequest {
  readonly pax: PaxCounts;
  readonly codes: { readonly currency: string };
  readonly origin: string;
  readonly destination: string;
  readonly centerDate: string;
  readonly flow?: string;
  readonly category?: string;
  readonly specialCategory?: string;
}

export interface LowFareResult {
  readonly lowFareDateMarkets: readonly LowFareMarket[];
  readonly stationCodeTimeZoneOffsets: ByKey<number>;
}

/** One day of the date strip. */
export interface LowFareMarket {
  readonly departureDate: string;
  readonly departureDateToShow: string;
  /** The searched day, the day before it and the day after it. */
  readonly isCurrentDate: boolean;
  readonly isOneDayBehindDate: boolean;
  readonly isOneDayAheadDate: boolean;
  /** Null on a day without flights; the price is the sum of the three. */
  readonly lowestFareAmount: {
    readonly fareAmount: number;
    readonly farePointAmount: number;
    readonly taxesAndFeesAmount: number;
  } | null;
}

export interface AvailabilityLowFareRequest {
  readonly availabilityBody: AvailabilityRequest;
  readonly lowFareBody: LowFareRequest;
  /** Null for a one-way trip. */
  readonly lowFareReturnBody: LowFareRequest | null;
}

export type AvailabilityLowFareAnswer = readonly [
  /** A day without flights has a status of its own. */
  { readonly data: AvailabilityResult } | { readonly data?: undefined; readonly status: 404 },
  { readonly data: LowFareResult },
  { readonly data: LowFareResult },
];

export interface FlightKeys {
  readonly fareAvailabilityKey: string;
  readonly journeyKey: string;
  readonly price?: number;
  readonly journeyIndex?: number;
}

export interface CreateBookingRequest {
  readonly passengers: { readonly types: readonly { readonly count: number; readonly type: PassengerTypeCode }[] };
  readonly keys: readonly FlightKeys[];
  readonly currencyCode: string;
  readonly infantCount: number;
  readonly fareLockSelected?: boolean;
  /** "HOSF" holds the fare with names, "HWSF" without. */
  readonly fareLockCode?: string;
  readonly specialCategory?: string;
  /** From here on only while the flights of a booking are being changed. */
  readonly flow?: string;
  readonly origin?: string;
  readonly destination?: string;
  readonly journeys?: readonly Designator[];
  readonly continueBtnClk?: boolean;
  readonly credentials?: { readonly domain: string; readonly existingUserDetails: unknown } | null;
}

export interface CreateBookingAnswer {
  /** Not empty when the booking was refused. */
  readonly errors: readonly { readonly code: string }[];
  readonly data: Booking | null;
}
