import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import type { Reducer } from 'redux';
import type { Saga, Task } from 'redux-saga';

/** What a feature needs of the app's store to bring its own state and workers. */
export interface FeatureStore {
  inject<State>(key: string, reducer: Reducer<State>): void;
  runSaga(saga: Saga): Task;
}

export const FeatureStoreContext = createContext<FeatureStore | undefined>(undefined);

type Props<State> = { name: string; reducer: Reducer<State>; saga?: Saga; children: ReactNode };

/** Draws a feature once its reducer and saga are in place, and ends the saga when the feature closes. */
export function FeatureState<State>({ name, reducer, saga, children }: Props<State>) {
  const store = useContext(FeatureStoreContext);
  const [isReady, setReady] = useState(false);

  useLayoutEffect(() => {
    store?.inject(name, reducer);
    const task = saga && store?.runSaga(saga);
    setReady(true);
    return () => task?.cancel();
  }, []);

  return isReady ? children : null;
}
