import { groupThousands } from './stringFormatting';

export const RUPEE = '₹';

const SYMBOLS: Readonly<Record<string, string>> = {
  INR: RUPEE,
  USD: '$',
  AED: 'AED',
  GBP: '£',
  BDT: '৳',
  OMR: 'OMR',
  THB: 'THB',
  LKR: '₨',
  CNY: '¥',
  SGD: 'S$',
  SAR: 'SAR',
  NPR: 'NPR',
  HKD: '$',
  EUR: '€',
  CAD: 'Can$',
  MYR: 'RM',
  KWD: 'KWD',
};

export const currencySymbol = (code?: string | null) => (code ? (SYMBOLS[code] ?? code) : RUPEE);

/** "₹ 2,250", "AED 355.60": both decimals where a price has any. */
export function priceText(code: string | undefined, price: number | undefined) {
  const amount = price === undefined ? '--' : groupThousands(price.toFixed(Number.isInteger(price) ? 0 : 2));
  return `${currencySymbol(code)} ${amount}`;
}

/** Two decimals for every currency but the rupee, which loses its decimals only where the amount is grouped already. */
export function convertDecimal(currency: string | undefined, amount: string | number | null | undefined) {
  const isRupee = currency === 'INR' || currency === RUPEE;
  if (typeof amount === 'string' && amount.includes(',')) {
    return groupThousands(Number.parseFloat(amount.replaceAll(',', '')).toFixed(isRupee ? 0 : 2));
  }
  if (amount === null || amount === undefined) return undefined;
  return isRupee ? amount : Number.parseFloat(String(amount)).toFixed(2);
}
