import { all, call, put } from 'typed-redux-saga';
import { searchLowFares } from '#/api/search';
import { resetTravellersBooking } from '#/features/BookingPage/model/actions';
import type { LowFareMarket, LowFareResult } from '#/types/availability';
import { dateUtils } from '#/utils/dateUtils';
import { trip } from '#/utils/trip';
import * as actions from '../model/actions';
import type { FlightSearch } from '../model/types';
import { lowFareRequest } from './requests';

const indexOfDay = (days: readonly LowFareMarket[], day?: string) =>
  days.findIndex(({ departureDate }) => dateUtils.format(departureDate, 'YYYY-MM-DD') === day);

function daysOnSale({ lowFareDateMarkets }: LowFareResult) {
  const [today, lastDay] = [new Date(), trip.lastDayOnSale()];
  return lowFareDateMarkets.filter(
    ({ departureDate: day }) => !dateUtils.isBefore(day, today) && !dateUtils.isBefore(lastDay, day),
  );
}

export function* showLowFares(search: FlightSearch, onward: LowFareResult, back?: LowFareResult) {
  const days = daysOnSale(onward);
  yield* put(actions.setLowfares(days));
  yield* put(actions.setLowfareActiveIndex(indexOfDay(days, search.onWardDateString)));
  if (!back) return;
  const returnDays = daysOnSale(back);
  yield* put(actions.setReturnLowfares(returnDays));
  yield* put(actions.setReturnLowfareActiveIndex(indexOfDay(returnDays, search.returnDateString)));
}

/** The strips of both trips appear together or not at all. */
export function* fetchLowfares({ data: search }: ReturnType<typeof actions.fetchLowfares>) {
  yield* put(resetTravellersBooking());
  try {
    const { onward, back } = yield* all({
      onward: call(() => searchLowFares(lowFareRequest(search, 0))),
      back: call(async () => (search.returnDateString ? searchLowFares(lowFareRequest(search, 1)) : undefined)),
    });
    yield* call(showLowFares, search, onward.data, back?.data);
  } catch {
    // The results stand without the days around them.
  }
}
