import { call, race, take, takeLatest } from 'typed-redux-saga';
import { CREATE_BOOKING } from '#/features/BookingPage/model/constants';
import type { createBookingOnSearch } from '../model/actions';
import * as types from '../model/constants';
import { createBooking } from './createBooking';
import { fetchFlights, fetchFlightsAndLowFares } from './flights';
import { fetchLowfares } from './lowFares';

/** Flights of an earlier search are not booked any more once the next one begins. */
function* createBookingOfResults(order: ReturnType<typeof createBookingOnSearch>) {
  yield* race({
    booking: call(createBooking, order),
    search: take([types.FETCH_FLIGHTS, types.FETCH_FLIGHTS_LOWFARE]),
  });
}

/** Runs while the results page is open: each action cancels the worker that still serves the one before. */
export function* searchSaga() {
  yield* takeLatest(types.FETCH_FLIGHTS, fetchFlights);
  yield* takeLatest(types.FETCH_LOWFARES, fetchLowfares);
  yield* takeLatest(types.FETCH_FLIGHTS_LOWFARE, fetchFlightsAndLowFares);
  yield* takeLatest(CREATE_BOOKING, createBookingOfResults);
}
