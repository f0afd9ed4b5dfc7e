import { call } from 'typed-redux-saga';
import { isOutdated, isTurnedDown } from '#/utils/errorItem';

/** A trip that was changed elsewhere refuses whatever it is asked for. */
export const isNotToBeHad = (failure: unknown) => isTurnedDown(failure) && !isOutdated(failure);

/** False for what can't be had. Any other failure ends the saving: all stays chosen, and can be sent again. */
export function* attempt<Args extends readonly unknown[]>(request: (...args: Args) => Promise<unknown>, ...args: Args) {
  try {
    yield* call(request, ...args);
    return true;
  } catch (failure) {
    if (!isNotToBeHad(failure)) throw failure;
    return false;
  }
}
