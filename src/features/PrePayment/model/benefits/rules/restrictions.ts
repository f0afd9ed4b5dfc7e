/*
 * Works out which ways of paying, and which cards, stay open once a promo code or a voucher sets
 * conditions. The stored rules and the booking meet in restrictionsOn, which drops a rule whose
 * benefit is no longer there. On its result, allows judges a way of paying, clashOf sets the two
 * rules against each other, and cardRefusal holds a card against both. Nothing is changed here,
 * and undefined stands for no objection.
 */
import type { Booking } from '#/types/booking';
import type { CardSummary, PaymentMethodName, PaymentRestrictions } from '#/types/payment';
import { CARD_METHODS } from '../../paymentMethodList';
import type { BenefitsState } from '../types';
import { cardOfAnotherKind, cardOfAnotherSeries } from './benefitMessages';
import { pendingBenefits } from './benefits';
import { voucherOn } from './vouchers';

type Restrictions = Pick<BenefitsState, 'promoRestrictions' | 'voucherRestrictions'>;

/**
 * A type without an entry here limits nothing, because allows then falls back to true.
 */
const allowedBy: Readonly<Record<string, readonly PaymentMethodName[]>> = {
  CARD: CARD_METHODS,
  NB: ['net-banking'],
  WALLET: ['wallet'],
  UPI: ['upi'],
};

/** Restrictions hold for as long as their benefit is on the booking. */
function restrictionsOn(booking: Booking, { promoRestrictions, voucherRestrictions }: Restrictions) {
  const promo = booking.typeOfSale.promotionCode ? promoRestrictions : null;
  // Only a voucher payment made since the last commit counts, so the rule lapses with the commit
  // even if it is still in the state.
  const voucher = pendingBenefits(booking, 'VO').length > 0 ? voucherRestrictions : null;
  return { Promo: promo, Voucher: voucher };
}

/** Whether the applied codes leave a way of paying. */
export const allows = (booking: Booking, restrictions: Restrictions, name: PaymentMethodName) =>
  Object.values(restrictionsOn(booking, restrictions)).every(
    (rule) => allowedBy[rule?.paymentMethodType ?? '']?.includes(name) ?? true,
  );

/** What to tell where a code and a voucher each want another way of paying. */
export function clashOf(booking: Booking, restrictions: Restrictions) {
  const { Promo, Voucher } = restrictionsOn(booking, restrictions);
  const [one, other] = [Promo, Voucher].map((rule) => rule?.paymentMethodType);
  // NB against UPI is a clash; CARD against CARD is none, nor is a single rule on its own.
  if (!one || !other || one === other) return undefined;
  return `The promo code ${booking.typeOfSale.promotionCode} and the voucher ${voucherOn(booking)?.code} can’t be used together, because each is for another way of paying. Please remove the voucher to go on.`;
}

/**
 * A rule that leaves a field open takes any card, but one that names a value refuses a card for
 * which that value is unknown.
 */
const isSame = (wanted: string | undefined, actual: string | undefined) => !wanted || wanted === actual;

const checkPromoRestriction = (rule: PaymentRestrictions, { bank, card_brand, card_type }: CardSummary) =>
  isSame(rule.paymentCardIssuer, bank) &&
  isSame(rule.paymentMethod, card_brand) &&
  isSame(rule.paymentCardType, card_type);

/**
 * No list, or an empty one, admits every card. Otherwise card_isin must equal an entry in full, as
 * beginnings aren't compared.
 */
const checkCardISIN = ({ paymentBinSeries = [] }: PaymentRestrictions, { card_isin = '' }: CardSummary) =>
  paymentBinSeries.length === 0 || paymentBinSeries.includes(card_isin);

/** What to tell of a card that an applied code isn't for. */
export function cardRefusal(booking: Booking, restrictions: Restrictions, card: CardSummary) {
  // Promo comes before Voucher, so a card that fits neither is told about the promo code.
  for (const [benefit, rule] of Object.entries(restrictionsOn(booking, restrictions))) {
    if (rule && !checkPromoRestriction(rule, card)) return cardOfAnotherKind(benefit, rule);
    if (rule && !checkCardISIN(rule, card)) return cardOfAnotherSeries(benefit);
  }
  return undefined;
}
