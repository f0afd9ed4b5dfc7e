import { call } from 'typed-redux-saga';
import { SESSION_EXPIRED } from '#/features/App/model/constants';
import { errorRecord, isRefusal } from '#/utils/errorItem';

/** Refusals of the visitor, whatever they ask for: who isn't signed on, takes too long or asks too often. */
const OF_THE_VISITOR: readonly (number | undefined)[] = [401, 403, 408, 429, SESSION_EXPIRED];

/** Whether the thing itself was refused, so that there is no use in asking for it again. */
export const isTurnedDown = (failure: unknown) =>
  isRefusal(failure) && !OF_THE_VISITOR.includes(errorRecord(failure).status);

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
