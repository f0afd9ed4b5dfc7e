import { homeMessages } from '#/features/Home/model/texts';
import type { PaymentRestrictions } from '#/types/payment';
import { ErrorItem, errorFrom, errorRecord, isRefusal } from '#/utils/errorItem';

const tell = (id: string, description: string, title?: string, status: number | string = 500) =>
  new ErrorItem({ id, status, title, description, action: 'DISMISS', duration: 5000 });

const { reservationNumbers, hotlineEmail } = homeMessages.contactUs;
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

export const noCredit = tell(
  'pnr_cs_txn_failure',
  'There is no balance associated with this PNR. Please try another one.',
  'Transaction Failure',
  400,
);
export const invalidPnr = tell('invalid_pnr', 'Please enter a valid PNR');
export const noSymbols = tell('dont_accept_symbol', 'Special characters not allowed');

const invalidAmount = (description: string) => tell('invalid_amount', description);
export const invalidCreditAmount = invalidAmount('Please enter a valid amount to redeem from the available credit');
export const moreThanCredit = (credit: number) =>
  invalidAmount(
    `You cannot redeem balance greater than the available credit. Please enter a value less than or equal to ${credit}`,
  );
export const moreCreditThanDue = (due: number) =>
  invalidAmount(
    `You cannot redeem balance greater than the payable amount. Please enter a value less than or equal to ${due}`,
  );

export const giftCardTwice = tell('balance_enquiry_gc_failure', 'Please enter a unique gift card number');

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
export const pointsNotVerified = tell(
  'loyalty_points_not_validated',
  'Please click redeem and validate the loyalty points using otp',
);
export const otpNotSent = tell('loyalty_send_otp_failure', 'Please enter a valid mobile number', undefined, 400);
export const pointsFailure = (failure: unknown) => errorFrom(failure, { id: 'loyalty_redemption_failure' });

export const alreadyPaid = tell('payment_failure', 'Payment is already done. Please press Pay to continue');
export const voucherNotRemoved = (failure: unknown) =>
  errorFrom(failure, { id: 'voucher_removal_failure', title: 'Your voucher could not be removed' });

export const promoRedeemed = tell('irremovable_promocode', 'Promocode benefits has already been redeemed.');
export const promoBeforeBenefits = tell('promocode_unapplicable', 'Remove voucher/loyalty points to apply promocode.');
export const promoForBank = (bank: string) =>
  new ErrorItem({
    id: 'Promocode success',
    status: 200,
    description: `Promo Code applied successfully. Please use a valid ${bank} card to avail the discount.`,
    action: 'DISMISS',
    duration: 7000,
  });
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
  return tell('invalid_card_kind', way, `${benefit} not available for this card`, 400);
}
export const cardOfAnotherSeries = (benefit: string) =>
  tell(
    'invalid_card_isin',
    `${benefit} not ${benefit === 'Promo' ? 'available' : 'applicable'} for cards of this series.`,
    'Invalid Card BIN Series',
    400,
  );
