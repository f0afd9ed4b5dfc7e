import type { Action } from 'redux';
import { fork, put, take } from 'typed-redux-saga';

/** Reads a list of trips. A change to one of them empties it, and may end when the list shows already, or still loads. */
export const readAfterChanges = (read: () => Generator, emptied: string, readAgain: () => Action) =>
  function* readList() {
    yield* fork(read);
    yield* take(emptied);
    yield* put(readAgain());
  };
