import { castDraft, type Draft, produce } from 'immer';
import type { FlightStatusAnswer } from '#/types/flightStatus';
import type * as actions from './actions';
import * as types from './constants';
import type { FlightStatusState } from './types';

type FlightStatusAction = ReturnType<(typeof actions)[keyof typeof actions]>;

const NO_STATION = { stationCode: '', fullName: '' };
const NO_FLIGHTS: FlightStatusAnswer = { allFlightsData: [], timeZones: {} };

export const initialState: FlightStatusState = {
  trip: { source: NO_STATION, destination: NO_STATION },
  dateLabel: 'Today',
  flightNumber: '',
  stations: [],
  haveStationsFailed: false,
  banners: [],
  airports: NO_FLIGHTS,
  loading: false,
  hasFailed: false,
  modifyPopup: false,
};

export const flightStatusReducer = produce((state: Draft<FlightStatusState>, action: FlightStatusAction) => {
  const { trip } = state;
  switch (action.type) {
    case types.FETCH_FLIGHT_STATUS:
      state.loading = true;
      state.hasFailed = false;
      state.airports = castDraft(NO_FLIGHTS);
      break;
    case types.SET_FLIGHT_STATUS:
      state.loading = false;
      state.airports = castDraft(action.data);
      break;
    case types.RESET_FLIGHT_STATUS:
      state.loading = false;
      state.hasFailed = true;
      break;

    case types.FETCH_STATIONS:
      state.haveStationsFailed = false;
      break;
    case types.SET_STATIONS:
      state.stations = castDraft(action.data);
      break;
    case types.STATIONS_FAILED:
      state.haveStationsFailed = true;
      break;
    case types.SET_BANNERS:
      state.banners = castDraft(action.data);
      break;

    case types.SET_FORM:
      Object.assign(state, action.data);
      break;
    // The end that was chosen last keeps a station that is chosen for both.
    case types.SET_TRIP_SOURCE:
      if (trip.destination.stationCode === action.data.stationCode) trip.destination = NO_STATION;
      trip.source = castDraft(action.data);
      break;
    case types.SET_TRIP_DESTINATION:
      if (trip.source.stationCode === action.data.stationCode) trip.source = NO_STATION;
      trip.destination = castDraft(action.data);
      break;
    case types.FLIP_STATIONS:
      state.trip = { source: trip.destination, destination: trip.source };
      break;
    case types.SET_JOURNEY_DATE:
      state.dateLabel = action.dateLabel;
      break;
    case types.SET_FLIGHT_NUMBER:
      state.flightNumber = action.data;
      break;
    case types.SET_MODIFY_POPUP:
      state.modifyPopup = action.data;
      break;
  }
}, initialState);
