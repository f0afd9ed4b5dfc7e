import { castDraft, type Draft, original, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { tickOnJourney, tickOnSegment } from './rules/picks';
import type { BoardingPassOrder, CheckinState } from './types';

type CheckinAction = ReturnType<(typeof actions)[keyof typeof actions]>;

/** New ones may name another seat. */
const isForSamePasses = ({ lookup, selections, isNew }: BoardingPassOrder, shown?: BoardingPassOrder) =>
  !isNew && JSON.stringify([lookup, selections]) === JSON.stringify([shown?.lookup, shown?.selections]);

export const initialState: CheckinState = {
  loading: false,
  currentBooking: EMPTY,
  newloading: { userBookings: true },
  haveUserBookingsFailed: false,
  checkinbaleUpcomingBookings: [],
  checkedinUpcomingBookings: [],
  checkinCopyInfo: EMPTY,
  selectedPassengerKeys: EMPTY,
  selectedPassengerKeysJourneyLevel: EMPTY,
  contactDetails: EMPTY,
  boardingPass: EMPTY,
  hasNoBoardingPass: false,
};

export const webCheckinReducer = produce((state: Draft<CheckinState>, action: CheckinAction) => {
  switch (action.type) {
    case types.FETCH_BOOKING_BY_PNR:
      state.loading = true;
      state.selectedPassengerKeys = EMPTY;
      state.selectedPassengerKeysJourneyLevel = EMPTY;
      break;
    case types.SET_BOOKING_BY_PNR:
      state.loading = false;
      state.currentBooking = castDraft(action.data.bookingData);
      break;
    case types.RESET_BOOKING_BY_PNR:
    case types.NO_BOOKING_FOR_CHECKIN_DETAILS:
      state.loading = false;
      state.currentBooking = EMPTY;
      break;

    case types.SET_CONTACT_DETAILS:
      state.contactDetails[action.data.key] = action.data.entry;
      break;
    case types.UPDATE_PRIMARY_CONTACT_DETAILS_CHECKIN:
    case types.FETCH_CURRENT_BOOKING:
      state.loading = true;
      break;
    case types.SET_REVIEW_DETAIL_LOADER:
      state.loading = action.data;
      break;

    case types.FETCH_BOARDING_PASS_WITH_JOURNEY_KEY:
      // Without a line, whoever has seen their pass has it at the gate.
      if (!isForSamePasses(action.data, original(state).boardingPass.order)) state.boardingPass = EMPTY;
      state.hasNoBoardingPass = false;
      break;
    case types.SET_BOARDING_PASS:
      state.boardingPass = castDraft(action.data);
      break;
    case types.NO_BOARDING_PASS:
      state.hasNoBoardingPass = true;
      break;

    case types.AUTO_CHECKIN_FOR_BOOKING:
      state.loading = true;
      break;
    case types.SET_AUTO_CHECKIN:
      state.loading = false;
      state.currentBooking = castDraft(action.data);
      break;
    case types.NO_AUTO_CHECKIN:
      state.loading = false;
      break;

    case types.FETCH_USER_BOOKINGS:
      state.newloading.userBookings = true;
      state.haveUserBookingsFailed = false;
      break;
    case types.SET_USER_BOOKINGS: {
      const { checkinableBookings, checkedinBookings } = action.data.upcomingBookings;
      state.newloading.userBookings = false;
      state.checkinbaleUpcomingBookings = castDraft(checkinableBookings);
      state.checkedinUpcomingBookings = castDraft(checkedinBookings);
      break;
    }
    case types.USER_BOOKINGS_FAILED:
      state.newloading.userBookings = false;
      state.haveUserBookingsFailed = true;
      break;
    case types.RESET_USER_BOOKINGS:
      state.newloading.userBookings = false;
      state.checkinbaleUpcomingBookings = [];
      state.checkedinUpcomingBookings = [];
      break;

    case types.SET_CHECKIN_INFO_STATIC:
      state.checkinCopyInfo = action.data;
      break;

    case types.SET_SELECTED_PASSENGER_KEYS:
      state.selectedPassengerKeys = castDraft(tickOnSegment(original(state).selectedPassengerKeys, action.data));
      break;
    case types.SET_SELECTED_PASSENGER_KEYS_JOURNEY_LEVEL:
      state.selectedPassengerKeysJourneyLevel = castDraft(
        tickOnJourney(original(state).selectedPassengerKeysJourneyLevel, action.data),
      );
      break;
  }
}, initialState);
