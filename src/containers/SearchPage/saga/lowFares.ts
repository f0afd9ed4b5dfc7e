/*
 * Fetches the low fares for the days around a search and stores them as one or two strips with the
 * searched day marked. Outward and return requests run side by side, and nothing is stored until
 * both have answered. A one-way search fills the outward strip alone.
 */
import { all, call, put } from 'typed-redux-saga';
import { searchLowFares } from '#/api/search';
import { resetTravellersBooking } from '#/containers/BookingPage/model/actions';
import type { LowFareResult } from '#/types/availability';
import { dateUtils } from '#/utils/dateUtils';
import * as actions from '../model/actions';
import type { FlightSearch } from '../model/types';
import { lowFareRequest } from './requests';

/**
 * Gives -1 when no market departs on that day or when day is undefined.
 */
const indexOfDay = ({ lowFareDateMarkets }: LowFareResult, day?: string) =>
  lowFareDateMarkets.findIndex(({ departureDate }) => dateUtils.format(departureDate, 'YYYY-MM-DD') === day);

export function* showLowFares(search: FlightSearch, onward: LowFareResult, back?: LowFareResult) {
  yield* put(actions.setLowfares(onward.lowFareDateMarkets));
  yield* put(actions.setLowfareActiveIndex(indexOfDay(onward, search.onWardDateString)));
  if (!back) return;
  yield* put(actions.setReturnLowfares(back.lowFareDateMarkets));
  yield* put(actions.setReturnLowfareActiveIndex(indexOfDay(back, search.returnDateString)));
}

/** The strips of both trips appear together or not at all. */
export function* fetchLowfares({ data: search }: ReturnType<typeof actions.fetchLowfares>) {
  yield* put(resetTravellersBooking());
  try {
    // A failure of either call rejects the pair and lands in the catch before anything is shown.
    // Without a return date the second call resolves to undefined at once.
    const { onward, back } = yield* all({
      onward: call(() => searchLowFares(lowFareRequest(search, 0))),
      back: call(async () => (search.returnDateString ? searchLowFares(lowFareRequest(search, 1)) : undefined)),
    });
    yield* call(showLowFares, search, onward.data, back?.data);
  } catch {
    // The results stand without the days around them.
  }
}
