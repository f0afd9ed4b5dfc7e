import type { PaymentRestrictions } from '#/types/payment';
import { contactUs } from '#/utils/contactUs';
import { errorFrom, errorRecord, isRefusal, notice } from '#/utils/errorItem';

const { reservationNumbers, hotlineEmail } = contactUs;
const [care] = reservationNumbers;

const tryAgain = 'Something went wrong. Please try again.';

/** Gift cards and credit: the backend says what is wrong in the message. */
function transactionFailure(id: string, failure: unknown, fallback = errorFrom(failure).description) {
  const { message } = isRefusal(failure) ? errorRecord(failure) : {};
  return errorFrom(failure, { id, title: 'Transaction Failure', description: message || fallback });
}

export const giftCardFailure = (failure: unknown) => transactionFailure('gc_txn_failure', failure);
export const creditFailure = (failure: unknown) => transactionFailure('pnr_cs_txn_failure', failure);

export function creditNotFound(failure: unknown) {
  const { status = 500 } = errorRecord(failure);
  const notValid = `Dear customer, This is not a valid credit shell PNR. For further assistance, contact us on ${care.label} and ${care.secondLabel}.`;
  return transactionFailure('pnr_cs_txn_failure', failure, status < 500 ? notValid : tryAgain);
}

export const noCredit = notice(
  'pnr_cs_txn_failure',
  'There is no balance associated with this PNR. Please try another one.',
  { title: 'Transaction Failure' },
);
export const invalidPnr = notice('invalid_pnr', 'Please enter a valid PNR', { status: 500 });

const invalidAmount = (description: string) => notice('invalid_amount', description, { status: 500 });
export const invalidCreditAmount = invalidAmount('Please enter a valid amount to redeem from the available credit');
export const moreThanCredit = (credit: number) =>
  invalidAmount(
    `You cannot redeem balance greater than the available credit. Please enter a value less than or equal to ${credit}`,
  );
export const moreCreditThanDue = (due: number) =>
  invalidAmount(
    `You cannot redeem balance greater than the payable amount. Please enter a value less than or equal to ${due}`,
  );

export const giftCardTwice = notice('balance_enquiry_gc_failure', 'Please enter a unique gift card number', {
  status: 500,
});

export const clubAddress = hotlineEmail.label;
export const suspended = 'Your TarlaClub account is temporarily suspended, for further information please write to ';
export const birthDateNeeded = 'Please update your date of birth to redeem your TC points.';
export const memberSuspended = invalidAmount(suspended + clubAddress);
export const memberNeedsBirthDate = invalidAmount(birthDateNeeded);
export const nothingDue = invalidAmount('No payment amount due');
export const pointsRedeemed = invalidAmount('Loyalty points are already redeemed');
export const tooFewPoints = invalidAmount('You need to redeem a minimum of 2 points');
export const morePointsThanDue = (points: number) =>
  invalidAmount(
    `You cannot redeem points greater than the payable amount. Please enter a value less than or equal to ${points}`,
  );
export const pointsNotVerified = notice(
  'loyalty_points_not_validated',
  'Please click redeem and validate the loyalty points using otp',
  { status: 500 },
);
export const otpNotSent = notice('loyalty_send_otp_failure', 'Please enter a valid mobile number');
export const pointsFailure = (failure: unknown) => errorFrom(failure, { id: 'loyalty_redemption_failure' });

export const alreadyPaid = notice('payment_failure', 'Payment is already done. Please press Pay to continue', {
  status: 500,
});
export const voucherNotRemoved = (failure: unknown) =>
  errorFrom(failure, { id: 'voucher_removal_failure', title: 'Your voucher could not be removed' });

export const promoRedeemed = notice('irremovable_promocode', 'Promocode benefits has already been redeemed.', {
  status: 500,
});
export const promoBeforeBenefits = notice(
  'promocode_unapplicable',
  'Remove voucher/loyalty points to apply promocode.',
  { status: 500 },
);
export const promoForBank = (bank: string) =>
  notice(
    'Promocode success',
    `Promo Code applied successfully. Please use a valid ${bank} card to avail the discount.`,
    { status: 200, duration: 7000 },
  );
export const promoFailure = (promocode: string, failure: unknown) =>
  errorFrom(failure, {
    id: 'Promocode failure',
    ...(errorRecord(failure).status === 400 && { description: `${promocode} ${errorRecord(failure).statusText}` }),
  });
export const promoNotRemoved = (failure: unknown) =>
  errorFrom(failure, { id: 'promocode_removal_failure', title: 'Your promo code could not be removed' });

export function cardOfAnotherKind(benefit: string, rule: PaymentRestrictions) {
  const { paymentCardIssuer, paymentMethod, paymentCardType } = rule;
  const kind = [paymentCardIssuer, paymentMethod, paymentCardType?.toLowerCase(), 'card'].filter(Boolean).join(' ');
  const way = `Please pay with a card of this kind: ${kind}. Or remove the ${benefit === 'Promo' ? 'promo code' : 'voucher'}.`;
  return notice('invalid_card_kind', way, { title: `${benefit} not available for this card` });
}
export const cardOfAnotherSeries = (benefit: string) =>
  notice(
    'invalid_card_isin',
    `${benefit} not ${benefit === 'Promo' ? 'available' : 'applicable'} for cards of this series.`,
    { title: 'Invalid Card BIN Series' },
  );
