/*
 * Dispatches, one after another, the requests that flightRequests derives from a search and the
 * configuration in the store at that moment.
 */
import type { Store } from 'redux';
import type { AppState } from '#/features/App/model/appState';
import { flightRequests } from './model/rules/flightRequests';
import type { FlightSearch } from './model/types';

export function requestFlights(
  { getState, dispatch }: Pick<Store<AppState>, 'getState' | 'dispatch'>,
  search: FlightSearch,
) {
  for (const request of flightRequests(search, getState().app.metaInfo)) dispatch(request);
}
