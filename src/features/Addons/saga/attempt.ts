import { call } from 'typed-redux-saga';
import { isTurnedDown } from '#/utils/errorItem';

/** False for what can't be had. Any other failure ends the saving: all stays chosen, and can be sent again. */
export function* attempt<Args extends readonly unknown[]>(request: (...args: Args) => Promise<unknown>, ...args: Args) {
  try {
    yield* call(request, ...args);
    return true;
  } catch (failure) {
    if (!isTurnedDown(failure)) throw failure;
    return false;
  }
}
