import type { EmptySeatFare, EmptySeatFareRequest } from '#/types/addonRequests';
import type {
  AddonType,
  AvailableSsrTable,
  Committed,
  EmptyAdjacentSeatEntry,
  SelectedSeat,
  SelectedSsr,
  SsrOffer,
  TravellerDobEntry,
} from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { MetaInfo, TravelInsuranceMeta } from '#/types/config';
import type { CountryInfo } from '#/types/country';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { SegmentSeatMap } from '#/types/seatMap';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import * as types from './constants';
import type { Choices } from './rules/choicesOf';
import type { AddonsFlow, FetchedSeatFare, SeatChange } from './types';

/** A passenger's add-ons of one kind. Without a segment they are those for the whole journey. */
interface AddonSlot {
  readonly currentJourneyKey: string;
  readonly currentSegmentKey?: string;
  readonly currentUserCode: string;
  readonly ssrType: AddonType;
}

interface SegmentSlot extends AddonSlot {
  readonly currentSegmentKey: string;
}

interface LegSlot extends SegmentSlot {
  readonly currentLegKey: string;
}

/**
 * Without the field `ssrIndex` a journey's whole list goes, or a segment's first entry; with -1 the last one. The
 * device forgets the entry only when `ssrDetails` tell it.
 */
interface Removal {
  readonly ssrIndex?: number;
  readonly ssrDetails?: SsrOffer | SelectedSsr;
}

export const fetchCurrentBooking = (data: AddonsFlow & { readonly metaInfo: MetaInfo }) =>
  ({ type: types.FETCH_CURRENT_BOOKING, data }) as const;

export const setAddonsBooking = (
  data: AddonsFlow & {
    readonly bookingData: Booking;
    /** The choice that the device remembers; null without one. */
    readonly isInsuranceLocallyOpted?: boolean;
    readonly travellersDobList: readonly TravellerDobEntry[];
    /** Of all flights, in their order. */
    readonly seatMapData: readonly SegmentSeatMap[];
    /** What the booking held at its last commit. Read from the booking when missing. */
    readonly committed?: Committed;
    readonly now: Date;
  },
) => ({ type: types.SET_CURRENT_BOOKING, data }) as const;

/** The booking as it stands now. What the traveller chose stays chosen. Other airlines sell their own add-ons. */
export const refreshBooking = (booking: Booking) =>
  ({ type: types.REFRESH_BOOKING, data: withOwnJourneys(booking) }) as const;

/** The booking is being worked on, and no more. */
export const updateBooking = () => ({ type: types.UPDATE_BOOKING }) as const;
export const endBookingUpdate = () => ({ type: types.NAVIGATE_TO }) as const;

export const fetchSeatMaps = (journeyKey: string) => ({ type: types.FETCH_SEAT_MAPS, data: { journeyKey } }) as const;
export const setSeatMaps = (data: readonly SegmentSeatMap[]) => ({ type: types.SET_SEAT_MAPS, data }) as const;

/** Given the unit of the seat map with its `unitDesignator` and the passenger's fee; an empty record clears the seat. */
export const setSelectedSeats = (data: {
  readonly currentJourneyKey: string;
  readonly currentSegmentKey: string;
  readonly selectedPassenger: string;
  readonly seatInfo: SelectedSeat;
}) => ({ type: types.SET_SELECTED_SEATS, data }) as const;

export const askForSeats = (data: readonly SeatChange[]) => ({ type: types.ASK_FOR_SEATS, data }) as const;

export const fetchEmptySeatFare = (data: EmptySeatFareRequest) => ({ type: types.EMPTY_SEAT_FARE, data }) as const;
export const setEmptySeatFare = (data: Maybe<EmptySeatFare>) => ({ type: types.SET_EMPTY_SEAT_FARE, data }) as const;
export const keepSeatFare = (fare: FetchedSeatFare) =>
  ({ type: types.SET_EMPTY_SEAT_STATIONS, data: { fare } }) as const;

/** Without `seatInfo` the passenger gives the empty seats up. */
export const setEmptyAdjacentSeats = (data: {
  readonly currentJourneyKey: string;
  readonly selectedPassenger: string;
  readonly seatInfo?: EmptyAdjacentSeatEntry;
}) => ({ type: types.SET_EMPTY_ADJACENT_SEATS, data }) as const;

export const getAvailableSSRs = (data: MetaInfo) => ({ type: types.GET_AVAILABLE_SSRS, data }) as const;
export const setBookingSSRs = (data: { readonly ssrs: AvailableSsrTable; readonly metaInfo: MetaInfo }) =>
  ({ type: types.SET_BOOKING_SSRS, data }) as const;
export const endAvailableSSRs = () => ({ type: types.SET_AVAILABLE_SSRS_LOADER }) as const;

/** What the booking holds comes back as it was. */
interface Addition {
  readonly ssrDetails: SsrOffer | SelectedSsr;
}

export const addSSR = (data: AddonSlot & Addition) => ({ type: types.ADD_SSR, data }) as const;
export const deleteSSR = (data: AddonSlot & Removal) => ({ type: types.DELETE_SSR, data }) as const;
export const addSSRHotMeals = (data: LegSlot & Addition) => ({ type: types.ADD_HOT_MEALS_SSR, data }) as const;
export const deleteSSRHotMeals = (data: LegSlot & Removal) => ({ type: types.DELETE_HOT_MEALS_SSR, data }) as const;

