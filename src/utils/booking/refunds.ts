import type { Booking } from '#/types/booking';
import { roundToCents } from './charges';

/** Whether a change leaves the traveller with money back: what was paid is more than the booking costs now. */
export const isMoneyBack = ({ breakdown: before }: Booking, { breakdown: after }: Booking) =>
  roundToCents(before.totalAmount - before.authorizedBalanceDue - after.totalAmount) > 0;

/** Follows a change to a cheaper trip. */
export const refundNotice =
  'Request for refund has been successfully initiated. The amount will be refunded within 7-10 working days towards same mode of payment or to Travel Agency account for bookings made through Agency.';
