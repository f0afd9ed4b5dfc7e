import { MINUTE } from '#/utils/durations';

export const FETCH_FLIGHT_STATUS = 'app/FlightStatus/FETCH_FLIGHT_STATUS';
export const SET_FLIGHT_STATUS = 'app/FlightStatus/SET_FLIGHT_STATUS';
export const RESET_FLIGHT_STATUS = 'app/FlightStatus/RESET_FLIGHT_STATUS';
export const FETCH_STATIONS = 'app/FlightStatus/FETCH_STATIONS';
export const SET_STATIONS = 'app/FlightStatus/SET_STATIONS';
export const STATIONS_FAILED = 'app/FlightStatus/STATIONS_FAILED';
export const FETCH_BANNERS = 'app/FlightStatus/FETCH_BANNERS';
export const SET_BANNERS = 'app/FlightStatus/SET_BANNERS';
export const SET_FORM = 'app/FlightStatus/SET_FORM';
export const SET_TRIP_SOURCE = 'app/FlightStatus/SET_TRIP_SOURCE';
export const SET_TRIP_DESTINATION = 'app/FlightStatus/SET_TRIP_DESTINATION';
export const FLIP_STATIONS = 'app/FlightStatus/FLIP_STATIONS';
export const SET_JOURNEY_DATE = 'app/FlightStatus/SET_JOURNEY_DATE';
export const SET_FLIGHT_NUMBER = 'app/FlightStatus/SET_FLIGHT_NUMBER';
export const SET_MODIFY_POPUP = 'app/FlightStatus/SET_MODIFY_POPUP';
export const SYNC_FLIGHT_STATUS = 'app/FlightStatus/SYNC_FLIGHT_STATUS';
export const SET_FLIGHT_STATUS_INFO_TO_LOCAL_STORAGE = 'app/FlightStatus/SET_FLIGHT_STATUS_INFO_TO_LOCAL_STORAGE';

/** Offered first, in the order of the backend's list. */
export const POPULAR_STATIONS: readonly string[] = ['DEL', 'BOM', 'BLR', 'GOI', 'MAA', 'CCU', 'HYD', 'PNQ'];

/** How long a session that was renewed here lasts without a request. */
export const TOKEN_WARNING_TIME = 12 * MINUTE;
