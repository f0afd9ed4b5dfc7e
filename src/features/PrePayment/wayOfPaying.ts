import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { PaymentMethodName } from '#/types/payment';
import type { ErrorItem } from '#/utils/errorItem';
import { useOnOpening } from '#/utils/useOnOpening';
import type { Payment } from './model/types';

type Answer = Omit<Payment, 'selectedPaymentMethod'> | ErrorItem;

/**
 * Runs when Pay is pressed: gives what is to start, or what to tell the traveller instead. Without either, it has shown
 * them where an entry is wrong.
 */
export type Press = () => Answer | undefined | Promise<Answer | undefined>;

type Offer = (method: PaymentMethodName, press: Press | undefined) => void;

const WaysOfPaying = createContext<Offer>(() => undefined);
export const WaysOfPayingProvider = WaysOfPaying.Provider;

/** Ties Pay to a way of paying for as long as its row is open. Without a press, something has still to be chosen. */
export function useWayOfPaying(method: PaymentMethodName, press: Press | undefined) {
  const offer = useContext(WaysOfPaying);
  useEffect(() => offer(method, press));
  useOnOpening(() => () => offer(method, undefined));
}

/** For the page: collects what the ways of paying offer. */
export function useOffers() {
  const presses = useRef<Partial<Record<PaymentMethodName, Press>>>({});
  const [readyMethods, setReadyMethods] = useState<readonly PaymentMethodName[]>([]);

  const offer: Offer = (method, press) => {
    presses.current[method] = press;
    setReadyMethods((methods) => {
      if (methods.includes(method) === (press !== undefined)) return methods;
      return press ? [...methods, method] : methods.filter((other) => other !== method);
    });
  };
  return { offer, readyMethods, press: (method: PaymentMethodName) => presses.current[method]?.() };
}
