/**
 * Holds the wording around fares, payments and refunds, grouped by flow where a text belongs to
 * one. `tax` starts with a space because it directly follows the label, and its no-break spaces
 * keep "(Incl. of taxes)" together on one line. `as const` makes the texts read-only to the type
 * checker.
 */
export const fareBreakUpTexts = {
  bookingFlow: {
    label: 'Payable Amount',
    tax: ' (Incl.\u00a0of\u00a0taxes)',
    paidAmount: 'Total Amount Paid',
    refundedAmount: 'Total Amount Refunded',
    fareLockLabel: 'Fare Lock Amount',
  },
  cancellationFlow: {
    label: 'Refund Amount',
    feesText: 'Cancellation Charges',
    tarlaCredit: 'Tarla Credit Charges (Non-refundable)',
    creditshell: '(The amount will be credited to your credit shell)',
  },
  initialAmountPaidLabel: 'Initial Amount Paid',
  totalFareLabel: 'Total Fare',
  amountPaidLabel: 'Amount Paid',
  amountDueTitle: 'Amount Due',
  amountDueInfo: 'You’ve an amount due in your booking. Kindly settle it by paying the remaining balance.',
  payBtnText: 'Pay',
  holdOver: 'This fare was held for you, but not paid for in time. The booking has ended. Please search again.',
  voucherApplied: 'Paid By Voucher',
  additionalDiscount: 'Additional Discount',
} as const;
