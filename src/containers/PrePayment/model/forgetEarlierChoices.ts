import { call } from 'typed-redux-saga';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { clearPartialPaymentState } from './clearPartialPaymentState';
import { LOYALTY_POINTS_STORAGE_CONSTANT } from './constants';

/** What was chosen for one booking must not pass on to the next one. */
export function* forgetEarlierChoices() {
  yield* call(clearPartialPaymentState);
  storageUtils.deleteInsuranceOptedFlag();
  storageUtils.deleteModificationFlowFlag();
  storageUtils.deleteGCInfo();
  storageUtils.deleteCSInfo();
  storageUtils.storeAutoCheckInSsrs([]);
  storageUtils.storeSoldSeatsInfo({});
  storageUtils.storeSoldSsrKeys([]);
  yield* call(() =>
    Promise.allSettled([
      storage.save({ key: LOYALTY_POINTS_STORAGE_CONSTANT, data: 0 }),
      storageUtils.clearSSRs(),
      storageUtils.clearCheckinParams(),
    ]),
  );
}
