import { castDraft, type Draft, original, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { initialState } from './initialState';
import { isOpenTrip } from './rules/isOpenTrip';
import type { TripsState } from './types';

type TripsAction = ReturnType<(typeof actions)[keyof typeof actions]>;

export const tripsReducer = produce((state: Draft<TripsState>, action: TripsAction) => {
  const { loading, error } = state;
  switch (action.type) {
    case types.FETCH_USER_BOOKINGS:
      loading.userBookings = true;
      error.userBookings = false;
      break;
    case types.SET_USER_BOOKINGS:
      loading.userBookings = false;
      state.userBookings = castDraft(action.data);
      break;
    case types.SET_USER_BOOKINGS_FAILED:
      loading.userBookings = false;
      error.userBookings = true;
      break;
    case types.RESET_USER_BOOKINGS:
      state.userBookings = [];
      break;

    case types.FETCH_BOOKING_BY_PNR:
      if (!isOpenTrip(action.data, original(state))) state.bookingByPNR = EMPTY;
      Object.assign(loading, { bookingByPNR: true, guestBookingByPNR: true });
      error.bookingByPNR = false;
      state.recordKey = action.data.key;
      break;
    case types.SET_BOOKING_BY_PNR:
      Object.assign(loading, { bookingByPNR: false, guestBookingByPNR: false });
      state.bookingByPNR = castDraft(action.data);
      if (action.exchangeRate) state.currencyConversionData = action.exchangeRate;
      break;
    case types.RESET_BOOKING_BY_PNR:
      Object.assign(loading, { bookingByPNR: true, guestBookingByPNR: false });
      error.bookingByPNR = false;
      state.bookingByPNR = EMPTY;
      state.recordKey = undefined;
      state.pnrCredit = EMPTY;
      break;
    case types.ERROR_BOOKING_BY_PNR:
      Object.assign(loading, { bookingByPNR: false, guestBookingByPNR: false });
      error.bookingByPNR = true;
      state.bookingByPNR = EMPTY;
      break;

    case types.SET_EMAIL_ITINERARY:
      loading.itinerary = true;
      break;
    case types.GET_EMAIL_ITINERARY:
      loading.itinerary = false;
      break;

    case types.GET_PASSENGER_DETAILS_BY_PNR:
      loading.addPnr = true;
      state.addPnrPassengerList = [];
      break;
    case types.SET_PASSENGER_DETAILS_BY_PNR:
      loading.addPnr = false;
      state.addPnrPassengerList = castDraft(action.data);
      break;
    case types.CLEAR_PASSENGER_DETAILS_BY_PNR:
      state.addPnrPassengerList = [];
      break;
    case types.POST_ADD_PNR_REQUEST:
      loading.addPnr = true;
      break;
    case types.UPDATE_ADD_PNR_STATUS:
      loading.addPnr = false;
      state.addPnrStatus = castDraft(action.payload);
      break;

    case types.FETCH_CHANGE_FEES:
      state.cancelFee = undefined;
      state.modifyFee = undefined;
      break;
    case types.SET_CANCEL_BOOKING_FEE:
      state.cancelFee = castDraft(action.data);
      break;
    case types.SET_MODIFY_BOOKING_FEE:
      state.modifyFee = castDraft(action.data);
      break;

    case types.CANCEL_SPECIFIC_BOOKING:
    case types.USER_REQUEST_FOR_CANCELLATION_VOUCHER:
      loading.cancelBooking = true;
      state.cancellationVoucherToBeUsed = undefined;
      break;
    case types.SHOW_CHOOSE_CANCELLATION_VOUCHER_MODAL:
      loading.cancelBooking = false;
      state.cancellationVoucherToBeUsed = action.data;
      break;
    case types.RESET_CANCEL_SPECIFIC_BOOKING:
      loading.cancelBooking = false;
      state.cancellationVoucherToBeUsed = undefined;
      break;
    case types.SHOW_CANCEL_CONFIRMATION:
      state.showCancelConfirmation = action.data;
      break;
    case types.RESET_CANCEL_CONFIRMATION:
      state.showCancelConfirmation = undefined;
      break;

    case types.ACCEPT_CODE:
      state.acceptedCodes.push(action.data);
      break;

    case types.UPDATE_PRIMARY_CONTACT:
      loading.primaryContact = true;
      break;
    case types.PRIMARY_CONTACT_DONE:
      loading.primaryContact = false;
      break;

    case types.ADD_UPDATE_INFANT:
      loading.infants = true;
      break;
    case types.SET_INFANT_LOADER:
      loading.infants = action.data;
      break;

    case types.SPLIT_BOOKING:
      loading.splitBooking = true;
      break;
    case types.SPLIT_DONE:
      loading.splitBooking = false;
      break;

    case types.CHECKOUT_FOR_BOOKING:
      loading.checkout = true;
      break;
    case types.CHECKOUT_DONE:
      loading.checkout = false;
      break;

    case types.SET_PNR_CREDIT:
      state.pnrCredit = action.data;
      break;
  }
}, initialState);
