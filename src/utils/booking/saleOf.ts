import type { Booking } from '#/types/booking';
import type { SoldSale } from '#/types/storage';
import { lookupOf } from '../bookingPageQuery';
import { ALTERNATIVE_PAYMENT_METHODS } from './feeCodes';
import { withOwnJourneys } from './ownJourneys';

const isMoney = ({ code }: Booking['payments'][number]) => code === 'FL' || !ALTERNATIVE_PAYMENT_METHODS.includes(code);

/** Identifies a sale. A commit or other flights begin a new one. */
export function saleOf(booking: Booking): SoldSale {
  const { lastName, email } = lookupOf(booking);
  return {
    recordLocator: booking.recordLocator,
    lastName,
    email,
    createdDate: booking.info.createdDate,
    modifiedDate: booking.info.modifiedDate,
    journeyKeys: withOwnJourneys(booking).journeys.map(({ journeyKey }) => journeyKey),
  };
}

/** What a press hands over names no date. */
const isSameDate = (one: SoldSale, other: SoldSale) =>
  !one.createdDate || !other.createdDate || one.createdDate === other.createdDate;

export const isSameBooking = (one: SoldSale, other: SoldSale) =>
  isSameDate(one, other) && String(one.journeyKeys) === String(other.journeyKeys);

/** Whether an order for the sale pays for the booking as it is now. */
export function isStillDue(sale: SoldSale, booking: Booking) {
  const current = saleOf(booking);
  return isSameBooking(sale, current) && sale.modifiedDate === current.modifiedDate;
}

/** Whether the open booking is the one that a sale belongs to. One that was booked before may have changed since. */
export const isSoldFor = (sale: SoldSale, booking: Booking) =>
  sale.recordLocator ? sale.recordLocator === booking.recordLocator : isSameBooking(sale, saleOf(booking));

/** Whether the money of a charged order has reached its booking, even if the answer was lost. */
export const isBooked = ({ modifiedDate }: SoldSale, { payments }: Booking) =>
  payments.some((paid) => isMoney(paid) && paid.amounts.amount > 0 && paid.createdDate > modifiedDate);

/** Whether the open booking still lacks what an order for it may have paid. */
export const isUnbooked = (sale: SoldSale, booking: Booking) => isSoldFor(sale, booking) && !isBooked(sale, booking);
