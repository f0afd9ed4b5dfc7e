import { call, put } from 'typed-redux-saga';
import { resetPartialPayment } from '#/api/payments';
import { getCurrentUserInfo } from '#/features/App/model/actions';
import { storageUtils } from '#/utils/storageUtils';

/**
 * Gives back what was redeemed for a booking that was left before it was paid. The bank may still be asked for the rest:
 * its approval takes both, or neither.
 */
export function* clearPartialPaymentState() {
  try {
    yield* call(resetPartialPayment);
    if (!(yield* call(storageUtils.retrieveSpentBalance))) return;
    storageUtils.storeSpentBalance(false);
    yield* put(getCurrentUserInfo());
  } catch {
    // What comes next must not fail for it.
  }
}
