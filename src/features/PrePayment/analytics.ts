import { readPaymentStatus } from '#/api/payments';
import type { Booking } from '#/types/booking';
import type { DigitalDataParams } from '#/utils/analytics/digitalData';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackEvent } from '#/utils/analytics/trackEvent';
import { storage } from '#/utils/storage';
import { PAYMENT_ATTEMPT } from '#/utils/storageKeys';
import type { Sale } from './model/types';

const OUTCOME_PAGE = 'Payment Confirmation Page';

export const trackClickEventOnPrepaymentPage = (clickLabel: string, clickValue = '') =>
  trackEvent('msiteClick', { clickCategory: 'Prepayment Page', clickAction: 'Click', clickLabel, clickValue });

function routeFlow({ booking, flow }: Sale) {
  if (flow.checkin.isCheckinFlow) return 'Web Check-in';
  return booking.recordLocator ? 'MMB' : 'Booking';
}

export const trackPageLoad = (sale: Sale) =>
  trackAdobeEvent.updateDigitalDataWithParams({
    currentBooking: sale.booking,
    trpBkngRouteFlow: routeFlow(sale),
    pgPgInfoPageName: 'Payment Page',
    adobeEvent: 'Virtual_Global_Page_Load',
  });

async function noteAttempt(sale: Sale, hasFailedBefore: boolean) {
  trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: hasFailedBefore ? 'Payment_Failure_Retry' : 'Payment_Confirmation_Done',
    pgPgInfoPageName: OUTCOME_PAGE,
  });
  const { getDigitalDataFromBooking } = await import('#/utils/analytics/bookingData');
  const attempt: DigitalDataParams = {
    ...getDigitalDataFromBooking(sale.booking),
    trpBkngRouteFlow: routeFlow(sale),
    trpBkngTripAmount: sale.booking.breakdown.balanceDue,
    trpBkngCovFee: sale.fee,
  };
  await storage.save({ key: PAYMENT_ATTEMPT, data: attempt });
}

async function reportOutcome(orderId: string | undefined, booking?: Pick<Booking, 'recordLocator'>) {
  const attempt = await storage.load<DigitalDataParams>(PAYMENT_ATTEMPT);
  const payment = orderId ? await readPaymentStatus(orderId) : undefined;
  trackAdobeEvent.updateDigitalData({
    ...attempt,
    trpBkngPaymentMethod: payment?.paymentMethod,
    ...(booking?.recordLocator
      ? { trpBkngPnr: booking.recordLocator }
      : { trpBkngFailureReason: payment?.status ?? 'Payment Failed' }),
    pgPgInfoPageName: OUTCOME_PAGE,
  });
  await storage.remove(PAYMENT_ATTEMPT);
  trackAdobeEvent.trackEvent(booking ? 'Virtual_Global_Page_Load2' : 'Payment_Failure');
}

const ignore = () => undefined;

/** Notes a press of Pay, to be reported with what comes of it. */
export const trackAttempt = (...press: Parameters<typeof noteAttempt>) => void noteAttempt(...press).catch(ignore);

/** Reports how the last attempt ended: with a booking, or with the gateway's reason against it. */
export const trackOutcome = (...end: Parameters<typeof reportOutcome>) => void reportOutcome(...end).catch(ignore);

/** A press on one of the benefits. */
export const trackBenefitPress = (adobeEvent: string) =>
  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent, pgPgInfoPageName: OUTCOME_PAGE });
