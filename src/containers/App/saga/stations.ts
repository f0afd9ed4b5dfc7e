/*
 * Loads the stations, the airport nearest to the device and the destinations served from an
 * origin, and puts the results in the store. A station query, such as one from a link, can preset
 * the search while the stations load. The markets depend on the stations and wait for them.
 * Failures end inside each worker, so none reaches the saga that started it.
 */
import { call, put, select, take } from 'typed-redux-saga';
import { findNearestAirport, listMarkets, listStations } from '#/api/stations';
import type { StationRecord } from '#/types/station';
import { DAY } from '#/utils/durations';
import * as actions from '../model/actions';
import { GET_STATIONS } from '../model/constants';
import { selectApp } from '../model/selectors';
import type { StationQuery } from '../model/types';

const POPULAR_STATIONS = ['DEL', 'BOM', 'BLR', 'PNQ'];

/**
 * Codes are matched exactly against the loaded list. An unknown code is skipped and leaves that
 * end of the trip as it was.
 */
function* chooseStations(stations: readonly StationRecord[], query: StationQuery) {
  const origin = stations.find(({ stationCode }) => stationCode === query.origin);
  const destination = stations.find(({ stationCode }) => stationCode === query.destination);
  if (origin) yield* put(actions.setTripSource({ origin, expires: DAY }));
  if (destination) yield* put(actions.setTripDestination({ destination, expires: DAY }));
  if (query.currency) yield* put(actions.setCurrencyCode({ currency: query.currency }));
}

export function* fetchStations({ data: { searchParams } }: ReturnType<typeof actions.fetchStations>) {
  try {
    const { data } = yield* call(listStations);
    const popular = data.stations.filter(({ stationCode }) => POPULAR_STATIONS.includes(stationCode));
    yield* put(actions.setPopularStations(popular));
    // The origin decides whether the query counts: a destination or currency without one is
    // ignored.
    if (searchParams?.origin) yield* chooseStations(data.stations, searchParams);
    yield* put(actions.setStations(data.stations));
  } catch {
    yield* put(actions.stationsFailed());
  }
}

export function* fetchNearestAirport({ data }: ReturnType<typeof actions.fetchNearestAirport>) {
  const { coords, destination, expires } = data;
  try {
    const answer = yield* call(findNearestAirport, coords);
    const airport = answer.data.data;
    if (!airport) return;
    const { stationCode, fullName } = airport;
    // A destination that already has a full name keeps the present origin from being replaced. The
    // airport is recorded either way.
    if (!destination?.fullName) yield* put(actions.setTripSource({ origin: { stationCode, fullName }, expires }));
    yield* put(actions.setNearestAirport(airport));
  } catch {
    // The traveller picks the origin by hand.
  }
}

/** Where the search's origin leads to, unless that is known. Without the stations it is only a list of codes. */
export function* fetchMarkets() {
  const { loading, searchParams, stations } = yield* select(selectApp);
  if (!loading.markets) return;
  try {
    if (!stations.length) yield* take(GET_STATIONS);
    yield* put(actions.setMarkets(yield* call(listMarkets, searchParams.origin.stationCode)));
  } catch {
    // A failed look-up stores an empty list in place of the markets of an earlier origin.
    yield* put(actions.setMarkets([]));
  }
}
