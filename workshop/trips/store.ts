/*
 * Builds the store of the trips page from the feature's reducer and saga and the workshop's
 * additions.
 */
import { configureStore } from '#/features/App/store';
import { tripsReducer } from '#/features/Trips/model/reducer';
import { tripsSaga } from '#/features/Trips/saga';
import { changesAssistance } from './assistance';
import { tripExtrasReducer } from './state';
import { redeemsVouchers } from './vouchers';

/**
 * These run one after another, so each has to fork its watchers and return before the next can
 * start.
 */
function* tripExtrasSaga() {
  yield* tripsSaga();
  yield* changesAssistance();
  yield* redeemsVouchers();
}

export function openTrips(store = configureStore()) {
  store.inject('trips', tripsReducer);
  store.inject('tripExtras', tripExtrasReducer);
  store.runSaga(tripExtrasSaga);
  return store;
}

/**
 * Created on import. Tests call openTrips with a store of their own.
 */
export const store = openTrips();
