/*
 * Checks that a refund is kept apart from a gift card: 5000 from 'GC' shows as a deduction, -1280
 * from 'JP' as a refunded total without its sign.
 */
import { render, screen } from '@testing-library/react-native';
import { bookingOf, paymentOf } from '#/utils/booking/__tests__/bookings';
import { PaymentRows } from '../FareBreakUp/PaymentRows';

test('money that came back for a gift card is no payment', () => {
  render(<PaymentRows booking={bookingOf({ payments: [paymentOf('GC', 5000), paymentOf('JP', -1280)] })} />);
  expect(screen.getByText('- ₹ 5,000')).toBeVisible();
  expect(screen.getByText('Total Amount Refunded')).toBeVisible();
  expect(screen.getByText('₹ 1,280')).toBeVisible();
});
