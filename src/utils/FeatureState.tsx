import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import type { Action, Reducer } from 'redux';
import type { Saga, Task } from 'redux-saga';

/** What a feature needs of the app's store to bring its own state and workers. */
export interface FeatureStore {
  inject<State, A extends Action>(key: string, reducer: Reducer<State, A>): void;
  runSaga(saga: Saga): Task;
}

export const FeatureStoreContext = createContext<FeatureStore | undefined>(undefined);

type Props<State, A extends Action> = {
  name: string;
  reducer: Reducer<State, A>;
  saga?: Saga;
  children: ReactNode;
};

/** Draws a feature once its reducer and saga are in place, and ends the saga when the feature closes. */
export function FeatureState<State, A extends Action>({ name, reducer, saga, children }: Props<State, A>) {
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
