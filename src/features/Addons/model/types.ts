import type { EmptySeatFare } from '#/types/addonRequests';
import type {
  AdjacentSeatTable,
  AvailableSsrTable,
  BundlePaxMap,
  Committed,
  InsuranceState,
  LegSsrTable,
  Place,
  ReplacedAddon,
  SelectedSeatTable,
  SelectedSsrTable,
  TarlaMaxSeats,
  TravellerDobEntry,
} from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { CheckinSelection } from '#/types/checkin';
import type { TravelInsuranceMeta } from '#/types/config';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { TripFlow } from '#/types/flow';
import type { Maybe } from '#/types/maybe';
import type { SegmentSeatMap } from '#/types/seatMap';

/** The card from which the seat map or the meals were opened; it decides what they offer. */
export type SubFlow = 'tarlaMax' | 'seatMealCombo' | 'tarlaPlus' | 'hotMeals' | 'chooseSeats';

/** A passenger's seat on a flight. */
export interface SeatChange extends Place {
  readonly unitKey: string;
}

export interface FetchedSeatFare {
  readonly Depature: string;
  readonly Arrival: string;
  readonly fareData: EmptySeatFare;
}

/**
 * The working copy of a booking's extras. `stored…` is what the booking holds, `selected…` what the traveller has
 * chosen; proceeding sends the difference.
 */
export interface AddonsState {
  readonly loading: Readonly<Record<'addons' | 'booking' | 'seatmap' | 'insurance' | 'emptySeatFare', boolean>>;
  readonly currentBooking: Maybe<Booking>;
  /** Who checks in; empty in all other flows. */
  readonly checkinJourneys: readonly CheckinSelection[];

  readonly availableSSRs: AvailableSsrTable;
  readonly storedSSRs: SelectedSsrTable;
  /** Of the meals only those that a bundle or a seat includes. */
  readonly selectedSSRs: SelectedSsrTable;
  /** All other meals. */
  readonly selectedSSRsLegLevel: LegSsrTable;
  /** What the booking held at its last commit. Whatever a later choice replaces can come back from here. */
  readonly committed: Committed;
  /** The fare's free meals of those on TarlaMax, as they were before it. */
  readonly mealsBeforeTarlaMax: readonly ReplacedAddon[];

  /** Of the journey on screen, a map for each segment. */
  readonly seatMap: readonly SegmentSeatMap[];
  /** Of the whole booking. */
  readonly seatMapAll: readonly SegmentSeatMap[];
  readonly storedSeats: SelectedSeatTable;
  readonly selectedSeats: SelectedSeatTable;
  /** Those that the backend was asked for. The booking may hold one although its answer got lost. */
  readonly askedSeats: readonly SeatChange[];
  readonly tarlaMaxSeats: TarlaMaxSeats;

  /** Empty seats blocked beside passengers. */
  readonly emptyAdjacentSeats: AdjacentSeatTable;
  readonly emptyAdjacentSeatsApi: AdjacentSeatTable;
  /** The one for the seat being chosen. */
  readonly emptySeatFare: Maybe<EmptySeatFare>;
  readonly emptySeatFareData: readonly FetchedSeatFare[];

  /** Still to be flown: to the others nothing can be added. */
  readonly journeysAhead: readonly string[];
  readonly tarlaMaxFareJourneys: readonly string[];
  readonly tarlaSaverFareJourneys: readonly string[];
  readonly tarlaFlexFareJourneys: readonly string[];
  readonly businessClassFareJourneys: readonly string[];

  /** The segments on which the whole party has the bundle. */
  readonly tarlaMaxAddonSegments: readonly string[];
  readonly tarlaMaxAddonPax: BundlePaxMap;
  readonly seatMealComboAddonSegments: BundlePaxMap;
  readonly tarlaPlusComboAddonSegments: BundlePaxMap;
  readonly subFlow: SubFlow | null;

  readonly isAutoCheckInOptionSelected: ByKey<boolean>;

  readonly insurance: InsuranceState;
  readonly isZeroCancellationTnCChecked: boolean;
  readonly travellersDobList: readonly TravellerDobEntry[];
  readonly travelInsuranceMeta: TravelInsuranceMeta;

  /** From rupees to the booking's currency, 0 until it is known, and back. */
  readonly currencyConversionData: ExchangeRate;
  readonly currencyConversionDataToINR: ExchangeRate;
}

/** The state once there is a booking: all rules and screens start from it. */
export interface LoadedAddons extends AddonsState {
  readonly currentBooking: Booking;
}

/** The flow in which the add-ons were opened; at check-in, with who checks in. */
export interface AddonsFlow {
  readonly flow: TripFlow;
  readonly checkinJourneys: readonly CheckinSelection[];
}
