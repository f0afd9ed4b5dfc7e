/*
 * Holds the action types, the session's time limits and the values a fresh search starts from.
 * Creators, reducer and sagas meet only through these strings, so no two may be equal: an action
 * would then be taken for another as well. The session's limits use different units: 780,000
 * milliseconds are 13 minutes, and one more minute after the warning makes 14 without a request
 * until the session ends.
 */
import {
  DOUBLEDOSE,
  FAMILY_AND_FRIENDS,
  GOVT,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  PLATINUM_CITIZENS,
  SENIOR_CITIZEN,
  STUDENT,
  WOMEN_PROFESSIONAL,
} from '#/utils/booking/specialFares';

export const ADD_ERROR = 'app/App/ADD_ERROR';
export const DELETE_ERROR = 'app/App/DELETE_ERROR';

/**
 * A request and its two outcomes: one of the next two types follows, depending on whether a token
 * was obtained.
 */
export const AUTHENTICATE_TOKEN = 'app/App/AUTHENTICATE_TOKEN';
export const AUTHENTICATE_TOKEN_SUCCESS = 'app/App/AUTHENTICATE_TOKEN_SUCCESS';
export const AUTHENTICATE_TOKEN_ERROR = 'app/App/AUTHENTICATE_TOKEN_ERROR';
export const USER_TOKEN_DETAILS = 'app/App/USER_TOKEN_DETAILS';
export const UPDATE_SESSION_TIMER_MODAL_INFO = 'app/App/UPDATE_SESSION_TIMER_MODAL_INFO';

export const GET_CURRENT_USER_INFO = 'app/App/GET_CURRENT_USER_INFO';
export const UPDATE_USER_INFO = 'app/App/UPDATE_USER_INFO';
export const ENABLE_TARLA_CLUB = 'app/App/ENABLE_TARLA_CLUB';
export const UPDATE_TARLA_CLUB_API_LOADER = 'app/App/UPDATE_TARLA_CLUB_API_LOADER';
export const LOGOUT_CURRENT_USER = 'app/App/LOGOUT_CURRENT_USER';
export const LOGOUT_CURRENT_USER_ERROR = 'app/App/LOGOUT_CURRENT_USER_ERROR';
export const SET_RESET_PASSWORD = 'app/App/SET_RESET_PASSWORD';
export const UNSET_RESET_PASSWORD = 'app/App/UNSET_RESET_PASSWORD';
/**
 * Carries a boolean, so one type both raises the doubt and settles it.
 */
export const DOUBT_LOGOUT = 'app/App/DOUBT_LOGOUT';
/** The profile forgets its member too. */
export const SET_SUCCESS_LOGOUT = 'app/Profile/SET_SUCCESS_LOGOUT';
export const UPDATE_NEW_USER = 'app/App/UPDATE_NEW_USER';

/**
 * The three kinds of settings go in pairs: FETCH asks, and UPDATE brings the record that replaces
 * the one in the store.
 */
export const FETCH_FEATURE_CONFIG = 'app/App/FETCH_FEATURE_CONFIG';
export const UPDATE_FEATURE_CONFIG = 'app/App/UPDATE_FEATURE_CONFIG';
export const FETCH_META_INFO = 'app/App/FETCH_META_INFO';
export const UPDATE_META_INFO = 'app/App/UPDATE_META_INFO';
export const FETCH_MEALS_META_INFO = 'app/App/FETCH_MEALS_META_INFO';
export const UPDATE_MEALS_META_INFO = 'app/App/UPDATE_MEALS_META_INFO';

export const FETCH_STATIONS = 'app/App/FETCH_STATIONS';
/**
 * Brings the list that `FETCH_STATIONS` asked for; `STATIONS_FAILED` is the other outcome.
 */
export const GET_STATIONS = 'app/App/GET_STATIONS';
export const STATIONS_FAILED = 'app/App/STATIONS_FAILED';
export const SET_POPULAR_STATIONS = 'app/App/SET_POPULAR_STATIONS';
export const FETCH_NEAREST_AIRPORT = 'app/App/FETCH_NEAREST_AIRPORT';
export const SET_NEAREST_AIRPORT_DATA = 'app/App/SET_NEAREST_AIRPORT_DATA';
export const SET_MARKETS_FOR_SOURCE = 'app/App/SET_MARKETS_FOR_SOURCE';

