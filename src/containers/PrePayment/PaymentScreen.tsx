import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { passBackToSdk } from '#/platform/paymentSdk';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnPrepaymentPage } from './analytics';
import { getPaymentMethodsList } from './model/rules/paymentMethods';
import { wayBack } from './model/rules/wayBack';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import type { Sale } from './model/types';
import { PaymentMethods } from './PaymentMethods';
import { RetryModal } from './RetryModal';
import { FailureNotice } from './sections/FailureNotice';
import { Offers } from './sections/Offers';
import { OrderNote } from './sections/OrderNote';
import { TermsConsent } from './sections/TermsConsent';
import { TripSummary } from './sections/TripSummary';
import { usePayButton } from './usePayButton';
import { useSavedCardsOfMember } from './useSavedCardsOfMember';
import { WaysOfPayingProvider } from './wayOfPaying';
import { ways } from './ways';

function goBackFrom(sale: Sale) {
  if (passBackToSdk()) return;
  trackClickEventOnPrepaymentPage('Back Button');
  navigation.replace(wayBack(sale, navigation.location().state ?? EMPTY));
}

/** What is to pay, and the ways to do so. */
export function PaymentScreen({ sale }: { sale: Sale }) {
  const { booking, flow, fee } = sale;
  const metaInfo = useContext(MetaInfoContext);
  const { savedCards, selectedPaymentMethod, currencyConversionData } = useSelector(selectPrePayment);
  useSavedCardsOfMember();

  const methods = getPaymentMethodsList(sale, savedCards, metaInfo).filter(({ name }) => ways[name]);
  /** Only the open row pays, and only while it is offered. */
  const method = methods.find(({ name }) => name === selectedPaymentMethod)?.name;
  const { offer, pay, isDisabled, consent, declaration } = usePayButton(sale, method);
  const choices = {
    convenienceFee: fee,
    showConvenienceFee: booking.breakdown.balanceDue > 0 && method !== undefined && method !== 'hold',
  };

  return (
    <Page
      title={prePaymentTexts.headerTitle.prepayment}
      goBack={() => goBackFrom(sale)}
      backButtonTestID="prepayment-back-btn"
      style={styles.page}
    >
      <KeyboardViewHandler>
        <PageContent contentContainerStyle={styles.sections}>
          <FailureNotice />
          <TripSummary booking={booking} choices={choices} />
          <Offers booking={booking} />
          <OrderNote currencyCode={booking.currencyCode} />
          <WaysOfPayingProvider value={offer}>
            <PaymentMethods methods={methods} declaration={declaration} />
          </WaysOfPayingProvider>
          <TermsConsent {...consent} />
        </PageContent>
        <FareBreakUpFooter
          currentBooking={booking}
          choices={choices}
          modificationFlow={flow.isModifyFlow}
          isPrepayment
          convertedInrAmount={currencyConversionData.convertedInrAmount}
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
