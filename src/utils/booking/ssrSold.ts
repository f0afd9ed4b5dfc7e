import type { Place } from '#/types/addons';
import type { Booking, PassengerFee, SegmentSsr } from '#/types/booking';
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

export const isCarriedOver = (ssr: SegmentSsr | undefined) => ssr?.isAddedInStateRebook === true;

/**
 * An add-on is sold when its fee was there at the booking's last commit. In a rebooked journey all fees are new; there
 * the add-ons that were carried over are marked.
 */
export function isSSRSold(booking: Booking, place: Place, ssrCode: string, ssrNumber = 1, isRebook = false) {
  const { fees, ssrs } = readPlace(booking, place);
  const isSought = (entry: PassengerFee | SegmentSsr) => entry.ssrCode === ssrCode && entry.ssrNumber === ssrNumber;
  const fee = fees.find(isSought);
  return isRebook ? fee !== undefined && isCarriedOver(ssrs.find(isSought)) : isCommitted(booking, fee);
}