export const SYNC_LOCAL_STORAGE_HOME = 'app/App/SYNC_LOCAL_STORAGE_HOME';
export const SET_SEARCH_PARAMS = 'app/App/SET_SEARCH_PARAMS';
export const SET_TRIP_SOURCE = 'app/App/SET_TRIP_SOURCE';
export const SET_TRIP_DESTINATION = 'app/App/SET_TRIP_DESTINATION';
export const FLIP_STATIONS = 'app/App/FLIP_STATIONS';
export const SET_TRIP_CURRENCY_CODE = 'app/App/SET_TRIP_CURRENCY_CODE';
export const SET_TRAVELLING_TYPE = 'app/App/SET_TRAVELLING_TYPE';
export const SET_DATES = 'app/App/SET_DATES';
export const SET_HIGHLIGHTED_DATE_TYPE = 'app/App/SET_HIGHLIGHTED_DATE_TYPE';
export const UPDATE_PAX = 'app/App/UPDATE_PAX';
export const UPDATE_SPECIAL_CAT = 'app/App/UPDATE_SPECIAL_CAT';
export const SET_SPECIAL_CAT_TNC_STATUS = 'app/App/SET_SPECIAL_CAT_TNC_STATUS';
/**
 * Stands for one search, while `UPDATE_RECENT_SEARCH` stands for the whole list.
 */
export const STORE_RECENT_SEARCH = 'app/App/STORE_RECENT_SEARCH';
export const UPDATE_RECENT_SEARCH = 'app/App/UPDATE_RECENT_SEARCH';
export const SET_MODIFY_DROWER_STATE = 'app/App/SET_MODIFY_DROWER_STATE';

export const SET_NEW_EXP_MODAL = 'app/App/SET_NEW_EXP_MODAL';
export const SET_SPLASH_SCREEN = 'app/App/SET_SPLASH_SCREEN';
export const HIDE_APP_UPDATE = 'app/App/HIDE_APP_UPDATE';
export const TOGGLE_CONTINUE_AS_GUEST = 'app/App/TOGGLE_CONTINUE_AS_GUEST';

/** The status with which the backend refuses a session that has ended. */
export const SESSION_EXPIRED = 440;
/** Milliseconds without a request to the backend before the session warning. */
export const TOKEN_WARNING_TIME = 780_000;
/** Stands in `sessionEndTime` once the session has ended. */
export const SESSION_IS_OVER = 0;
/** Minutes from the warning to the end of the session. */
export const TOKEN_WARNING_BUFFER_MINUTES = 1;
/**
 * Greater than 2,147,483,647, the longest delay `setTimeout` can hold, so it suits reckoning with
 * times but not a single timer.
 */
export const USER_DETAILS_EXPIRY_TIME = 2_592_000_000;

/**
 * With the three zeros below, a fresh search is for one traveller. Senior citizens have a count of
 * their own beside the adults.
 */
export const DEFAULT_ADULT_COUNT = 1;
export const DEFAULT_CHILD_COUNT = 0;
export const DEFAULT_INFANT_COUNT = 0;
export const DEFAULT_SR_CITIZEN_COUNT = 0;
export const DEFAULT_JOURNEY_CLASS = 'ff';

/**
 * `isGuess` marks DEL as a mere assumption, which the nearest airport may replace; a station the
 * traveller picked is kept. The empty `stationCode` means that no destination is chosen yet, so it
 * must be tested for before a search. `as const` fixes the types only and does not freeze the
 * objects, which are shared by whoever uses them.
 */
export const TRIP = {
  ORIGIN: { stationCode: 'DEL', fullName: 'Delhi', locationDetails: { countryCode: 'IN' }, isGuess: true },
  DESTINATION: { stationCode: '', fullName: '', locationDetails: { countryCode: 'IN' } },
} as const;

/** Special fares whose terms the traveller must accept. */
export const SPECIAL_CAT_TNC_LIST: readonly string[] = [
  FAMILY_AND_FRIENDS,
  SENIOR_CITIZEN,
  INDIAN_ARMED_FORCES,
  STUDENT,
  GOVT,
  WOMEN_PROFESSIONAL,
  HEALTHCARE_PROFESSIONAL,
  DOUBLEDOSE,
  PLATINUM_CITIZENS,
];
