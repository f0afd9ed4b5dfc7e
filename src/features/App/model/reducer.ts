import { castDraft, type Draft, original, produce } from 'immer';
import type { StationRecord } from '#/types/station';
import { DOMESTIC_ONLY_SPECIAL_CATS, fareWithTerms } from '#/utils/booking/specialFares';
import { ErrorItem } from '#/utils/errorItem';
import { ONE_WAY_TRIP } from '#/utils/tripTypes';
import type { AppAction } from './appAction';
import * as types from './constants';
import { initialState } from './initialState';
import { withRecentSearch } from './rules/recentSearches';
import type { AppSlice } from './types';

const isAbroad = ({ locationDetails }: StationRecord) => !!locationDetails && locationDetails.countryCode !== 'IN';

/** The destinations served from one origin are not those of another. */
function awaitMarkets(state: Draft<AppSlice>) {
  state.markets = [];
  state.loading.markets = true;
}

function chooseStation(state: Draft<AppSlice>, end: 'origin' | 'destination', station: StationRecord) {
  const search = state.searchParams;
  search[end] = station;
  if (isAbroad(station) && DOMESTIC_ONLY_SPECIAL_CATS.includes(search.specialCategory)) search.specialCategory = '';
}

/** One notice shows for each status, the newest. A copy has its own time, also where the same is told again. */
function addNotice(shown: Draft<ErrorItem>[], notice: ErrorItem) {
  const index = shown.findIndex(({ status }) => status === notice.status);
  shown.splice(index < 0 ? shown.length : index, 1, new ErrorItem(notice));
}

/** Those without a name are told apart by their status. */
const isSameNotice = (one: ErrorItem, other: ErrorItem) =>
  one.id === other.id && (one.id !== undefined || one.status === other.status);

/** Only a new session helps then, so further notices and warnings are left out. */
const isSessionOver = ({ sessionTimer }: Draft<AppSlice>) =>
  sessionTimer.isOn && sessionTimer.sessionEndTime === types.SESSION_IS_OVER;

