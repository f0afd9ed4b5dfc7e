import type { Booking } from '#/types/booking';
import { roundToCents } from './charges';

/** Whether a change leaves the traveller with money back: what was paid is more than the booking costs now. */
export const isMoneyBack = ({ breakdown: before }: Booking, { breakdown: after }: Booking) =>
  roundToCents(before.totalAmount - before.authorizedBalanceDue - after.totalAmount) > 0;
