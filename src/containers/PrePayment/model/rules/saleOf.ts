import type { Booking } from '#/types/booking';
import type { SoldSale } from '#/types/storage';

/** Tells one sale from another: a commit, and other flights, begin a new one. */
export const saleOf = ({ info, journeys, recordLocator }: Booking): SoldSale => ({
  isNew: recordLocator === null,
  createdDate: info.createdDate,
  modifiedDate: info.modifiedDate,
  journeyKeys: journeys.map(({ journeyKey }) => journeyKey),
});

const isSameBooking = (one: SoldSale, other: SoldSale) =>
  one.createdDate === other.createdDate && String(one.journeyKeys) === String(other.journeyKeys);

/** The order of this sale pays for the booking as it stands now. */
export function isStillDue(sale: SoldSale | undefined, booking: Booking) {
  const current = saleOf(booking);
  return sale !== undefined && isSameBooking(sale, current) && sale.modifiedDate === current.modifiedDate;
}

/** The booking was committed since, though the answer may have been lost. */
export function isBookedSince(sale: SoldSale | undefined, booking: Booking) {
  const current = saleOf(booking);
  if (!sale || !isSameBooking(sale, current) || sale.modifiedDate === current.modifiedDate) return false;
  return sale.isNew ? !current.isNew : booking.breakdown.balanceDue <= 0;
}