export const appReducer = produce((state: Draft<AppSlice>, action: AppAction) => {
  switch (action.type) {
    case types.ADD_ERROR:
      if (isSessionOver(state)) break;
      addNotice(state.errorList, action.data);
      state.wrapErrorInModal = action.wrapErrorInModal;
      break;
    case types.DELETE_ERROR:
      state.errorList = state.errorList.filter((item) => !isSameNotice(item, action.data));
      state.wrapErrorInModal = false;
      break;

    case types.AUTHENTICATE_TOKEN:
      if (!action.data.refreshTokenSilently) state.loading.getUserInfo = true;
      break;
    case types.AUTHENTICATE_TOKEN_SUCCESS:
      state.authorizationToken = { value: action.payload, isAuthenticated: true };
      state.sessionTimer.isOn = false;
      state.loading.logout = false;
      break;
    case types.AUTHENTICATE_TOKEN_ERROR:
      state.loading.getUserInfo = false;
      state.error = true;
      state.isLoggedIn = false;
      break;
    case types.USER_TOKEN_DETAILS:
      state.userTokenDetails = action.payload;
      break;
    case types.UPDATE_SESSION_TIMER_MODAL_INFO:
      if (isSessionOver(state)) break;
      state.sessionTimer = { isOn: true, sessionEndTime: action.payload.sessionEndTime };
      if (isSessionOver(state)) state.errorList = [];
      break;

    case types.GET_CURRENT_USER_INFO:
      state.loading.getUserInfo = false;
      state.loading.tarlaClub = true;
      break;
    case types.UPDATE_USER_INFO: {
      const isMember = Object.keys(action.payload).length > 0;
      state.currentUserInfo = castDraft(action.payload);
      state.isLoggedIn = isMember;
      state.continueAsGuest ||= isMember;
      state.loading.getUserInfo = false;
      state.loading.tarlaClub = false;
      break;
    }
    case types.UPDATE_TARLA_CLUB_API_LOADER:
      state.loading.tarlaClub = !action.data.hideLoader;
      break;
    case types.LOGOUT_CURRENT_USER:
      state.loading.logout = true;
      state.isLogOutDoubtful = false;
      break;
    case types.DOUBT_LOGOUT:
      state.loading.logout = false;
      state.isLogOutDoubtful = action.data;
      break;
    case types.SET_SUCCESS_LOGOUT:
      state.newUser = initialState.newUser;
      break;
    case types.LOGOUT_CURRENT_USER_ERROR:
      state.loading.getUserInfo = false;
      state.loading.logout = false;
      break;
    case types.SET_RESET_PASSWORD:
      state.resetPasswordActive = true;
      state.loading.getUserInfo = false;
      break;
    case types.UNSET_RESET_PASSWORD:
      state.resetPasswordActive = false;
      break;
    case types.UPDATE_NEW_USER:
      state.newUser.contactDetails = action.data.contactDetails;
      break;

    case types.FETCH_FEATURE_CONFIG:
      state.loading.featureConfig = true;
      break;
    case types.UPDATE_FEATURE_CONFIG:
      state.featureConfig = action.payload;
      state.loading.featureConfig = false;
      break;
    case types.FETCH_META_INFO:
      state.loading.metaInfo = true;
      break;
    case types.UPDATE_META_INFO:
      state.metaInfo = castDraft(action.payload);
      state.loading.metaInfo = false;
      break;
    case types.FETCH_MEALS_META_INFO:
      state.loading.mealsmetaInfo = true;
      break;
    case types.UPDATE_MEALS_META_INFO:
      state.mealsmetaInfo = castDraft(action.payload);
      state.loading.mealsmetaInfo = false;
      break;

    case types.FETCH_STATIONS:
      state.haveStationsFailed = false;
      break;
    case types.STATIONS_FAILED:
      state.haveStationsFailed = true;
      break;
    case types.GET_STATIONS:
      state.stations = castDraft(action.data);
      state.loading.getStations = false;
      break;
    case types.SET_POPULAR_STATIONS:
      state.popularStations = castDraft(action.data);
      break;
    case types.SET_NEAREST_AIRPORT_DATA:
      state.nearestAirports = action.data;
      break;
    case types.SET_MARKETS_FOR_SOURCE: {
      const stations = original(state).stations;
      if (action.payload.length) {
        state.markets = stations.filter(({ stationCode }) => action.payload.includes(stationCode));
      }
      state.loading.markets = false;
      break;
    }

    case types.SET_SEARCH_PARAMS:
      if (action.data.origin.stationCode !== state.searchParams.origin.stationCode) awaitMarkets(state);
      if (fareWithTerms(action.data) !== fareWithTerms(state.searchParams)) state.isSpecialCatTnCAgreed = false;
      state.searchParams = action.data;
      break;
    case types.SET_TRIP_SOURCE:
      chooseStation(state, 'origin', action.data.origin);
      awaitMarkets(state);
      break;
    case types.SET_TRIP_DESTINATION:
      chooseStation(state, 'destination', action.data.destination);
      break;
    case types.FLIP_STATIONS: {
      const { origin, destination } = state.searchParams;
      Object.assign(state.searchParams, { origin: destination, destination: origin });
      awaitMarkets(state);
      break;
    }
    case types.SET_TRIP_CURRENCY_CODE:
      state.searchParams.currency = action.data.currency;
      break;
    case types.SET_TRAVELLING_TYPE:
      if (action.data === ONE_WAY_TRIP) state.searchParams.returnDate = '';
      state.searchParams.tripType = action.data;
      break;
    case types.SET_DATES:
      Object.assign(state.searchParams, action.data.dates);
      if (action.data.highlightedDateType) state.searchParams.highlightedDateType = action.data.highlightedDateType;
      break;
    case types.SET_HIGHLIGHTED_DATE_TYPE:
      state.searchParams.highlightedDateType = action.data;
      break;
    case types.UPDATE_PAX:
      state.searchParams.pax = action.data;
      break;
    case types.UPDATE_SPECIAL_CAT:
      state.searchParams.specialCategory = action.data;
      break;
    case types.SET_SPECIAL_CAT_TNC_STATUS:
      state.isSpecialCatTnCAgreed = action.data;
      break;
    case types.STORE_RECENT_SEARCH: {
      const { recentSearch } = original(state);
      state.recentSearch = castDraft(withRecentSearch(action.data, recentSearch));
      break;
    }
    case types.UPDATE_RECENT_SEARCH:
      state.recentSearch = castDraft(action.data);
      break;
    case types.SET_MODIFY_DROWER_STATE:
      state.modifyDrawerState = !state.modifyDrawerState;
      break;

    case types.SET_NEW_EXP_MODAL:
      state.showNewExpModal = action.data.value;
      break;
    case types.SET_SPLASH_SCREEN:
      state.showSplashScreen = action.data.value;
      break;
    case types.HIDE_APP_UPDATE:
      state.hideAppUpdate = true;
      break;
    case types.TOGGLE_CONTINUE_AS_GUEST:
      state.continueAsGuest = true;
      break;
  }
}, initialState);
