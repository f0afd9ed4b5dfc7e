/*
 * Holds the ways of paying with their labels, the subset that charges a card, and a separate order
 * of names. The subset decides where card rules apply: benefitRefusal checks a card only for
 * these, and a restriction of type CARD allows only these.
 */
import type { PaymentMethod, PaymentMethodName } from '#/types/payment';

/** The ways of paying that charge a card. */
export const CARD_METHODS: readonly PaymentMethodName[] = ['saved-cards', 'credit-debit-cards'];

/** The ways of paying, unless the settings bring a list of their own. */
export const PAYMENT_METHOD_LIST: readonly PaymentMethod[] = [
  { id: 'pm-1', label: 'Saved Payment', name: 'saved-cards' },
  { id: 'pm-2', label: 'Credit/Debit Card', name: 'credit-debit-cards' },
  { id: 'pm-3', label: 'NetBanking', name: 'net-banking' },
  { id: 'pm-4', label: 'Wallets', name: 'wallet' },
  { id: 'pm-5', label: 'TC Points', name: 'loyalty-points' },
  { id: 'pm-6', label: 'Voucher', name: 'voucher' },
  { id: 'pm-7', label: 'Gift Card', name: 'gift-card' },
  { id: 'pm-10', label: 'Credit Shell', name: 'credit-shell' },
  { id: 'pm-8', label: 'Hold', name: 'hold' },
  { id: 'pm-9', label: 'UPI', name: 'upi' },
  { id: 'pm-11', label: 'EMI', name: 'emi' },
  { id: 'pm-12', label: 'Pay Later/Cardless EMI', name: 'paylater' },
];

/**
 * Differs from the order of PAYMENT_METHOD_LIST: 'upi' is fifth here and tenth there, and 'agency'
 * has no entry there. These are plain strings, so the compiler doesn't notice a misspelt name.
 */
export const SORT_KEY_ARRAY: readonly string[] = [
  'agency',
  'saved-cards',
  'credit-debit-cards',
  'net-banking',
  'upi',
  'wallet',
  'paylater',
  'emi',
  'credit-shell',
  'gift-card',
  'loyalty-points',
  'voucher',
  'hold',
];
