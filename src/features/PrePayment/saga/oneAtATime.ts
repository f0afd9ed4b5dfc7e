import type { Task } from 'redux-saga';
import { join, spawn } from 'typed-redux-saga';

/** Whatever moves money. It goes on when its page closes, so the next visit of the page may still find it at work. */
let running: Task | undefined;

/** Runs a worker to its end, unless another one still runs: then it gives false. */
export function* oneAtATime<Args extends unknown[]>(worker: (...args: Args) => Generator, ...args: Args) {
  if (running?.isRunning()) return false;
  running = yield* spawn(worker, ...args);
  yield* join(running);
  return true;
}

export function* untilDone() {
  if (running?.isRunning()) yield* join(running);
}
