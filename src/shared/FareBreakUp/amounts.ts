/*
 * Turns amounts into text with a currency symbol, in forms that differ in their decimals. Each
 * formats the absolute amount and leaves the sign to `withSymbol`.
 */
import { convertDecimal, currencySymbol } from '#/utils/currency';
import { stringFormatting } from '#/utils/stringFormatting';

const { getCurrencyFormatting } = stringFormatting;

/**
 * `amount` gives only the sign, so `text` must come without one: -4500 with "4,500" becomes "- ₹
 * 4,500".
 */
export const withSymbol = (currencyCode: string, amount: number, text: string | number | null | undefined) =>
  `${amount < 0 ? '- ' : ''}${currencySymbol(currencyCode)} ${text}`;

/** "₹ 4,500": from a thousand on, rupees are shown whole. */
export const showPrice = (currencyCode: string, amount: number) =>
  withSymbol(currencyCode, amount, convertDecimal(currencyCode, getCurrencyFormatting(Math.abs(amount))));

/** "₹ 4,500.5" */
export const showTotal = (currencyCode: string, amount: number) =>
  withSymbol(currencyCode, amount, getCurrencyFormatting(convertDecimal(currencyCode, Math.abs(amount))));

/** "₹ 4,500.50" */
export const showExactly = (currencyCode: string, amount: number) =>
  withSymbol(currencyCode, amount, getCurrencyFormatting(Math.abs(amount).toFixed(2)));
