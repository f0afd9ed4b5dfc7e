import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Action, Reducer } from 'redux';
import type { Saga, Task } from 'redux-saga';
import type { AppState } from '#/features/App/model/appState';
import { useBeforeDrawing } from '#/utils/useOnChange';

type FeatureKey = keyof AppState;
type FeatureReducer<Key extends FeatureKey, A extends Action> = Reducer<NonNullable<AppState[Key]>, A>;

/** What a feature needs of the app's store to bring its own state and workers. */
export interface FeatureStore {
  inject<Key extends FeatureKey, A extends Action>(key: Key, reducer: FeatureReducer<Key, A>): void;
  runSaga(saga: Saga): Task;
  /** Says that no worker of the feature is left. */
  close(key: FeatureKey): void;
}

export const FeatureStoreContext = createContext<FeatureStore | undefined>(undefined);

type Props<Key extends FeatureKey, A extends Action> = {
  name: Key;
  reducer: FeatureReducer<Key, A>;
  saga?: Saga;
  children: ReactNode;
};

/** Draws a feature once its reducer and saga are in place, and ends the saga, with all that it was loading, when the feature closes. */
export function FeatureState<Key extends FeatureKey, A extends Action>({
  name,
  reducer,
  saga,
  children,
}: Props<Key, A>) {
  const store = useContext(FeatureStoreContext);
  const [isReady, setReady] = useState(false);

  useBeforeDrawing([], () => {
    store?.inject(name, reducer);
    const task = saga && store?.runSaga(saga);
    setReady(true);
    return () => {
      task?.cancel();
      store?.close(name);
    };
  });

  return isReady ? children : null;
}
