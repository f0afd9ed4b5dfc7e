/*
 * Builds the plain actions that the app's reducer and sagas answer to. `as const` keeps each
 * `type` a literal, so a check of the type also narrows what the action carries. What is carried
 * lies under `data` in some and `payload` in others, and a reader must use the right key. The two
 * creators that take trip dates clean them first, so the store gets them in one form. `AppAction`
 * is derived from the values exported here, so each must be a function that returns an action.
 */
import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import type { HighlightedDateType, PaxCounts, SearchParams, TripType } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type { UserInfo } from '#/types/user';
import type { ErrorItem } from '#/utils/errorItem';
import { trip } from '#/utils/trip';
import * as types from './constants';
import type {
  ConfigRequest,
  ContactDetails,
  LogoutRequest,
  StationQuery,
  TokenRequest,
  UserTokenDetails,
} from './types';

/**
 * Taken from the cleaning function itself, so the creators accept just what it accepts.
 */
type GivenTripDates = Parameters<typeof trip.sanitizeTripDates>[0];

/**
 * The flag lies beside `data`, not in it: `addError(item)` gives `data: item` and
 * `wrapErrorInModal: false`.
 */
export const addError = (data: ErrorItem, wrapErrorInModal = false) =>
  ({ type: types.ADD_ERROR, data, wrapErrorInModal }) as const;
export const deleteErrorItem = (data: ErrorItem) => ({ type: types.DELETE_ERROR, data }) as const;

/**
 * Asks for a token; the answer comes back as one of the next two, `setSession` with the token's
 * text or `sessionFailed` with nothing.
 */
export const authenticateToken = (data: TokenRequest) => ({ type: types.AUTHENTICATE_TOKEN, data }) as const;
export const setSession = (payload: string) => ({ type: types.AUTHENTICATE_TOKEN_SUCCESS, payload }) as const;
export const sessionFailed = () => ({ type: types.AUTHENTICATE_TOKEN_ERROR }) as const;
export const setUserTokenDetails = (payload: UserTokenDetails) =>
  ({ type: types.USER_TOKEN_DETAILS, payload }) as const;
/**
 * Here `SESSION_IS_OVER`, which is 0, is a meaningful end time, so a reader must not treat it as a
 * missing one.
 */
export const warnOfSessionEnd = (payload: { readonly sessionEndTime: number }) =>
  ({ type: types.UPDATE_SESSION_TIMER_MODAL_INFO, payload }) as const;

export const getCurrentUserInfo = () => ({ type: types.GET_CURRENT_USER_INFO }) as const;
export const updateUserInfo = (payload: UserInfo) => ({ type: types.UPDATE_USER_INFO, payload }) as const;
export const enableTarlaClub = () => ({ type: types.ENABLE_TARLA_CLUB }) as const;
/**
 * Without an argument `data` is an empty object, so a reader finds `hideLoader` undefined and
 * needs no guard for `data` itself.
 */
export const updateTarlaClubLoader = (data: { readonly hideLoader?: boolean } = {}) =>
  ({ type: types.UPDATE_TARLA_CLUB_API_LOADER, data }) as const;
export const logoutCurrentUser = (data: LogoutRequest = {}) => ({ type: types.LOGOUT_CURRENT_USER, data }) as const;
export const logoutFailed = () => ({ type: types.LOGOUT_CURRENT_USER_ERROR }) as const;
/**
 * Turns the doubt on or off; while it is on, the app shows the log-out question over the page.
 */
export const doubtLogout = (data: boolean) => ({ type: types.DOUBT_LOGOUT, data }) as const;
/** The visit is over: the store forgets all that was the member's. */
export const setSuccessLogout = () => ({ type: types.SET_SUCCESS_LOGOUT }) as const;
export const setResetPassword = () => ({ type: types.SET_RESET_PASSWORD }) as const;
export const unsetResetPassword = () => ({ type: types.UNSET_RESET_PASSWORD }) as const;
export const updateNewUser = (data: { readonly contactDetails: ContactDetails }) =>
  ({ type: types.UPDATE_NEW_USER, data }) as const;

/**
 * The request may bring a `reject` function, which is called when the backend cannot be reached.
 * Functions cannot be serialized, so this action is not one to store or replay.
 */
export const fetchFeatureConfig = (data: ConfigRequest = {}) => ({ type: types.FETCH_FEATURE_CONFIG, data }) as const;
/**
 * Takes a complete record, not a change to one.
 */
export const updateFeatureConfig = (payload: FeatureConfig) =>
  ({ type: types.UPDATE_FEATURE_CONFIG, payload }) as const;
export const fetchMetaInfo = (data: ConfigRequest = {}) => ({ type: types.FETCH_META_INFO, data }) as const;
export const updateMetaInfo = (payload: MetaInfo) => ({ type: types.UPDATE_META_INFO, payload }) as const;
export const fetchMealsMetaInfo = (data: ConfigRequest = {}) => ({ type: types.FETCH_MEALS_META_INFO, data }) as const;
export const updateMealsMetaInfo = (payload: MealsMetaInfo) =>
  ({ type: types.UPDATE_MEALS_META_INFO, payload }) as const;

