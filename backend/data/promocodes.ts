import type { LivePromocode } from '#/types/payment';

export const livePromocodes: readonly LivePromocode[] = [
  { promocode: 'FLYNOW', description: 'takes ₹ 300 off flights within India.' },
  { promocode: 'HDFC500', description: 'takes ₹ 500 off when you pay with an HDFC credit card.' },
];
