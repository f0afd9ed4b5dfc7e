import { takeLatest, takeLeading } from 'typed-redux-saga';
import * as types from '../model/constants';
import { fetchAvailableSSRs, fetchCurrentBooking, rememberInsurance, rememberTravellers } from './loading';
import { fetchEmptySeatFare, fetchSeatMaps } from './seatMaps';
import { syncAddonsWithBooking } from './sync';

export function* addonsSaga() {
  yield* takeLatest(types.FETCH_CURRENT_BOOKING, fetchCurrentBooking);
  yield* takeLatest(types.GET_AVAILABLE_SSRS, fetchAvailableSSRs);
  yield* takeLatest(types.FETCH_SEAT_MAPS, fetchSeatMaps);
  yield* takeLatest(types.EMPTY_SEAT_FARE, fetchEmptySeatFare);

  yield* takeLatest(types.OPT_INSURANCE, rememberInsurance);
  yield* takeLatest(types.SET_TRAVELLERS_DOBS_INSURANCE, rememberTravellers);

  yield* takeLeading(types.SYNC_BOOKING_WITH_ADDONS, syncAddonsWithBooking);
}
