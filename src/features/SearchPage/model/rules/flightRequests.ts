import type { MetaInfo } from '#/types/config';
import * as actions from '../actions';
import type { FlightSearch } from '../types';

/** What to ask the backend for: the flights of a search, and the days around them. */
export const flightRequests = (search: FlightSearch, { enableGraphSearch }: Pick<MetaInfo, 'enableGraphSearch'>) =>
  enableGraphSearch
    ? [actions.fetchFlightsAndLowFare(search)]
    : [actions.fetchFlights(search), actions.fetchLowfares(search)];
