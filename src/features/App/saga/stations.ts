import { all, call, put, select, take } from 'typed-redux-saga';
import { findNearestAirport, listMarkets, listStations } from '#/api/stations';
import { chooseEnd } from '#/shared/SearchForm/chooseEnd';
import type { StationRecord } from '#/types/station';
import { DAY } from '#/utils/durations';
import * as actions from '../model/actions';
import { GET_STATIONS, STATIONS_FAILED } from '../model/constants';
import { selectApp } from '../model/selectors';
import type { StationQuery } from '../model/types';

const POPULAR_STATIONS = ['DEL', 'BOM', 'BLR', 'PNQ'];

function* chooseStations(stations: readonly StationRecord[], query: StationQuery) {
  for (const end of ['origin', 'destination'] as const) {
    const station = stations.find(({ stationCode }) => stationCode === query[end]);
    const { searchParams } = yield* select(selectApp);
    if (station) yield* all(chooseEnd(end, station, searchParams, { expires: DAY }).map((action) => put(action)));
  }
  if (query.currency) yield* put(actions.setCurrencyCode({ currency: query.currency }));
}

export function* fetchStations({ data: { searchParams } }: ReturnType<typeof actions.fetchStations>) {
  try {
    const { data } = yield* call(listStations);
    const popular = data.stations.filter(({ stationCode }) => POPULAR_STATIONS.includes(stationCode));
    yield* put(actions.setPopularStations(popular));
    if (searchParams?.origin) yield* chooseStations(data.stations, searchParams);
    yield* put(actions.setStations(data.stations));
  } catch {
    yield* put(actions.stationsFailed());
  }
}

/** The station's full record, which names its currency; without the list, what is known of it. */
function* recordOf(known: StationRecord) {
  const { stations, haveStationsFailed } = yield* select(selectApp);
  if (!stations.length && !haveStationsFailed) yield* take([GET_STATIONS, STATIONS_FAILED]);
  const app = yield* select(selectApp);
  return app.stations.find(({ stationCode }) => stationCode === known.stationCode) ?? known;
}

/** The search begins there unless the traveller has chosen an end of it, be it while the answer was on its way. */
export function* fetchNearestAirport({ data: { coords, expires } }: ReturnType<typeof actions.fetchNearestAirport>) {
  try {
    const { data } = yield* call(findNearestAirport, coords);
    if (!data.data) return;
    yield* put(actions.setNearestAirport(data.data));
    const { stationCode, fullName } = data.data;
    const station = yield* call(recordOf, { stationCode, fullName });
    const { origin, destination } = (yield* select(selectApp)).searchParams;
    if (!origin.isGuess || destination.fullName || destination.stationCode === stationCode) return;
    yield* put(actions.setTripSource({ origin: { ...station, isGuess: true }, expires }));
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
    yield* put(actions.setMarkets([]));
  }
}
