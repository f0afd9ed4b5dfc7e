import { useContext, useEffect } from 'react';
import { clearPartialPaymentState } from '#/workers/clearPartialPaymentState';
import { FeatureStoreContext } from './FeatureState';

/** For pages that show a member's points: what was redeemed for a booking that was left counts among them again. */
export function useWholeBalance() {
  const store = useContext(FeatureStoreContext);
  useEffect(() => void store?.runSaga(clearPartialPaymentState), []);
}
