import type {
  AvailabilityResult,
  AvailableJourney,
  AvailableTrip,
  FlightKeys,
  LowFareMarket,
} from '#/types/availability';
import type { Booking } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { PaxCounts } from '#/types/search';
import type { FarePrice, soldOutPriceLabel } from '#/utils/booking/fares';
import type { ASCENDING, DEPARTURE, DESCENDING, DURATION, PRICE } from './constants';
import type { FareType } from './fareTypes';

/** 0 is the onward trip, 1 the return trip. */
export type TripIndex = 0 | 1;

export type SortingOption = typeof DURATION | typeof DEPARTURE | typeof PRICE;
export type SortingType = typeof ASCENDING | typeof DESCENDING;

export interface Sorting {
  readonly currentSortingOption: SortingOption;
  readonly currentSortingType: SortingType;
}

/** What a journey costs as one of the fare types. */
export interface FareTypePrice extends Partial<Omit<FarePrice, 'minPrice'>> {
  readonly fareType: FareType;
  /** For one passenger. */
  readonly price: number | ReturnType<typeof soldOutPriceLabel>;
  /** False: no seats are left for the searched special fare, so this one can't be chosen. */
  readonly specialCatInventoryAvailable: boolean;
  /** Why it can't. */
  readonly toolTipText?: string;
}

export interface ResultJourney extends AvailableJourney {
  /** "Direct", "Via" or "1 Stop". */
  readonly flightTypeLabel: string;
  /** One for each fare type, in their order. */
  readonly priceArray: readonly FareTypePrice[];
}

interface ResultTrip extends AvailableTrip {
  readonly journeysAvailable: readonly ResultJourney[];
}

/** The backend's answer, ready to be shown. */
export interface FlightResults extends AvailabilityResult {
  readonly trips: readonly (ResultTrip | null)[];
}

/** A search as the workers send it. */
export interface FlightSearch {
  readonly origin: { readonly stationCode: string };
  readonly destination: { readonly stationCode: string };
  readonly tripType: string;
  /** "YYYY-MM-DD" */
  readonly onWardDateString: string;
  readonly returnDateString?: string;
  readonly pax: PaxCounts;
  readonly currency: string;
  readonly flow?: string;
  readonly category?: string;
  readonly specialCategory?: string;
  readonly redirectTo?: string;
}

export interface BookingOrder {
  readonly keys: readonly FlightKeys[];
  readonly searchParams: Pick<FlightSearch, 'origin' | 'destination' | 'pax' | 'flow' | 'specialCategory'>;
  readonly currency?: string;
  /** The traveller stays on the results; otherwise the passenger page opens. */
  readonly selectNotRedirect?: boolean;
  /** Chosen by the app as the results came. */
  readonly isPreselected?: boolean;
  readonly fareLockSelected?: boolean;
  readonly fareLockCode?: string;
}

/** Why there is no booking of the chosen fares. */
export interface OrderFailure {
  readonly reason: string;
  /** The same order may succeed later. */
  readonly isPassing: boolean;
}

export interface SearchState {
  /** Flights are searched for, or a booking is being created. */
  readonly loading: boolean;
  /** The last search, as `searchedFlights` writes it. */
  readonly searched: string;
  /** Sorted, as shown. Empty while a search runs and after it has failed. */
  readonly flightsList: Maybe<FlightResults>;
  /** All journeys in the backend's order. */
  readonly originalFlightsList: Maybe<FlightResults>;
  /** The last search failed without telling whether there are flights. */
  readonly isUnanswered: boolean;
  /** For each trip. */
  readonly sort: readonly Sorting[];

  readonly lowfares: readonly LowFareMarket[];
  /** Where the searched day is in the list; -1 when it is not. */
  readonly lowfareActiveIndex: number;
  readonly returnLowfares: readonly LowFareMarket[];
  readonly returnLowfareActiveIndex: number;

  readonly onwardFlightKeys: Maybe<FlightKeys>;
  readonly returnFlightKeys: Maybe<FlightKeys>;
  readonly currentBooking: Maybe<Booking>;
  /** The fares that it was made for. */
  readonly bookedFares: readonly FlightKeys[];
  /** `stopLoading` says that the last creation of a booking has failed. */
  readonly overlapJourneyErr: { readonly stopLoading?: boolean } & Partial<OrderFailure>;
  /** `redirectTo` asks the page to go on to the passengers. */
  readonly bookingPage: { readonly redirectTo: boolean; readonly flow: string };
  /** The booking whose flights are being changed. */
  readonly currentBookingByPNR: Maybe<Booking>;

  /** Minutes east of UTC, of every station met so far. */
  readonly stationCodeTimeZoneOffsets: ByKey<number>;
  /** From rupees to the searched currency, and back. */
  readonly currencyConversionData: ExchangeRate;
  readonly currencyConversionDataToINR: ExchangeRate;
}
