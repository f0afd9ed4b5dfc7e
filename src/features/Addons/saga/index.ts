import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { storageUtils } from '#/utils/storageUtils';
import type { setTravellersDobInsurance } from '../model/actions';
import * as types from '../model/constants';
import { forgetRemoval, forgetRemovals, rememberAddition } from './addedKeys';
import { fetchAvailableSSRs, fetchCurrentBooking, rememberInsurance } from './loading';
import { fetchEmptySeatFare, fetchSeatMaps } from './seatMaps';
import { syncAddonsWithBooking } from './sync';

export function* addonsSaga() {
  yield* takeLatest(types.FETCH_CURRENT_BOOKING, fetchCurrentBooking);
  yield* takeLatest(types.GET_AVAILABLE_SSRS, fetchAvailableSSRs);
  yield* takeLatest(types.FETCH_SEAT_MAPS, fetchSeatMaps);
  yield* takeLatest(types.EMPTY_SEAT_FARE, fetchEmptySeatFare);

  yield* takeEvery([types.ADD_SSR, types.ADD_HOT_MEALS_SSR], rememberAddition);
  yield* takeEvery([types.DELETE_SSR, types.DELETE_HOT_MEALS_SSR], forgetRemoval);
  yield* takeEvery(types.DELETE_MULTIPLE_SSRS, forgetRemovals);
  yield* takeLatest(types.OPT_INSURANCE, rememberInsurance);

  yield* takeLatest(types.SET_TRAVELLERS_DOBS_INSURANCE, ({ data }: ReturnType<typeof setTravellersDobInsurance>) =>
    storageUtils.storeInsuredTravellers(data.travellersDobList),
  );

  yield* takeLeading(types.SYNC_BOOKING_WITH_ADDONS, syncAddonsWithBooking);
}
