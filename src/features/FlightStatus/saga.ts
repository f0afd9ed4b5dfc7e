import { call, put, takeLatest } from 'typed-redux-saga';
import { listBanners } from '#/api/content';
import { findFlightStatus } from '#/api/flightStatus';
import { listStations } from '#/api/stations';
import { addError } from '#/features/App/model/actions';
import { SESSION_EXPIRED } from '#/features/App/model/constants';
import { renewSession } from '#/sagas/renewSession';
import type { FlightStatusRequest } from '#/types/flightStatus';
import { dateUtils } from '#/utils/dateUtils';
import { errorFrom, errorRecord } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';
import { nameDay } from './model/rules/days';
import { matchingFlights } from './model/rules/matchingFlights';
import type { FlightStatusInfo } from './model/types';

type Search = ReturnType<typeof actions.fetchFlightStatus>['data'];

/** The day is that of the device's calendar. */
function requestFor({ date, source, destination, flightNumber }: Search): FlightStatusRequest {
  const day = dateUtils.format(date, 'YYYY-MM-DD');
  return {
    StartDateTime: `${day}T00:00:00`,
    EndDateTime: `${day}T23:59:00`,
    clientTimeZone: -new Date().getTimezoneOffset(),
    ...(flightNumber ? { origin: '', destination: '', flightNumber } : { origin: source, destination }),
  };
}

/** Nobody notices a session that expired meanwhile, unless the new one is refused as well. */
function* askInSession(request: FlightStatusRequest) {
  try {
    return yield* call(findFlightStatus, request);
  } catch (failure) {
    if (errorRecord(failure).status !== SESSION_EXPIRED) throw failure;
    yield* renewSession({ tokenAliveTime: types.TOKEN_WARNING_TIME });
    return yield* call(findFlightStatus, request);
  }
}

function* fetchFlightStatus({ data: search }: ReturnType<typeof actions.fetchFlightStatus>) {
  try {
    const answer = yield* askInSession(requestFor(search));
    const allFlightsData = matchingFlights(answer.allFlightsData, search);
    yield* put(actions.setFlightStatus({ ...answer, allFlightsData }));
  } catch (failure) {
    yield* put(actions.resetFlightStatus());
    const notice = { title: 'Error', description: 'Something went wrong. Plese try again.' };
    yield* put(addError(errorFrom(failure, { id: 'flightstatus_fetchFlightStatus', ...notice })));
  }
}

function* fetchStations() {
  try {
    const { data } = yield* call(listStations);
    yield* put(actions.setStations(data.stations));
  } catch {
    yield* put(actions.stationsFailed());
  }
}

function* fetchBanners() {
  try {
    const { data } = yield* call(listBanners);
    yield* put(actions.setBanners(data));
  } catch {
    yield* put(actions.setBanners([]));
  }
}

/** What was tomorrow when it was looked up may be today by now. */
function* restoreDay() {
  const { flightDate } = yield* call(storageUtils.syncFlightStatusInfo<FlightStatusInfo>);
  if (flightDate) yield* put(actions.setJourneyDate(nameDay(flightDate)));
}

function storeSearch({ data }: ReturnType<typeof actions.setFlightStatusInfoToLocalStorage>) {
  storageUtils.storeFlightStatusInfo(data);
}

export function* flightStatusSaga() {
  yield* takeLatest(types.FETCH_FLIGHT_STATUS, fetchFlightStatus);
  yield* takeLatest(types.FETCH_STATIONS, fetchStations);
  yield* takeLatest(types.FETCH_BANNERS, fetchBanners);
  yield* takeLatest(types.SYNC_FLIGHT_STATUS, restoreDay);
  yield* takeLatest(types.SET_FLIGHT_STATUS_INFO_TO_LOCAL_STORAGE, storeSearch);
}
