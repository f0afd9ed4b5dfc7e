import type { LivePromocode, PaymentRestrictions } from '#/types/payment';

interface Promocode extends LivePromocode {
  /** Taken off each traveller's fare, or off what is bought for a paid trip, in rupees. */
  readonly amount: number;
  readonly isForTrips?: boolean;
  /** The add-on that somebody must have. */
  readonly needs?: string;
  readonly restrictions: PaymentRestrictions;
}

export const promocodes: readonly Promocode[] = [
  {
    promocode: 'FLYNOW',
    description: 'takes ₹ 300 off for each traveller.',
    amount: 300,
    restrictions: {},
  },
  {
    promocode: 'HDFC500',
    description: 'takes ₹ 500 off for each traveller who pays with an HDFC credit card.',
    amount: 500,
    restrictions: { paymentMethodType: 'CARD', paymentCardIssuer: 'HDFC', paymentCardType: 'CREDIT' },
  },
  {
    promocode: 'NETBANK',
    description: 'takes ₹ 250 off for each traveller who pays by net banking.',
    amount: 250,
    restrictions: { paymentMethodType: 'NB' },
  },
  {
    promocode: 'TMAX30',
    description: 'takes 30% off TarlaMax: ₹ 300 for each traveller.',
    amount: 300,
    needs: 'MAXP',
    restrictions: {},
  },
  {
    promocode: 'MYTRIP300',
    description: 'takes ₹ 300 off what you add to a trip.',
    amount: 300,
    isForTrips: true,
    restrictions: {},
  },
];

/** What travellers may pay the rest with, by the voucher's number. Any other voucher allows everything. */
export const voucherRestrictions: Readonly<Record<string, PaymentRestrictions>> = {
  TFSV100247: { paymentMethodType: 'CARD' },
};
