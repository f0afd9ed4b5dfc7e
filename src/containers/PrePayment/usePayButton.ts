import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { addError } from '#/containers/App/model/actions';
import type { PaymentMethodName } from '#/types/payment';
import { ErrorItem } from '#/utils/errorItem';
import { handleJuspayPayment, makePayment } from './model/actions';
import type { Sale } from './model/types';
import { useOffers } from './wayOfPaying';

/** What Pay does for the open way of paying, and whether it may. */
export function usePayButton({ booking: { breakdown, currencyCode } }: Sale, method: PaymentMethodName | undefined) {
  const dispatch = useDispatch();
  const { offer, readyMethods, press } = useOffers();
  const [isConsentGiven, setIsConsentGiven] = useState(true);
  const [isDeclared, setIsDeclared] = useState(false);

  const isDue = breakdown.balanceDue > 0;
  const needsDeclaration = currencyCode !== 'INR';
  const isReady = method !== undefined && readyMethods.includes(method) && (isDeclared || !needsDeclaration);

  const pay = async () => {
    if (!isDue) {
      dispatch(makePayment());
      return;
    }
    const answer = method && (await press(method));
    if (answer instanceof ErrorItem) dispatch(addError(answer));
    else if (answer) dispatch(handleJuspayPayment({ ...answer, selectedPaymentMethod: method }));
  };

  return {
    offer,
    pay,
    isDisabled: !isConsentGiven || (isDue && !isReady),
    consent: { isGiven: isConsentGiven, onChange: setIsConsentGiven },
    declaration: needsDeclaration ? { isGiven: isDeclared, onChange: setIsDeclared } : undefined,
  };
}
