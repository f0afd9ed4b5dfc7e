import { useSelector } from 'react-redux';
import { Loader } from '#/shared/Loader';
import { useLasting } from '#/utils/useLasting';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import type { LoadingFlag } from './model/types';

const texts = prePaymentTexts.prePayment;

/** The first that goes on names the loader. */
const titles: readonly (readonly [LoadingFlag, string])[] = [
  ['currentBooking', texts.loadingBooking],
  ['payment', texts.loadingPayment],
  ['applyPromocode', texts.applyingPromo],
  ['removePromocode', texts.removingPromo],
  ['savedCards', texts.loadingSavedCards],
  ['creatingOrder', texts.loadingJuspay],
  ['redirecting', texts.redirecting],
  ['deleteVoucherPayment', texts.removingVoucher],
];

/** Covers the page while something is under way. */
export function PaymentLoader() {
  const { loading, pendingBenefits } = useSelector(selectPrePayment);
  const title = titles.find(([flag]) => loading[flag])?.[1];
  return <Loader visible={useLasting(title !== undefined || pendingBenefits > 0)} title={title} />;
}
