import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { passBackToSdk } from '#/platform/paymentSdk';
import type { PaymentMethodName } from '#/types/payment';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { isFareLockBooking } from '#/utils/booking/classification';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnPrepaymentPage } from './analytics';
import { ClubCard } from './benefits/ClubCard';
import { PromoCode } from './benefits/PromoCode';
import { Vouchers } from './benefits/Vouchers';
import { removePromocode } from './model/benefits/actions';
import { getPaymentMethodsList } from './model/rules/paymentMethods';
import { leavesWithPage } from './model/rules/promoCodes';
import { allows } from './model/rules/restrictions';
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

const WITHOUT_FEE: readonly PaymentMethodName[] = ['hold', 'gift-card', 'credit-shell'];

/** The steps before the payment show the price without a code that belongs to it. */
function useWayBack(sale: Sale) {
  const dispatch = useDispatch();
  const metaInfo = useContext(MetaInfoContext);
  return () => {
    if (passBackToSdk()) return;
    trackClickEventOnPrepaymentPage('Back Button');
    const nextPage = wayBack(sale, navigation.location().state ?? EMPTY);
    if (leavesWithPage(sale.booking, metaInfo)) dispatch(removePromocode(nextPage));
    else navigation.replace(nextPage);
  };
}

/** What is to pay, and the ways to do so. */
export function PaymentScreen({ sale }: { sale: Sale }) {
  const { booking, flow, fee } = sale;
  const metaInfo = useContext(MetaInfoContext);
  const { disablePrepaymentGiftCard } = useContext(FeatureConfigContext);
  const state = useSelector(selectPrePayment);
  const { savedCards, selectedPaymentMethod, currencyConversionData } = state;
  const [isChoosingVoucher, setIsChoosingVoucher] = useState(false);
  const goBack = useWayBack(sale);
  useSavedCardsOfMember();

  const methods = getPaymentMethodsList(sale, savedCards, metaInfo).filter(
    ({ name }) => ways[name] && allows(booking, state, name) && !(disablePrepaymentGiftCard && name === 'gift-card'),
  );
  /** Only the open row pays, and only while it is offered. */
  const method = methods.find(({ name }) => name === selectedPaymentMethod)?.name;
  const { offer, pay, isDisabled, consent, declaration } = usePayButton(sale, method);
  const choices = {
    convenienceFee: fee,
    showConvenienceFee: booking.breakdown.balanceDue > 0 && method !== undefined && !WITHOUT_FEE.includes(method),
  };

  return (
    <>
      <Page
        title={prePaymentTexts.headerTitle.prepayment}
        goBack={goBack}
        backButtonTestID="prepayment-back-btn"
        style={[styles.page, isChoosingVoucher && styles.hidden]}
      >
        <KeyboardViewHandler>
          <PageContent contentContainerStyle={styles.sections}>
            <FailureNotice />
            <TripSummary sale={sale} choices={choices} />
            <Offers booking={booking} />
            <OrderNote currencyCode={booking.currencyCode} />
            {!isFareLockBooking(booking) && <PromoCode sale={sale} />}
            <WaysOfPayingProvider value={offer}>
              <PaymentMethods methods={methods} declaration={declaration} />
            </WaysOfPayingProvider>
            <ClubCard sale={sale} onOpenVouchers={() => setIsChoosingVoucher(true)} />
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
      {isChoosingVoucher && <Vouchers booking={booking} onClose={() => setIsChoosingVoucher(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  hidden: { display: 'none' },
  sections: { gap: 8, paddingBottom: 24 },
});
