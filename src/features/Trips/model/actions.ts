import type { CancellationVoucher } from '#/api/tripChanges';
import type { Booking, JourneyFee, PersonName } from '#/types/booking';
import type { BookingRequest } from '#/types/bookingLookup';
import type { CheckoutSegment } from '#/types/checkin';
import type { ClaimPnrPassenger, ClaimResult } from '#/types/club';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { ContactChange } from '#/types/travellers';
import type { UserBookingSummary } from '#/types/userBooking';
import { EMPTY } from '#/utils/empty';
import * as types from './constants';
import type { AcceptedCode, CancelConfirmation, CancelOrder, InfantChanges, PnrCredit } from './types';

export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: readonly UserBookingSummary[]) =>
  ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const userBookingsFailed = () => ({ type: types.SET_USER_BOOKINGS_FAILED }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;

export const fetchBookingByPNR = (data: BookingRequest) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
/** A booking that has changed keeps the rate that it was opened with. */
export const setBookingByPNR = (data: Booking, exchangeRate?: ExchangeRate) =>
  ({ type: types.SET_BOOKING_BY_PNR, data, exchangeRate }) as const;
export const resetBookingByPNR = () => ({ type: types.RESET_BOOKING_BY_PNR }) as const;
export const bookingByPNRFailed = () => ({ type: types.ERROR_BOOKING_BY_PNR }) as const;

/** Of a group, only the ticket of the one who asks. */
export const emailItinerary = (data: {
  readonly recordLocator: string | null;
  readonly passenger?: PersonName | null;
}) => ({ type: types.SET_EMAIL_ITINERARY, data }) as const;
export const emailItineraryDone = () => ({ type: types.GET_EMAIL_ITINERARY }) as const;

export const sendEmailForBooking = (data: { readonly recordLocator: string }) =>
  ({ type: types.SEND_EMAIL_FOR_BOOKING, data }) as const;

export const getPassengerListByPnrRequest = (data: { readonly pnr: string }) =>
  ({ type: types.GET_PASSENGER_DETAILS_BY_PNR, data }) as const;
export const setAddPnrPassengerList = (data: readonly (ClaimPnrPassenger | ClaimResult)[]) =>
  ({ type: types.SET_PASSENGER_DETAILS_BY_PNR, data }) as const;
export const clearAddPnrPassengerList = () => ({ type: types.CLEAR_PASSENGER_DETAILS_BY_PNR }) as const;
export const postAddPnrRequest = (data: { readonly passengerList: readonly ClaimPnrPassenger[] }) =>
  ({ type: types.POST_ADD_PNR_REQUEST, data }) as const;
export const updateAddPnrStatus = (codeArr?: readonly ClaimResult[]) =>
  ({ type: types.UPDATE_ADD_PNR_STATUS, payload: codeArr ? { codeArr } : EMPTY }) as const;

/** What it costs to cancel and to move the flights of a trip. */
export const fetchChangeFees = (data: Booking) => ({ type: types.FETCH_CHANGE_FEES, data }) as const;
export const setCancelBookingFee = (data: readonly JourneyFee[]) =>
  ({ type: types.SET_CANCEL_BOOKING_FEE, data }) as const;
export const setModifyBookingFee = (data: readonly JourneyFee[]) =>
  ({ type: types.SET_MODIFY_BOOKING_FEE, data }) as const;

/** Cancels a flight for the refund that the traveller has seen. */
export const cancelSpecificBooking = (data: CancelOrder) => ({ type: types.CANCEL_SPECIFIC_BOOKING, data }) as const;
/** The flight is cancelled, or its traveller has left before it was. */
export const resetCancelSpecificBooking = () => ({ type: types.RESET_CANCEL_SPECIFIC_BOOKING }) as const;
export const showChooseCancellationVoucherModal = (data: CancellationVoucher) =>
  ({ type: types.SHOW_CHOOSE_CANCELLATION_VOUCHER_MODAL, data }) as const;
/** Without its number the voucher is kept. */
export const onUserSelectionOfVoucherCancellation = (data: CancellationVoucher) =>
  ({ type: types.USER_REQUEST_FOR_CANCELLATION_VOUCHER, data }) as const;
export const showCancelConfirmation = (data: CancelConfirmation) =>
  ({ type: types.SHOW_CANCEL_CONFIRMATION, data }) as const;
export const resetCancelConfirmation = () => ({ type: types.RESET_CANCEL_CONFIRMATION }) as const;

export const acceptCode = (data: AcceptedCode) => ({ type: types.ACCEPT_CODE, data }) as const;

/** Books the new number and address of whom the airline writes to. */
export const updatePrimaryContact = (data: ContactChange) => ({ type: types.UPDATE_PRIMARY_CONTACT, data }) as const;
export const primaryContactDone = () => ({ type: types.PRIMARY_CONTACT_DONE }) as const;

/** Without a change it only leads on to what is left to pay. */
export const addUpdateInfantList = (data: InfantChanges) => ({ type: types.ADD_UPDATE_INFANT, data }) as const;
export const setInfantLoader = (data: boolean) => ({ type: types.SET_INFANT_LOADER, data }) as const;

/** Moves the passengers with these keys into a booking of their own. */
export const splitBooking = (data: readonly string[]) => ({ type: types.SPLIT_BOOKING, data }) as const;
export const splitDone = () => ({ type: types.SPLIT_DONE }) as const;

export const checkoutForBooking = (data: readonly CheckoutSegment[]) =>
  ({ type: types.CHECKOUT_FOR_BOOKING, data }) as const;
export const checkoutDone = () => ({ type: types.CHECKOUT_DONE }) as const;

export const setPnrCredit = (data: Maybe<PnrCredit>) => ({ type: types.SET_PNR_CREDIT, data }) as const;
