import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FeatureState } from '#/AppComponents/FeatureState';
import { reloadWhenShownAgain } from '#/platform/leftPage';
import { EarlierPayment } from './EarlierPayment';
import { loadFingerprint } from './gateway/fingerprint';
import { prepaymentActions, resetState } from './model/actions';
import { isRefunded } from './model/benefits/rules/benefits';
import { paymentReducer } from './model/reducer';
import { selectSale } from './model/selectors';
import { PaymentLoader } from './PaymentLoader';
import { PaymentScreen } from './PaymentScreen';
import { RefundNotice } from './RefundNotice';
import { paymentSaga } from './saga';

function PaymentPage() {
  const sale = useSelector(selectSale);
  if (!sale) return <EarlierPayment />;
  return isRefunded(sale.booking) ? <RefundNotice {...sale} /> : <PaymentScreen sale={sale} />;
}

/** Every visit begins with nothing but what the device and the backend know. */
function PaymentVisit() {
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(prepaymentActions());
    return () => void dispatch(resetState());
  }, []);

  useEffect(reloadWhenShownAgain, []);
  useEffect(loadFingerprint, []);

  return (
    <>
      <PaymentPage />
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
