import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { WidePage } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Page } from '#/shared/Page';
import { FareBreakUpFooter } from '#/shared/PriceFooter';
import type { PaymentMethodName } from '#/types/payment';
import { MetaInfoContext } from '#/utils/appContexts';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ClubCard } from './benefits/ClubCard';
import { PromoCode } from './benefits/PromoCode';
import { Vouchers } from './benefits/Vouchers';
import { inRupees, isPaidInRupees } from './model/rules/inRupees';
import { flowOfPayment } from './model/rules/paymentFlow';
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
import { usePaymentMethods } from './usePaymentMethods';
import { useWayBack } from './useWayBack';
import { WaysOfPayingProvider } from './wayOfPaying';

const WITHOUT_FEE: readonly PaymentMethodName[] = ['hold', 'gift-card', 'credit-shell'];

/** What is to pay, and the ways to do so. */
export function PaymentScreen({ sale }: { sale: Sale }) {
  const { booking, flow, fee } = sale;
  const { isDesktop } = useContext(ScreenDimsContext);
  const { currencyConversionData } = useSelector(selectPrePayment);
  const { methods, notice, method } = usePaymentMethods(sale);
  const [isChoosingVoucher, setIsChoosingVoucher] = useState(false);
  const goBack = useWayBack(sale);
  const { offer, pay, isDisabled, consent, declaration } = usePayButton(sale, method);
  const isDue = booking.breakdown.balanceDue > 0;
  const showConvenienceFee = isDue && method !== undefined && !WITHOUT_FEE.includes(method);
  const choices = { convenienceFee: fee, showConvenienceFee };
  const isInRupees = isPaidInRupees(booking, useContext(MetaInfoContext).unsupportedCurrency);
  const rupees = isInRupees ? inRupees(booking, showConvenienceFee ? fee : 0, currencyConversionData) : undefined;

  const footer = (
    <FareBreakUpFooter
      currentBooking={booking}
      choices={choices}
      flow={flowOfPayment(flow)}
      isPrepayment
      convertedInrAmount={rupees}
      actionText={method === 'hold' ? 'Hold Booking' : 'Pay'}
      isActionDisabled={isDisabled || (isChoosingVoucher && isDue)}
      navigateTo={pay}
    />
  );

  return (
    <>
      <WidePage value>
        <Page
          title={prePaymentTexts.headerTitle.prepayment}
          goBack={goBack}
          backButtonTestID="prepayment-back-btn"
          style={[styles.page, isChoosingVoucher && styles.hidden]}
        >
          <PageContent contentContainerStyle={[styles.content, isDesktop && styles.columns]}>
            <View style={[styles.sections, isDesktop && styles.sideColumn]}>
              <FailureNotice />
              <TripSummary sale={sale} choices={choices} />
              <Offers booking={booking} />
              <OrderNote isInRupees={isInRupees} rupees={rupees} />
              {!isFareLockBooking(booking) && <PromoCode sale={sale} />}
            </View>
            <View style={[styles.sections, isDesktop && styles.mainColumn]}>
              <WaysOfPayingProvider value={offer}>
                {(isDue || methods.length > 0) && (
                  <PaymentMethods
                    methods={methods}
                    notice={notice}
                    declaration={declaration}
                    pay={isDisabled ? undefined : pay}
                  />
                )}
              </WaysOfPayingProvider>
              <ClubCard sale={sale} onOpenVouchers={() => setIsChoosingVoucher(true)} />
              <TermsConsent {...consent} />
            </View>
          </PageContent>
          {!isChoosingVoucher && footer}
        </Page>
      </WidePage>
      {isChoosingVoucher && (
        <Vouchers booking={booking} onClose={() => setIsChoosingVoucher(false)}>
          {footer}
        </Vouchers>
      )}
      <RetryModal booking={booking} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  hidden: { display: 'none' },
  content: { gap: 8, paddingBottom: 24 },
  /** In a wide window the ways of paying come first, beside what is to pay. Styles alone tell the layouts apart. */
  columns: { flexDirection: 'row-reverse', gap: 24, paddingTop: 16 },
  sections: { gap: 8 },
  mainColumn: { flex: 2 },
  sideColumn: { flex: 1 },
});
