import type { Booking } from '#/types/booking';
import type { BookingRequest } from '#/types/bookingLookup';
import type { CheckinRules, CheckinSelection } from '#/types/checkin';
import * as types from './constants';
import type { TypedEntry } from './rules/reviewForm';
import type { BoardingPassOrder, CheckinState, JourneyTick, SegmentTick, UserBookingsAnswer } from './types';

export const fetchBookingByPNRDetails = (data: BookingRequest) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
export const setBookingByPNR = (data: { readonly bookingData: Booking }) =>
  ({ type: types.SET_BOOKING_BY_PNR, data }) as const;
export const resetBookingByPNRDetails = () => ({ type: types.RESET_BOOKING_BY_PNR }) as const;
export const endBookingLookup = () => ({ type: types.NO_BOOKING_FOR_CHECKIN_DETAILS }) as const;

export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: UserBookingsAnswer) => ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const userBookingsFailed = () => ({ type: types.USER_BOOKINGS_FAILED }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;

export const fetchWebCheckinRules = () => ({ type: types.GET_CHECKIN_INFO_STATIC }) as const;
export const setWebCheckinRules = (data: CheckinRules) => ({ type: types.SET_CHECKIN_INFO_STATIC, data }) as const;

export const setSelectedPassengerKeys = (data: SegmentTick) =>
  ({ type: types.SET_SELECTED_PASSENGER_KEYS, data }) as const;
export const setSelectedPassengerKeysJourneyLevel = (data: JourneyTick) =>
  ({ type: types.SET_SELECTED_PASSENGER_KEYS_JOURNEY_LEVEL, data }) as const;

/** What was typed for a passenger on a journey, under its `entryKeyOf`. */
export const setContactDetails = (data: { readonly key: string; readonly entry: TypedEntry }) =>
  ({ type: types.SET_CONTACT_DETAILS, data }) as const;
/** Saves them and goes on with the check-in. */
export const updatePrimaryContactDetailsCheckIn = (data: readonly CheckinSelection[]) =>
  ({ type: types.UPDATE_PRIMARY_CONTACT_DETAILS_CHECKIN, data }) as const;
export const setReviewDetailLoader = (data: boolean) => ({ type: types.SET_REVIEW_DETAIL_LOADER, data }) as const;
export const getCurrentBooking = () => ({ type: types.FETCH_CURRENT_BOOKING }) as const;

export const fetchBoardingPassForBookingWithJourneyKey = (data: BoardingPassOrder) =>
  ({ type: types.FETCH_BOARDING_PASS_WITH_JOURNEY_KEY, data }) as const;
export const setBoardingPass = (data: CheckinState['boardingPass']) =>
  ({ type: types.SET_BOARDING_PASS, data }) as const;
export const boardingPassFailed = () => ({ type: types.NO_BOARDING_PASS }) as const;

export const autoCheckinForBooking = (data: { readonly passengerKey: string }) =>
  ({ type: types.AUTO_CHECKIN_FOR_BOOKING, data }) as const;
export const setAutoCheckin = (data: Booking) => ({ type: types.SET_AUTO_CHECKIN, data }) as const;
export const endAutoCheckin = () => ({ type: types.NO_AUTO_CHECKIN }) as const;
