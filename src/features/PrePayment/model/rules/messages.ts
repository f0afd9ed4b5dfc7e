import { helplines } from '#/features/Home/model/texts';
import { ErrorItem } from '#/utils/errorItem';
import { prePaymentTexts } from '../texts';

const tell = (id: string, description: string, title?: string, status = 400) =>
  new ErrorItem({ id, status, title, description, action: 'DISMISS' });

/** Nothing that the traveller has entered is wrong. */
const tellOfTrouble = (id: string, description: string) => tell(id, description, undefined, 500);

const { paymentFailureLabel } = prePaymentTexts.prePayment;

const contactHelpline = (orderId: string) =>
  `contact our reservation helpline number ${helplines} with Transaction ID - ${orderId} for assistance.`;

export const bookingNotLoaded = tellOfTrouble('booking_failure', 'Something went wrong. Please try again.');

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

export const paymentFailed = tellOfTrouble('payment_failure', paymentFailureLabel);

/** Nothing was sent to the gateway. */
export const paymentNotStarted = tellOfTrouble(
  'payment_not_started',
  'We could not start your payment, and no money was taken. Please check the amount and try again.',
);

/** Whoever comes back from the bank would be somebody else, and what they have paid for would not be booked. */
export const nothingStored = tell(
  'nothing_stored',
  'Your browser keeps nothing for this site, and would forget your booking while you are at your bank. To pay, please allow cookies and site data, or use another browser. No money was taken.',
);

/** On phones, after another app was opened to pay. */
export const paymentUnderWay = tell(
  'payment_under_way',
  'Your payment is still under way. Please finish it first. To pay in another way, leave this page and open it again.',
);

export const bookingChanged = tell(
  'booking_changed',
  'Your booking has changed since you opened this page. Please check it and press Pay again.',
);

/** The trip was opened anew since they were made. */
export const choicesNotKept =
  'What you chose for this trip was not kept: the trip was opened once more before you paid, perhaps in another tab. Please open your booking and choose again.';

/** The gateway has the order, but doesn't say what became of it. */
export const outcomeUnknown = tellOfTrouble(
  'payment_unknown',
  'We could not find out yet whether your payment has arrived. Please try again in a moment: you will not be charged twice.',
);

/** The order is charged; only the booking of it failed. */
export const paidButNotBooked = (orderId: string) =>
  `Your money has arrived and you will not be charged twice. Please ask for your booking once more. If it does not come, ${contactHelpline(orderId)}`;

export const feeHasChanged = (fee: string) =>
  tell('convenience_fee', `The convenience fee is ${fee}. Please check the amount and press Pay again.`);

export const sdkNotReady = tellOfTrouble('sdk_not_ready', 'Payment is not ready yet. Please try again in a moment.');

export const wrongCardDetails = tell('invalid_card_form', 'One or more card details are wrong', 'Invalid Card Details');

export const codeMissing = tell('invalid_cvv', 'CVV cannot be blank!', 'Please Enter CVV');

export const cardRefused = tell(
  'payment_failed',
  'Payment could not be processed using this card. Please try another card.',
  'Payment Failed',
);

export const addressNotVerified = tell(
  'invalid_vpa',
  'Please check your UPI ID and try again.',
  'Failed to verify VPA.',
);

const tellOfEmi = (title: string, description: string) => tell('invalid_emi_bank_selection', description, title);

export const emiIncomplete = tell(
  'invalid_emi_selection',
  'One or more details are not selected',
  'Invalid EMI Details',
);
export const emiAmountTooLow = tellOfEmi('Amount is less', 'Amount is less than mininum spend');
export const emiNeedsItsBank = tellOfEmi('Invalid EMI Bank Name', 'Please select the same bank as the card used.');
export const emiNeedsCreditCard = tellOfEmi('Invalid Card Type', 'EMI available only on Credit Cards.');

export const emiEnded = tell(
  'emi_ended',
  'Instalments can’t be combined with the code that you have applied. Your card will pay the whole amount at once.',
);

export const bookingNotHeld = tellOfTrouble('hold_failure', 'Your booking could not be put on hold. Please try again.');

/** Stays on the page, for whoever comes back from the bank. */
export const failureNotice = (orderId: string) =>
  `Sorry! We’re having trouble processing your payment. Incase your booking is not confirmed but your amount is deducted then it will be auto refunded in 7 working days towards your account. You may ${contactHelpline(orderId)}`;
