import type { PendingPaymentsRequest } from '#/types/addonRequests';
import type { Booking } from '#/types/booking';

/** The voucher's payment is over: authorised and approved. */
const isSettled = ({ authorizationStatus, status }: Booking['payments'][number]) =>
  authorizationStatus === 4 && status === 3;

/** What was paid without money towards a booking of which nothing is due; null where there is none. */
export function findPendingPayments({ breakdown, payments, info }: Booking): PendingPaymentsRequest | null {
  if (breakdown.balanceDue !== 0) return null;
  const removeTL = payments.some(({ code }) => code === 'TL');
  const removeGC = payments.some(({ code }) => code === 'GC');
  const vouchers = payments
    .filter((payment) => payment.code === 'VO' && payment.amounts.amount > 0 && !isSettled(payment))
    .map(({ details }) => String(details.accountNumber ?? ''));
  if (!removeTL && !removeGC && vouchers.length === 0) return null;
  return { removeTL, removeGC, removeVoucher: vouchers.length > 0 && vouchers, gcKeyData: info.bookedDate };
}