/** On the given segment alone. The indices tell places in the list as it is before. */
export const deleteMultipleSSRs = (
  data: SegmentSlot & {
    readonly ssrsToBeDeleted: readonly { readonly ssrIndex: number; readonly ssrDetails?: SsrOffer | SelectedSsr }[];
  },
) => ({ type: types.DELETE_MULTIPLE_SSRS, data }) as const;

export const addSSRForMultiplePax = (
  data: Omit<AddonSlot, 'currentUserCode'> & { readonly paxKeys: readonly string[]; readonly ssrDetails: SsrOffer },
) => ({ type: types.ADD_SSR_FOR_MULTIPLE_PAX, data }) as const;

/** Leaves what is sold. `count` tells the units to give up of an add-on that is sold in units. */
export const deleteSSRForMultiplePax = (
  data: Omit<SegmentSlot, 'currentUserCode'> & {
    readonly paxListDetails: readonly {
      readonly paxKey: string;
      readonly count?: number;
      readonly ssrDetails?: Pick<SsrOffer, 'ssrCode'>;
    }[];
    readonly ssrDetails: Pick<SsrOffer, 'ssrCode'>;
  },
) => ({ type: types.DELETE_SSR_FOR_MULTIPLE_PAX, data }) as const;

/** On the given segment alone. Without `ssrDetails` it is a wheelchair of which nothing is known yet. */
export const addWheelChairSsr = (data: SegmentSlot & { readonly ssrDetails?: SsrOffer | SelectedSsr }) =>
  ({ type: types.ADD_WHEEL_CHAIR_SSR, data }) as const;

/** `ssrDetails` is the wheelchair as it stands. */
type WheelChairDetail<Input> = SegmentSlot & { readonly ssrDetails: SelectedSsr; readonly input: Input };

export const updateWheelComments = (data: WheelChairDetail<string>) =>
  ({ type: types.ADD_WHEEL_CHAIR_COMMENTS, data }) as const;
export const updateWheelMobileNumber = (data: WheelChairDetail<string>) =>
  ({ type: types.ADD_WHEEL_CHAIR_NUMBER, data }) as const;
export const updateWheelCountryCode = (data: WheelChairDetail<CountryInfo>) =>
  ({ type: types.ADD_WHEEL_CHAIR_COUNTRY_CODE, data }) as const;

/** `pk` is a passenger, or a flag that stands for the whole segment. */
export const toggleTarlaMaxForAllPassengers = (data: {
  readonly currentJourneyKey: string;
  readonly currentSegmentKey: string;
  readonly pk?: string | boolean;
  readonly checkinPassengerKeys?: readonly string[];
}) => ({ type: types.TOGGLE_TARLA_MAX_SSR_SEGMENT, data }) as const;

export const toggleAutoCheckInOption = (data: {
  readonly currentJourneyKey: string;
  readonly currentSegmentKey: string;
  readonly isSelected: boolean;
  readonly checkinPassengerKeys?: readonly string[];
}) => ({ type: types.TOGGLE_AUTO_CHECKIN_OPTION, data }) as const;

export const setTarlaMaxFlowDesktop = (data: boolean) => ({ type: types.SET_TARLA_MAX_FLOW_DESKTOP, data }) as const;
export const setSeatMealComboFlowStatus = (data: boolean) =>
  ({ type: types.SET_SEAT_MEAL_COMBO_FLOW_STATUS, data }) as const;
export const setTarlaPlusFlowStatus = (data: boolean) => ({ type: types.SET_TARLA_PLUS_FLOW_STATUS, data }) as const;
export const setHotMealFlowStatus = (data: boolean) => ({ type: types.SET_HOT_MEALS_FLOW_STATUS, data }) as const;
export const setChooseSeatsFlowStatus = (data: boolean) =>
  ({ type: types.SET_CHOOSE_SEATS_FLOW_STATUS, data }) as const;

export const endInsuranceFee = () => ({ type: types.SET_INSURANCE_FEE }) as const;
/** 1 adds the insurance, 2 declines it. */
export const optInsurance = (data: { readonly opt: boolean; readonly id: number }) =>
  ({ type: types.OPT_INSURANCE, data }) as const;
export const setTravellersDobInsurance = (travellersDobList: readonly TravellerDobEntry[]) =>
  ({ type: types.SET_TRAVELLERS_DOBS_INSURANCE, data: { travellersDobList } }) as const;
export const setTravelInsuranceMeta = (travelInsuranceMeta: TravelInsuranceMeta) =>
  ({ type: types.SET_TRAVEL_INSURANCE_META, data: { travelInsuranceMeta } }) as const;

export const setCurrencyConversionData = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA, data }) as const;
export const setCurrencyConversionDataToINR = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA_TO_INR, data }) as const;

export const toggleZeroCancellationTnC = (state: boolean) =>
  ({ type: types.SET_ZERO_CANCELLATION_TNC, data: { state } }) as const;

export const syncAddonsWithBooking = (
  data: AddonsFlow & {
    /** What the footer says is still to be paid. */
    readonly ssrAmountToPay: number;
    /** The traveller has confirmed the change of the flights. */
    readonly addChangeFlightComment?: boolean;
  },
) => ({ type: types.SYNC_BOOKING_WITH_ADDONS, data }) as const;

/** Takes up what was chosen before the page was loaded anew. */
export const recallChoices = (data: Choices) => ({ type: types.RECALL_CHOICES, data }) as const;

export const resetState = () => ({ type: types.RESET_STATE }) as const;
