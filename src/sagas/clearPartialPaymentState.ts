import { call, put } from 'typed-redux-saga';
import { resetPartialPayment } from '#/api/payments';
import { getCurrentUserInfo } from '#/features/App/model/actions';
import { LOYALTY_POINTS_STORAGE_CONSTANT } from '#/features/PrePayment/model/constants';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';

/** Points and vouchers come from the member's own account. */
function* isMemberCharged() {
  const points = yield* call(() => storage.load<number>(LOYALTY_POINTS_STORAGE_CONSTANT).catch(() => 0));
  return Boolean(points || (yield* call(storageUtils.fetchLocallyAddedVoucherKey)));
}

/**
 * Gives back what was redeemed for a booking that was left before it was paid. The bank may still be asked for the rest:
 * its approval takes both, or neither.
 */
export function* clearPartialPaymentState() {
  try {
    const hasNewBalance = yield* call(isMemberCharged);
    yield* call(resetPartialPayment);
    if (hasNewBalance) yield* put(getCurrentUserInfo());
    yield* call(storage.save, { key: LOYALTY_POINTS_STORAGE_CONSTANT, data: 0 });
  } catch {
    // What comes next must not fail for it.
  }
  yield* call(() => storageUtils.deleteAllVoucherKey().catch(() => undefined));
}
