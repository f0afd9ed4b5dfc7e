import type { FlightStatusAnswer } from '#/types/flightStatus';
import type { HomeBanner } from '#/types/home';
import type { StationRecord } from '#/types/station';
import * as types from './constants';
import type { DayLabel } from './rules/days';
import type { StatusSearch } from './rules/statusSearch';
import type { FlightStatusForm, FlightStatusInfo } from './types';

export const fetchFlightStatus = (data: Omit<StatusSearch, 'dateLabel'> & { readonly date: Date }) =>
  ({ type: types.FETCH_FLIGHT_STATUS, data }) as const;
export const setFlightStatus = (data: FlightStatusAnswer) => ({ type: types.SET_FLIGHT_STATUS, data }) as const;
/** The flights could not be had. */
export const resetFlightStatus = () => ({ type: types.RESET_FLIGHT_STATUS }) as const;

export const fetchStations = () => ({ type: types.FETCH_STATIONS }) as const;
export const setStations = (data: readonly StationRecord[]) => ({ type: types.SET_STATIONS, data }) as const;
export const stationsFailed = () => ({ type: types.STATIONS_FAILED }) as const;
export const fetchBanners = () => ({ type: types.FETCH_BANNERS }) as const;
export const setBanners = (data: readonly HomeBanner[]) => ({ type: types.SET_BANNERS, data }) as const;

export const setForm = (data: FlightStatusForm) => ({ type: types.SET_FORM, data }) as const;
export const setTripSource = (data: StationRecord) => ({ type: types.SET_TRIP_SOURCE, data }) as const;
export const setTripDestination = (data: StationRecord) => ({ type: types.SET_TRIP_DESTINATION, data }) as const;
export const flipStations = () => ({ type: types.FLIP_STATIONS }) as const;
export const setJourneyDate = (dateLabel: DayLabel) => ({ type: types.SET_JOURNEY_DATE, dateLabel }) as const;
export const setFlightNumber = (data: string) => ({ type: types.SET_FLIGHT_NUMBER, data }) as const;
export const setModifyPopup = (data: boolean) => ({ type: types.SET_MODIFY_POPUP, data }) as const;

/** Chooses the day of the last search again. */
export const syncLocalStorageForFlightStatus = () => ({ type: types.SYNC_FLIGHT_STATUS }) as const;
export const setFlightStatusInfoToLocalStorage = (data: FlightStatusInfo) =>
  ({ type: types.SET_FLIGHT_STATUS_INFO_TO_LOCAL_STORAGE, data }) as const;
