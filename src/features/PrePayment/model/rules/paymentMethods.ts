/*
 * Finds the ways of paying for a sale by ruling out. `obstacles` gives one list of names for each
 * reason, and `getPaymentMethodsList` drops whatever stands in one of them from the configured
 * options. Officials' fares must also pass a list of what is allowed, and what is left is sorted
 * by the configured keys.
 */
import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import type { PaymentMethod, PaymentMethodName } from '#/types/payment';
import { isPNRGenerated } from '#/utils/booking/classification';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { hoursToDeparture } from '#/utils/booking/flight';
import { isGovtBooking, isLTCBooking } from '#/utils/booking/productClasses';
import { PAYMENT_METHOD_LIST, SORT_KEY_ARRAY } from '../paymentMethodList';
import type { Sale } from '../types';
import { isOnTrip } from './paymentFlow';

const HOURS_TO_HOLD = 72;
/**
 * Both ends still count: a balance of 900 or 40,000 can be paid later, 899.99 can't.
 */
const PAY_LATER = { from: 900, to: 40_000 };

/**
 * Goes by the booking's own currency, so these stay out even where the order itself is made in
 * rupees.
 */
const RUPEES_ONLY: readonly PaymentMethodName[] = ['net-banking', 'wallet', 'upi', 'hold', 'emi', 'paylater'];
const NOT_FOR_HELD_FARES: readonly PaymentMethodName[] = [
  'credit-shell',
  'gift-card',
  'loyalty-points',
  'emi',
  'paylater',
  'voucher',
];
/**
 * Works together with the obstacles: an official's booking in dollars is left with
 * `credit-debit-cards` alone.
 */
const FOR_OFFICIALS: readonly PaymentMethodName[] = ['net-banking', 'hold', 'credit-debit-cards'];

/** Fares for officials and their leave. */
const isForOfficials = (booking: Booking) => isLTCBooking(booking) || isGovtBooking(booking);

/** Only officials may pay later, and not for a trip that is near or paid. */
function canBeHeld({ booking, flow }: Sale, now: Date) {
  const [journey] = booking.journeys;
  const isPaid = isPNRGenerated(booking) && booking.info.paidStatus > 0;
  // Only the first journey counts. Without one, 0 hours are left, which is below 72 and rules out
  // holding.
  const hoursLeft = journey ? hoursToDeparture(booking, journey, now) : 0;
  return isForOfficials(booking) && hoursLeft >= HOURS_TO_HOLD && !isPaid && !isOnTrip(flow);
}

/** What rules out a way of paying, each for reasons of its own. */
function obstacles(sale: Sale, savedCards: readonly unknown[], now: Date): readonly (readonly PaymentMethodName[])[] {
  const { booking } = sale;
  const { balanceDue } = booking.breakdown;
  return [
    savedCards.length ? [] : ['saved-cards'],
    canBeHeld(sale, now) ? [] : ['hold'],
    booking.currencyCode === 'INR' ? [] : RUPEES_ONLY,
    balanceDue < PAY_LATER.from || balanceDue > PAY_LATER.to ? ['paylater'] : [],
    isFareLockBooking(booking) ? NOT_FOR_HELD_FARES : [],
  ];
}

/** The ways in which a sale can be paid, in the order of the settings. */
export function getPaymentMethodsList(
  sale: Sale,
  savedCards: readonly unknown[],
  { paymentOptions = PAYMENT_METHOD_LIST, paymentSortKeyArray = SORT_KEY_ARRAY }: MetaInfo,
  now = new Date(),
): readonly PaymentMethod[] {
  const ruledOut = obstacles(sale, savedCards, now).flat();
  const isOffered = ({ name }: PaymentMethod) =>
    !ruledOut.includes(name) && (!isForOfficials(sale.booking) || FOR_OFFICIALS.includes(name));
  // A name without a sort key gets -1 and comes before the others.
  const place = ({ name }: PaymentMethod) => paymentSortKeyArray.indexOf(name);
  // `filter` makes a new array, so sorting leaves the configured options as they were.
  return paymentOptions.filter(isOffered).sort((one, other) => place(one) - place(other));
}
