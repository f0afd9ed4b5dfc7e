import type { SagaMiddlewareOptions } from 'redux-saga';

type EffectMiddleware = NonNullable<SagaMiddlewareOptions['effectMiddlewares']>[number];
type Work = (...args: unknown[]) => unknown;

const isWorker = (started: unknown): started is Generator =>
  typeof started === 'object' && started !== null && 'next' in started;

/** Without this, one worker's unforeseen failure would end all the others, and no request would be served any more. */
const guarded = (work: Work): Work =>
  function* guard(this: unknown, ...args): Generator<unknown, unknown> {
    try {
      const started = work.apply(this, args);
      return isWorker(started) ? yield* started : yield started;
    } catch (failure) {
      console.error(failure);
    }
  };

/** Lets a forked worker that fails end alone. */
export const endAlone: EffectMiddleware = (next) => (effect) =>
  next(
    effect?.type === 'FORK' ? { ...effect, payload: { ...effect.payload, fn: guarded(effect.payload.fn) } } : effect,
  );
