/*
 * Checks which vouchers count as expired or active on a given day, and when the button for another
 * gift card is offered.
 */
import { filterActiveVouchers, filterExpiredVouchers, getGiftCardCtaActiveStatusAndLabel } from '../vouchers';
import { bookingOf, paymentOf } from './bookings';

// A voucher is already expired on its last day. A redeemed one is neither expired nor active, so
// the two filters aren't opposites, and a date that can't be read counts as expired.
test.each([
  ['15/03/2024', '', true, false],
  ['16/03/2024', '', false, true],
  ['16/03/2024', 'Redeemed', false, false],
  ['soon', '', true, false],
])(
  'on 15 March a voucher until "%s" with the status "%s" is expired: %s, active: %s',
  (ExpiryDate, Status, isExpired, isActive) => {
    const voucher = { VoucherNumber: '1', VoucherBasisCode: 'TFMV', Amount: 300, ExpiryDate, Status };
    // Months count from zero, so 2 is March.
    const now = new Date(2024, 2, 15, 14);
    expect(filterExpiredVouchers(voucher, now)).toBe(isExpired);
    expect(filterActiveVouchers(voucher, now)).toBe(isActive);
  },
);

test('up to three gift cards pay for what is due', () => {
  const button = (cards: number, balanceDue = 1000) =>
    getGiftCardCtaActiveStatusAndLabel(
      bookingOf({ payments: Array.from({ length: cards }, () => paymentOf('GC', 100)), breakdown: { balanceDue } }),
    );
  // Without a gift card, or with nothing left to pay, the button is off and has no label.
  expect([button(0), button(2, 0)]).toEqual(Array(2).fill({ isGiftCardCtaActive: false, giftCardCtaLabel: '' }));
  expect(button(2)).toEqual({ isGiftCardCtaActive: true, giftCardCtaLabel: '' });
  expect(button(3)).toEqual({ isGiftCardCtaActive: false, giftCardCtaLabel: 'Max cards limit reached' });
});
