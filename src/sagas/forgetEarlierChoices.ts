import { call } from 'typed-redux-saga';
import { LOYALTY_POINTS_STORAGE_CONSTANT } from '#/features/PrePayment/model/constants';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { clearPartialPaymentState } from './clearPartialPaymentState';

/** The choices of a sale end with it, whether it was paid or left. */
export function* deleteLocalStorageFlags() {
  yield* call(() => storage.save({ key: LOYALTY_POINTS_STORAGE_CONSTANT, data: 0 }).catch(() => undefined));
  storageUtils.deleteInsuranceOptedFlag();
  storageUtils.deleteModificationFlowFlag();
  storageUtils.deleteGCInfo();
  storageUtils.deleteCSInfo();
}

/** What was chosen for one booking must not pass on to the next one. */
export function* forgetEarlierChoices() {
  yield* call(clearPartialPaymentState);
  yield* call(deleteLocalStorageFlags);
  storageUtils.storeAutoCheckInSsrs([]);
  storageUtils.storeSoldSeatsInfo({});
  storageUtils.storeSoldSsrKeys([]);
  yield* call(() => Promise.allSettled([storageUtils.clearSSRs(), storageUtils.clearCheckinParams()]));
}
