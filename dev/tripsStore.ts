import { configureStore } from '#/containers/App/store';
import { tripsReducer } from '#/containers/Trips/model/reducer';
import { tripsSaga } from '#/containers/Trips/saga';

export const store = configureStore();
store.inject('trips', tripsReducer);
store.runSaga(tripsSaga);
