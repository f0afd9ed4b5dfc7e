import { Platform } from 'react-native';
import { helplines } from '#/utils/contactUs';
import { notice } from '#/utils/errorItem';
import { prePaymentTexts } from '../texts';

const { paymentFailureLabel } = prePaymentTexts.prePayment;

const contactHelpline = (orderId: string) =>
  `contact our reservation helpline number ${helplines} with Transaction ID - ${orderId} for assistance.`;

export const bookingNotLoaded = notice('booking_failure', 'Something went wrong. Please try again.', { status: 500 });

/** The traveller has been at the bank since. */
export const paidBookingNotLoaded = (orderId: string) =>
  `We could not load your booking. Your money is safe, and you will not be charged twice. Please try again. If the booking does not come, ${contactHelpline(orderId)}`;

/** Another trip was opened while a new booking was being paid for. */
export const bookingNotMade = (orderId: string) =>
  `Your payment has arrived, but your booking was not made, because another one was opened meanwhile. The amount will be auto refunded in 7 working days towards your account. You may ${contactHelpline(orderId)}`;

/** The same for what gift cards, points or vouchers have paid for, after an answer that got lost. */
export const perhapsBooked = `We could not find out whether your booking was made, because another one was opened meanwhile. Before you book again, please look for your ticket in your e-mail, or call us on ${helplines}.`;

/** Another trip was opened while this one was being paid for. */
export const paymentWaits = (recordLocator: string) =>
  `The payment for your booking ${recordLocator} has arrived. It waits until you open that booking again: then what you have paid for is added to it.`;

export const paymentFailed = notice('payment_failure', paymentFailureLabel, { status: 500 });

/** Nothing was sent to the gateway. */
export const paymentNotStarted = notice(
  'payment_not_started',
  'We could not start your payment, and no money was taken. Please try again.',
  { status: 500 },
);

/** Back from the bank the traveller would be somebody else, and what they have paid for would not be booked. */
export const nothingStored = notice(
  'nothing_stored',
  Platform.OS === 'web'
    ? 'Your browser keeps nothing for this site, or has no room left, and would forget your booking while you are at your bank. To pay, please allow cookies and site data, make room, or use another browser. No money was taken.'
    : 'Your phone has no room left, and would forget your booking while you are at your bank. To pay, please delete something that you do not need. No money was taken.',
);

/** On phones, after another app was opened to pay. */
export const paymentUnderWay = notice(
  'payment_under_way',
  'Your payment is still under way. Please finish it first. To pay in another way, leave this page and open it again.',
);

export const bookingChanged = notice(
  'booking_changed',
  'Your booking has changed since you opened this page. Please check it and press Pay again.',
);

/** The trip was opened anew since they were made. */
export const choicesNotKept =
  'What you chose for this trip was not kept: the trip was changed or opened once more before you paid. Please open your booking and choose again.';

/** The gateway has the order, but doesn't say what became of it. */
export const outcomeUnknown = notice(
  'payment_unknown',
  'We could not find out yet whether your payment has arrived. Please try again in a moment: you will not be charged twice.',
  { status: 500 },
);

/** The order is charged; only the booking of it failed. */
export const paidButNotBooked = (orderId: string) =>
  `Your money has arrived and you will not be charged twice. Please ask for your booking once more. If it does not come, ${contactHelpline(orderId)}`;

export const feeHasChanged = (fee: string) =>
  notice('convenience_fee', `The convenience fee is ${fee}. Please check the amount and press Pay again.`);

export const sdkNotReady = notice('sdk_not_ready', 'Payment is not ready yet. Please try again in a moment.', {
  status: 500,
});

export const wrongCardDetails = notice('invalid_card_form', 'One or more card details are wrong', {
  title: 'Invalid Card Details',
});

export const codeMissing = notice('invalid_cvv', 'CVV cannot be blank!', { title: 'Please Enter CVV' });

export const cardRefused = notice(
  'payment_failed',
  'Payment could not be processed using this card. Please try another card.',
  { title: 'Payment Failed' },
);

export const addressNotVerified = notice('invalid_vpa', 'Please check your UPI ID and try again.', {
  title: 'Failed to verify VPA.',
});

export const emiIncomplete = notice('invalid_emi_selection', 'One or more details are not selected', {
  title: 'Invalid EMI Details',
});
export const emiAmountTooLow = notice('invalid_emi_bank_selection', 'Amount is less than mininum spend', {
  title: 'Amount is less',
});
export const emiNeedsItsBank = notice('invalid_emi_bank_selection', 'Please select the same bank as the card used.', {
  title: 'Invalid EMI Bank Name',
});
export const emiNeedsCreditCard = notice('invalid_emi_bank_selection', 'EMI available only on Credit Cards.', {
  title: 'Invalid Card Type',
});

export const emiEnded = notice(
  'emi_ended',
  'Instalments can’t be combined with the code that you have applied. Your card will pay the whole amount at once.',
);

export const bookingNotHeld = notice('hold_failure', 'Your booking could not be put on hold. Please try again.', {
  status: 500,
});

/** Stays on the page, for whoever comes back from the bank. */
export const failureNotice = (orderId: string) =>
  `Sorry! We’re having trouble processing your payment. Incase your booking is not confirmed but your amount is deducted then it will be auto refunded in 7 working days towards your account. You may ${contactHelpline(orderId)}`;
