import { join, spawn } from 'typed-redux-saga';

/** For a change that is booked, and told of, even if its traveller leaves the feature meanwhile. */
export const toTheEnd = <Action>(worker: (action: Action) => Generator) =>
  function* goOn(action: Action) {
    yield* join(yield* spawn(worker, action));
  };
