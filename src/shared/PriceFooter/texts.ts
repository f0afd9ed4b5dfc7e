/**
 * Holds the price footers' labels, each in two wordings.
 */
export const fareFooterTexts = {
  fareBreakup: { defaultLabel: 'Fare Breakup', modificationLabel: 'Payment Details' },
  paymentFooter: { defaultLabel: 'Total Price', prepaymentLabel: 'Amount Due' },
} as const;
