import { produce } from 'immer';
import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { initialState as addons } from '#/features/Addons/model/initialState';
import { initialState as booking } from '#/features/BookingPage/model/initialState';
import { homeReducer } from '#/features/Home/model/reducer';
import { initialState as profile } from '#/features/Profile/model/initialState';
import { initialState as search } from '#/features/SearchPage/model/initialState';
import { initialState as trips } from '#/features/Trips/model/initialState';
import type { FeatureStore } from '#/shared/FeatureState';
import { endAlone } from './endAlone';
import { platformMiddleware } from './middleware';
import type { AppState } from './model/appState';
import { SET_SUCCESS_LOGOUT } from './model/constants';
import { appReducer } from './model/reducer';
import { appSaga } from './saga';

type InjectedReducers = Readonly<Record<string, Reducer>>;

/** What others read of a feature before its reducer comes with its screens. */
const startWith =
  <State>(initialState: State) =>
  (state = initialState) =>
    state;

const staticReducers = {
  app: appReducer,
  home: homeReducer,
  search: startWith(search),
  booking: startWith(booking),
  addons: startWith(addons),
  trips: startWith(trips),
  profile: startWith(profile),
};

const FEATURE_CLOSED = 'app/FEATURE_CLOSED';

/** Closing a feature ends its loaders. */
const endsLoading =
  (key: string, reducer: Reducer): Reducer =>
  (state, action) =>
    action.type === FEATURE_CLOSED && action.key === key
      ? produce(state, (draft: { loading: unknown }) => {
          draft.loading = reducer(undefined, action).loading;
        })
      : reducer(state, action);

/** What is left of the store after a log-out; the rest begins anew. */
const withoutMember = ({ app, home }: AppState) => ({ app, home });

/** The late keys are known to the state's type alone: their reducers come with their screens. */
function createReducer(injected: InjectedReducers) {
  const late = Object.entries(injected).map(([key, reducer]) => [key, endsLoading(key, reducer)]);
  const reducer = combineReducers({ ...staticReducers, ...Object.fromEntries(late) }) as unknown as Reducer<
    AppState,
    Action,
    Partial<AppState>
  >;
  return (state: AppState | undefined, action: Action) =>
    reducer(state && action.type === SET_SUCCESS_LOGOUT ? withoutMember(state) : state, action);
}

export function configureStore() {
  const sagas = createSagaMiddleware({ effectMiddlewares: [endAlone] });
  const store = createStore(createReducer({}), applyMiddleware(sagas, ...platformMiddleware));
  const injected: Record<string, Reducer> = {};

  const features: FeatureStore = {
    inject(key, reducer) {
      if (injected[key] === reducer) return;
      injected[key] = reducer as Reducer;
      store.replaceReducer(createReducer(injected));
    },
    runSaga: (saga) => sagas.run(saga),
    close: (key) => void store.dispatch({ type: FEATURE_CLOSED, key }),
  };

  sagas.run(appSaga);
  return Object.assign(store, features);
}
