import { call } from 'typed-redux-saga';
import { resetPartialPayment } from '#/api/payments';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { LOYALTY_POINTS_STORAGE_CONSTANT } from './constants';

/** Forgets a payment that was left halfway, with its points and its voucher, before another booking is opened. */
export function* clearPartialPaymentState() {
  try {
    yield* call(resetPartialPayment);
    yield* call(storage.save, { key: LOYALTY_POINTS_STORAGE_CONSTANT, data: 0 });
  } catch {
    // What comes next must not fail for it.
  }
  yield* call(() => storageUtils.deleteAllVoucherKey().catch(() => undefined));
}
