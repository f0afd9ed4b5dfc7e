import { call } from 'typed-redux-saga';
import { storageUtils } from '#/utils/storageUtils';
import { clearPartialPaymentState } from './clearPartialPaymentState';

/** What was redeemed for one booking, and who was checking in, must not pass on to the next one. */
export function* forgetEarlierChoices() {
  yield* call(clearPartialPaymentState);
  yield* call(storageUtils.clearCheckinParams);
}
