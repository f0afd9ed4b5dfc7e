import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { thisPage } from '#/platform/navigation';
import type { PaymentMethodName } from '#/types/payment';
import { isGovtBooking } from '#/utils/booking/productClasses';
import { ErrorItem } from '#/utils/errorItem';
import { createGovtHoldBooking, createLtcHoldBooking, handleJuspayPayment, makePayment } from './model/actions';
import { benefitRefusal } from './model/benefits/rules/benefitRefusal';
import { paymentUnderWay } from './model/rules/messages';
import { selectPrePayment } from './model/selectors';
import type { Sale } from './model/types';
import { useOffers } from './wayOfPaying';

/** What Pay does for the open way of paying, and whether it may. */
export function usePayButton({ booking }: Sale, method: PaymentMethodName | undefined) {
  const { breakdown, currencyCode } = booking;
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const { offer, readyMethods, press } = useOffers();
  const [isConsentGiven, setIsConsentGiven] = useState(true);
  const [isDeclared, setIsDeclared] = useState(false);

  const isDue = breakdown.balanceDue > 0;
  const needsDeclaration = currencyCode !== 'INR';
  const isHeld = method === 'hold';
  const isChosen = isHeld || (method !== undefined && readyMethods.includes(method));
  const isReady = isChosen && (isDeclared || !needsDeclaration);

  const readState = () => selectPrePayment(store.getState());
  const isBusy = () => {
    const { loading, pendingBenefits } = readState();
    return loading.redirecting || loading.paying || pendingBenefits > 0;
  };

  const payBy = async (name: PaymentMethodName) => {
    const page = thisPage();
    const answer = await press(name);
    if (!page.shows()) return;
    if (answer instanceof ErrorItem) dispatch(addError(answer));
    if (!answer || answer instanceof ErrorItem || isBusy()) return;
    const refusal = benefitRefusal(readState(), booking, name, answer);
    dispatch(refusal ? addError(refusal) : handleJuspayPayment({ ...answer, selectedPaymentMethod: name }));
  };

  const pay = () => {
    if (readState().loading.paying) dispatch(addError(paymentUnderWay));
    if (isBusy()) return;
    if (!isDue) dispatch(makePayment());
    else if (isHeld) dispatch(isGovtBooking(booking) ? createGovtHoldBooking() : createLtcHoldBooking());
    else if (method) void payBy(method);
  };

  return {
    offer,
    pay,
    isDisabled: !isConsentGiven || (isDue && !isReady),
    consent: { isGiven: isConsentGiven, onChange: setIsConsentGiven },
    declaration: needsDeclaration ? { isGiven: isDeclared, onChange: setIsDeclared } : undefined,
  };
}
