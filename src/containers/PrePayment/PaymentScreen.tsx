import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import { passBackToSdk } from '#/platform/paymentSdk';
import type { PaymentMethodName } from '#/types/payment';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { ErrorItem } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnPrepaymentPage } from './analytics';
import { FailureNotice } from './FailureNotice';
import { MethodRow } from './MethodRow';
import { handleJuspayPayment, makePayment } from './model/actions';
import { getPaymentMethodsList } from './model/rules/paymentMethods';
import { wayBack } from './model/rules/wayBack';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import type { Sale } from './model/types';
import { RetryModal } from './RetryModal';
import { useOffers, WaysOfPayingProvider } from './wayOfPaying';
import { ways } from './ways';

const texts = prePaymentTexts;

/** What is to pay, and the ways to do so. */
export function PaymentScreen({ sale }: { sale: Sale }) {
  const { booking, flow, fee } = sale;
  const dispatch = useDispatch();
  const metaInfo = useContext(MetaInfoContext);
  const { savedCards } = useSelector(selectPrePayment);
  const [openMethod, setOpenMethod] = useState<PaymentMethodName | null>('credit-debit-cards');
  const { offer, readyMethods, press } = useOffers();

  const methods = getPaymentMethodsList(sale, savedCards, metaInfo).filter(({ name }) => ways[name]);
  /** Only the open row pays, and only while it is offered. */
  const method = methods.find(({ name }) => name === openMethod)?.name;
  const isDue = booking.breakdown.balanceDue > 0;

  const toggle = (name: PaymentMethodName) => setOpenMethod(name === openMethod && name !== 'hold' ? null : name);

  const goBack = () => {
    if (passBackToSdk()) return;
    trackClickEventOnPrepaymentPage('Back Button');
    navigation.replace(wayBack(sale, navigation.location().state ?? EMPTY));
  };

  const pay = async () => {
    if (!isDue) {
      dispatch(makePayment());
      return;
    }
    const answer = method && (await press(method));
    if (answer instanceof ErrorItem) dispatch(addError(answer));
    else if (answer) dispatch(handleJuspayPayment({ ...answer, selectedPaymentMethod: method }));
  };

  return (
    <Page
      title={texts.headerTitle.prepayment}
      goBack={goBack}
      backButtonTestID="prepayment-back-btn"
      style={styles.page}
    >
      <KeyboardViewHandler>
        <PageContent contentContainerStyle={styles.sections}>
          <FailureNotice />
          <Section title={texts.prePayment.paymentMethods}>
            <WaysOfPayingProvider value={offer}>
              {methods.map((row) => {
                const Panel = ways[row.name];
                return (
                  <MethodRow
                    key={row.name}
                    method={row}
                    isOpen={row.name === openMethod}
                    onPress={() => toggle(row.name)}
                  >
                    {Panel && <Panel />}
                  </MethodRow>
                );
              })}
            </WaysOfPayingProvider>
          </Section>
        </PageContent>
        <FareBreakUpFooter
          currentBooking={booking}
          choices={{ convenienceFee: fee, showConvenienceFee: isDue && method !== 'hold' }}
          modificationFlow={flow.isModifyFlow}
          isPrepayment
          actionText={method === 'hold' ? 'Hold Booking' : 'Pay'}
          isActionDisabled={isDue && !(method && readyMethods.includes(method))}
          navigateTo={pay}
        />
      </KeyboardViewHandler>
      <RetryModal booking={booking} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  sections: { gap: 8, paddingBottom: 24 },
});
