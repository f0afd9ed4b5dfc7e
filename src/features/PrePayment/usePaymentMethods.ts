import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { allows, clashOf } from './model/benefits/rules/restrictions';
import { getPaymentMethodsList } from './model/rules/paymentMethods';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import type { Sale } from './model/types';
import { ways } from './ways';

const { noMethods } = prePaymentTexts.prePayment;

/** The rows of the page. Only the open one pays, and only while it is offered. */
export function usePaymentMethods(sale: Sale) {
  const metaInfo = useContext(MetaInfoContext);
  const { disablePrepaymentGiftCard, disableJuspay } = useContext(FeatureConfigContext);
  const state = useSelector(selectPrePayment);
  const methods = getPaymentMethodsList(sale, state.savedCards, metaInfo).filter(
    ({ name }) =>
      !disableJuspay &&
      ways[name] &&
      allows(sale.booking, state, name) &&
      !(disablePrepaymentGiftCard && name === 'gift-card'),
  );
  const notice = methods.length === 0 ? (clashOf(sale.booking, state) ?? noMethods) : undefined;
  return { methods, notice, method: methods.find(({ name }) => name === state.selectedPaymentMethod)?.name };
}
