import type { Place } from '#/types/addons';
import type { Booking, PassengerFee } from '#/types/booking';
import { findSegment, isFeeOn } from './segments';

/** What a passenger holds on one segment, and the fees for it. */
export function readPlace(booking: Booking, { journeyKey, segmentKey, passengerKey }: Place) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  if (!segment) return { ssrs: [], fees: [] };
  return {
    ssrs: segment.passengerSegment[passengerKey]?.ssrs ?? [],
    fees: booking.passengers[passengerKey]?.fees.filter((fee) => isFeeOn(segment, fee)) ?? [],
  };
}

export const isCommitted = (booking: Booking, fee: PassengerFee | undefined) =>
  fee !== undefined && fee.createdDate <= booking.info.modifiedDate;

/** An add-on is sold when its fee was there at the booking's last commit. */
export function isSSRSold(booking: Booking, place: Place, ssrCode: string, ssrNumber = 1) {
  const { fees } = readPlace(booking, place);
  return isCommitted(
    booking,
    fees.find((fee) => fee.ssrCode === ssrCode && fee.ssrNumber === ssrNumber),
  );
}
