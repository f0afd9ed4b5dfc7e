import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { initialState } from './initialState';
import type { BookingPageState } from './types';

type BookingPageAction = ReturnType<(typeof actions)[keyof typeof actions]>;

export const bookingPageReducer = produce((state: Draft<BookingPageState>, action: BookingPageAction) => {
  switch (action.type) {
    case types.FETCH_CURRENT_BOOKING:
      state.loading.fetchCurrentBooking = true;
      break;
    case types.SET_CURRENT_BOOKING:
      state.currentBooking = castDraft(action.data);
      break;
    case types.RESET_CURRENT_BOOKING:
      state.currentBooking = EMPTY;
      break;
    case types.RESET_LOADING_INFO:
      state.loading[action.data.key] = false;
      break;
    case types.RESET_STATE:
      return castDraft(initialState);

    case types.SET_CANCEL_BOOKING_FEE:
      state.cancelFee = castDraft(action.data);
      break;
    case types.SET_MODIFY_BOOKING_FEE:
      state.modifyFee = castDraft(action.data);
      break;

    case types.SET_BOOKING_SSRS:
      state.availableSSRs = castDraft(action.data);
      break;
    case types.SET_CURRENCY_CONVERSION_DATA:
      state.currencyConversionData = action.data;
      break;
    case types.SET_CURRENCY_CONVERSION_DATA_TO_INR:
      state.currencyConversionDataToINR = action.data;
      break;

    case types.SET_RETAINED_CONTACT:
      state.retainedContact = action.data;
      break;
    case types.UPDATE_PASSENGER_CONTACT_DETAILS_LOCAL:
      Object.assign(state.primaryContactDetails, action.data);
      break;
    case types.UPDATE_CONTACT_DETAILS:
      state.platinumCitizenDiscountPopup = false;
      state.loading.saveContactDetails = true;
      state.primaryContactError = EMPTY;
      state.gstDetailsError = EMPTY;
      break;
    case types.SET_PRIMARY_CONTACT_ERROR:
      state.primaryContactError = action.data;
      break;
    case types.SET_PLATINUM_CITIZEN_POPUP:
      state.platinumCitizenDiscountPopup = action.data;
      break;

    case types.ADD_GST_LOCAL:
      Object.assign(state.gstDetails, action.data);
      break;
    case types.TOGGLE_GST_VISIBILITY:
      state.gstInfoVisible = action.data;
      state.gstDetailsError = EMPTY;
      break;
    case types.SET_GST_DETAILS_ERROR:
      state.gstDetailsError = action.data;
      break;

    case types.RESTORE_ENTRIES:
      Object.assign(state, action.data);
      break;
    case types.ENTER_TRAVELLER: {
      const { passengerKey, entries } = action.data;
      if (entries) state.travellerEntries[passengerKey] = { ...state.travellerEntries[passengerKey], ...entries };
      else delete state.travellerEntries[passengerKey];
      break;
    }
    case types.UPDATE_PASSENGER_DETAILS:
      state.loading.updatePassengerDetails = true;
      break;
    case types.SET_SPECIAL_ASSISTANCE:
      state.specialAssistance[action.data.passengerKey] = castDraft(action.data.selections);
      break;
    case types.RESET_SPECIAL_ASSISTANCE:
      state.specialAssistance = EMPTY;
      break;
    case types.UPDATE_INFANT_LIST:
      state.infantList = castDraft(action.data);
      break;
    case types.COMMIT_INFANT_LIST:
      state.loading.commitInfants = true;
      break;
  }
}, initialState);
