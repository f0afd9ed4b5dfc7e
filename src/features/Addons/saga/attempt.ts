import { call } from 'typed-redux-saga';
import { isRefusal } from '#/utils/errorItem';

/** False after a refusal. Any other failure ends the saving, as nobody knows what was done: all stays chosen. */
export function* attempt<Args extends readonly unknown[]>(request: (...args: Args) => Promise<unknown>, ...args: Args) {
  try {
    yield* call(request, ...args);
    return true;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return false;
  }
}
