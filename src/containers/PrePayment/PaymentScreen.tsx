import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { navigation } from '#/platform/navigation';
import { passBackToSdk } from '#/platform/paymentSdk';
import type { PaymentMethodName } from '#/types/payment';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnPrepaymentPage } from './analytics';
import { MethodRow } from './MethodRow';
import { getPaymentMethodsList } from './model/rules/paymentMethods';
import { wayBack } from './model/rules/wayBack';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import type { Sale } from './model/types';
import { RetryModal } from './RetryModal';
import { FailureNotice } from './sections/FailureNotice';
import { ForeignCurrencyDeclaration } from './sections/ForeignCurrencyDeclaration';
import { Offers } from './sections/Offers';
import { OrderNote } from './sections/OrderNote';
import { TermsConsent } from './sections/TermsConsent';
import { TripSummary } from './sections/TripSummary';
import { usePayButton } from './usePayButton';
import { WaysOfPayingProvider } from './wayOfPaying';
import { ways } from './ways';

const texts = prePaymentTexts;

function goBackFrom(sale: Sale) {
  if (passBackToSdk()) return;
  trackClickEventOnPrepaymentPage('Back Button');
  navigation.replace(wayBack(sale, navigation.location().state ?? EMPTY));
}

/** What is to pay, and the ways to do so. */
export function PaymentScreen({ sale }: { sale: Sale }) {
  const { booking, flow, fee } = sale;
  const metaInfo = useContext(MetaInfoContext);
  const { savedCards } = useSelector(selectPrePayment);
  const [openMethod, setOpenMethod] = useState<PaymentMethodName | null>('credit-debit-cards');

  const methods = getPaymentMethodsList(sale, savedCards, metaInfo).filter(({ name }) => ways[name]);
  /** Only the open row pays, and only while it is offered. */
  const method = methods.find(({ name }) => name === openMethod)?.name;
  const { offer, pay, isDisabled, consent, declaration } = usePayButton(sale, method);
  const choices = {
    convenienceFee: fee,
    showConvenienceFee: booking.breakdown.balanceDue > 0 && method !== undefined && method !== 'hold',
  };

  const toggle = (name: PaymentMethodName) => setOpenMethod(name === openMethod && name !== 'hold' ? null : name);

  return (
    <Page
      title={texts.headerTitle.prepayment}
      goBack={() => goBackFrom(sale)}
      backButtonTestID="prepayment-back-btn"
      style={styles.page}
    >
      <KeyboardViewHandler>
        <PageContent contentContainerStyle={styles.sections}>
          <FailureNotice />
          <TripSummary booking={booking} choices={choices} />
          <Offers />
          <OrderNote currencyCode={booking.currencyCode} />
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
                    {declaration && <ForeignCurrencyDeclaration {...declaration} />}
                  </MethodRow>
                );
              })}
            </WaysOfPayingProvider>
          </Section>
          <TermsConsent {...consent} />
        </PageContent>
        <FareBreakUpFooter
          currentBooking={booking}
          choices={choices}
          modificationFlow={flow.isModifyFlow}
          isPrepayment
          actionText={method === 'hold' ? 'Hold Booking' : 'Pay'}
          isActionDisabled={isDisabled}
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
