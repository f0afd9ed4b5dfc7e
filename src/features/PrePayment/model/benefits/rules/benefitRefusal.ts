import type { Booking } from '#/types/booking';
import type { CardSummary, PaymentMethodName } from '#/types/payment';
import { CARD_METHODS } from '../../paymentMethodList';
import type { PrePaymentState } from '../../types';
import { pointsNotVerified } from './benefitMessages';
import { pendingBenefits } from './benefits';
import { cardRefusal } from './restrictions';

/** Why a payment can't begin yet: points are still to be redeemed, or a code isn't for this card. */
export function benefitRefusal(state: PrePaymentState, booking: Booking, name: PaymentMethodName, card: CardSummary) {
  if (state.loyaltyPoints.isUsed && pendingBenefits(booking, 'TL').length === 0) return pointsNotVerified;
  return CARD_METHODS.includes(name) ? cardRefusal(booking, state, card) : undefined;
}