/**
 * The query names stations by code, such as `{ origin: 'BLR' }`, since the full records are known
 * only after the list has loaded. A destination equal to that origin is emptied.
 */
export const fetchStations = (data: { readonly searchParams?: StationQuery } = {}) =>
  ({ type: types.FETCH_STATIONS, data }) as const;
export const stationsFailed = () => ({ type: types.STATIONS_FAILED }) as const;
/**
 * Carries the loaded list, although its type reads like a request; the request is
 * `FETCH_STATIONS`.
 */
export const setStations = (data: readonly StationRecord[]) => ({ type: types.GET_STATIONS, data }) as const;
export const setPopularStations = (data: readonly StationRecord[]) =>
  ({ type: types.SET_POPULAR_STATIONS, data }) as const;
/**
 * Latitude and longitude are in degrees. The airport found replaces the origin only while that is
 * still a guess.
 */
export const fetchNearestAirport = (data: {
  readonly coords: { readonly latitude: number; readonly longitude: number };
  readonly expires?: number;
}) => ({ type: types.FETCH_NEAREST_AIRPORT, data }) as const;
export const setNearestAirport = (data: StationRecord) => ({ type: types.SET_NEAREST_AIRPORT_DATA, data }) as const;
export const setMarkets = (payload: readonly string[]) => ({ type: types.SET_MARKETS_FOR_SOURCE, payload }) as const;

export const syncLocalStorageHome = (data: { readonly expires?: number } = {}) =>
  ({ type: types.SYNC_LOCAL_STORAGE_HOME, data }) as const;

/** The dates may come as texts; `dates` wins over the record's own two. */
export const setSearchParams = ({
  dates,
  ...search
}: Omit<SearchParams, 'onWardDate' | 'returnDate'> & GivenTripDates & { readonly dates?: GivenTripDates }) => {
  // `??` falls back to the record's dates only when `dates` is null or undefined; the two sources
  // are not mixed. The cleaned dates are spread after `search`, or the raw ones would win, and
  // `dates` itself does not reach the action.
  const { onWardDate, returnDate } = trip.sanitizeTripDates(dates ?? search);
  return { type: types.SET_SEARCH_PARAMS, data: { ...search, onWardDate, returnDate } } as const;
};

export const setTripSource = (data: { readonly origin: StationRecord; readonly expires?: number }) =>
  ({ type: types.SET_TRIP_SOURCE, data }) as const;
export const setTripDestination = (data: { readonly destination: StationRecord; readonly expires?: number }) =>
  ({ type: types.SET_TRIP_DESTINATION, data }) as const;
/**
 * Carries nothing, as both stations are in the store: DEL and an empty destination become an empty
 * origin and DEL.
 */
export const flipSearchStations = () => ({ type: types.FLIP_STATIONS }) as const;
export const setCurrencyCode = (data: { readonly currency?: string }) =>
  ({ type: types.SET_TRIP_CURRENCY_CODE, data }) as const;
export const setTravellingType = (data: TripType) => ({ type: types.SET_TRAVELLING_TYPE, data }) as const;

/**
 * Unlike in `setSearchParams`, the cleaned dates stay together under `dates`, with the other
 * choices beside them.
 */
export const setDates = ({
  dates,
  ...choice
}: {
  readonly dates: GivenTripDates;
  readonly highlightedDateType?: HighlightedDateType;
  readonly expires?: number;
}) => ({ type: types.SET_DATES, data: { ...choice, dates: trip.sanitizeTripDates(dates) } }) as const;

export const setHighlightedDateType = (data: HighlightedDateType) =>
  ({ type: types.SET_HIGHLIGHTED_DATE_TYPE, data }) as const;
export const updatePax = (data: PaxCounts) => ({ type: types.UPDATE_PAX, data }) as const;
export const updateSpecialCat = (data: string) => ({ type: types.UPDATE_SPECIAL_CAT, data }) as const;
/**
 * The consent travels apart from the category, so a new category does not bring a consent with it.
 */
export const setSpecialCatTnCAgreementStatus = (data: boolean) =>
  ({ type: types.SET_SPECIAL_CAT_TNC_STATUS, data }) as const;
/**
 * Hands over one search to be remembered, whereas `updateRecentSearch` hands over the whole list.
 */
export const storeRecentSearch = (data: SearchParams) => ({ type: types.STORE_RECENT_SEARCH, data }) as const;
export const updateRecentSearch = (data: readonly SearchParams[]) =>
  ({ type: types.UPDATE_RECENT_SEARCH, data }) as const;
export const setModifyDrawerState = () => ({ type: types.SET_MODIFY_DROWER_STATE }) as const;

export const setNewExpModal = (data: { readonly value: boolean; readonly setLocalStorage?: boolean }) =>
  ({ type: types.SET_NEW_EXP_MODAL, data }) as const;
/**
 * The splash screen is on from the start, so `value: false` is what opens the app.
 */
export const setSplashScreen = (data: { readonly value: boolean }) =>
  ({ type: types.SET_SPLASH_SCREEN, data }) as const;
export const hideAppUpdate = () => ({ type: types.HIDE_APP_UPDATE }) as const;
export const toggleContinueAsGuest = () => ({ type: types.TOGGLE_CONTINUE_AS_GUEST }) as const;
