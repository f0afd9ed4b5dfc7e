/*
 * Builds the Redux store, starts the app's saga and lets features add reducers and sagas later.
 * Keys that others read early have a reducer from the start; the remaining ones appear once
 * injected.
 */
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { FeatureStore } from '#/AppComponents/FeatureState';
import { initialState as addons } from '#/containers/Addons/model/initialState';
import { initialState as booking } from '#/containers/BookingPage/model/initialState';
import { homeReducer } from '#/containers/Home/model/reducer';
import { initialState as profile } from '#/containers/Profile/model/initialState';
import { initialState as search } from '#/containers/SearchPage/model/initialState';
import { tripsReducer } from '#/containers/Trips/model/reducer';
import { endAlone } from './endAlone';
import { platformMiddleware } from './middleware';
import type { AppState } from './model/appState';
import { appReducer } from './model/reducer';
import { appSaga } from './saga';

type InjectedReducers = Readonly<Record<string, Reducer>>;

/** What others read of a feature before its reducer comes with its screens. */
const startWith =
  <State>(initialState: State) =>
  (state = initialState) =>
    state;

/**
 * An injected reducer under one of these keys takes the placeholder's place, and the state already
 * held there is passed on to it.
 */
const staticReducers = {
  app: appReducer,
  home: homeReducer,
  search: startWith(search),
  booking: startWith(booking),
  addons: startWith(addons),
  trips: tripsReducer,
  profile: startWith(profile),
};

/** The late keys are known to the state's type alone: their reducers come with their screens. */
const createReducer = (injected: InjectedReducers) =>
  combineReducers({ ...staticReducers, ...injected }) as unknown as Reducer<AppState>;

export function configureStore() {
  const sagas = createSagaMiddleware({ effectMiddlewares: [endAlone] });
  // The saga middleware passes an action on before its sagas see it, so a saga that selects state
  // reads it as the reducers left it.
  const store = createStore(createReducer({}), applyMiddleware(sagas, ...platformMiddleware));
  const injected: Record<string, Reducer> = {};

  const features: FeatureStore = {
    inject(key, reducer) {
      // Injecting the same reducer again, as a remounted screen may do, changes nothing.
      if (injected[key] === reducer) return;
      injected[key] = reducer as Reducer;
      // Redux dispatches an action of its own on replacement, so a new key has its initial state
      // as soon as this returns.
      store.replaceReducer(createReducer(injected));
    },
    runSaga: (saga) => sagas.run(saga),
  };

  // Sagas can run only after `createStore` has mounted their middleware.
  sagas.run(appSaga);
  return Object.assign(store, features);
}
