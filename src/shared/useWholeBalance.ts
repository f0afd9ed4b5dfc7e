import { useContext } from 'react';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { useOnOpening } from '#/utils/useOnOpening';
import { FeatureStoreContext } from './FeatureState';

/** For pages that show a member's points: what was redeemed for a booking that was left counts among them again. */
export function useWholeBalance() {
  const store = useContext(FeatureStoreContext);
  useOnOpening(() => void store?.runSaga(clearPartialPaymentState));
}
