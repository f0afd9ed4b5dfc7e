import type { Store } from 'redux';
import type { AppState } from '#/features/App/model/appState';
import * as actions from './model/actions';
import type { FlightSearch } from './model/types';

/** Asks the backend for the flights of a search and for the days around them. */
export function requestFlights(
  { getState, dispatch }: Pick<Store<AppState>, 'getState' | 'dispatch'>,
  search: FlightSearch,
) {
  if (getState().app.metaInfo.enableGraphSearch) {
    dispatch(actions.fetchFlightsAndLowFare(search));
  } else {
    dispatch(actions.fetchFlights(search));
    dispatch(actions.fetchLowfares(search));
  }
}
