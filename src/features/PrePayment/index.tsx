import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reloadWhenShownAgain } from '#/platform/leftPage';
import { FeatureState } from '#/shared/FeatureState';
import { useShownBooking } from '#/utils/useShownBooking';
import { EarlierPayment } from './EarlierPayment';
import { loadFingerprint } from './gateway/fingerprint';
import { prepaymentActions, resetState } from './model/actions';
import { paymentReducer } from './model/reducer';
import { selectPrePayment, selectSale } from './model/selectors';
import { PaymentLoader } from './PaymentLoader';
import { PaymentScreen } from './PaymentScreen';
import { paymentSaga } from './saga';
import { useSavedCardsOfMember } from './useSavedCardsOfMember';

/** Every visit begins with nothing but what the device and the backend know. */
function PaymentVisit() {
  const dispatch = useDispatch();
  const sale = useSelector(selectSale);
  const { currentBooking, earlierPayment } = useSelector(selectPrePayment);
  useShownBooking(currentBooking);
  useSavedCardsOfMember();

  useEffect(() => {
    dispatch(prepaymentActions());
    return () => void dispatch(resetState());
  }, []);

  useEffect(reloadWhenShownAgain, []);
  useEffect(loadFingerprint, []);

  return (
    <>
      {earlierPayment && <EarlierPayment {...earlierPayment} />}
      {sale && !earlierPayment && <PaymentScreen sale={sale} />}
      <PaymentLoader />
    </>
  );
}

export default function PrePayment() {
  return (
    <FeatureState name="prePayment" reducer={paymentReducer} saga={paymentSaga}>
      <PaymentVisit />
    </FeatureState>
  );
}
