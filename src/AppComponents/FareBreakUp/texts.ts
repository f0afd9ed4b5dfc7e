export const fareBreakUpTexts = {
  bookingFlow: {
    label: 'Payable Amount',
    tax: ' (Incl.\u00a0of\u00a0taxes)',
    paidAmount: 'Total Amount Paid',
    fareLockLabel: 'Fare Lock Amount',
  },
  voucherApplied: 'Paid By Voucher',
  additionalDiscount: 'Additional Discount',
  conveniencePaid: 'Convenience Fee',
} as const;
