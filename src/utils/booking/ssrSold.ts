import type { Place } from '#/types/addons';
import type { Booking, PassengerFee, SegmentSsr } from '#/types/booking';
import { findSegment, isFeeOn } from './segments';
import { BAR_SSR_CODES } from './ssrCodes';

/** What a passenger holds on one segment, and the fees for it. */
function readPlace(booking: Booking, { journeyKey, segmentKey, passengerKey }: Place) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  if (!segment) return { ssrs: [], fees: [] };
  return {
    ssrs: segment.passengerSegment[passengerKey]?.ssrs ?? [],
    fees: booking.passengers[passengerKey]?.fees.filter((fee) => isFeeOn(segment, fee)) ?? [],
  };
}

export const isCommitted = (booking: Booking, fee: PassengerFee | undefined) =>
  fee !== undefined && fee.createdDate <= booking.info.modifiedDate;

const isCarriedOver = (ssr: SegmentSsr | undefined) => ssr?.isAddedInStateRebook === true;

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

export function isMealSSRSold(booking: Booking, place: Place, feeCode: string, ssrNumber = 1) {
  const { fees } = readPlace(booking, place);
  return isCommitted(
    booking,
    fees.find((fee) => fee.code === feeCode && fee.ssrNumber === ssrNumber),
  );
}

/** Any drink counts, whichever is asked for. */
export function isBarSSRSold(booking: Booking, place: Place, _ssrCode: string, ssrNumber = 1, isRebook = false) {
  const { fees, ssrs } = readPlace(booking, place);
  const isDrink = (code: string | null, number: number) =>
    code !== null && BAR_SSR_CODES.includes(code) && number === ssrNumber;
  const fee = fees.find((fee) => isDrink(fee.code, fee.ssrNumber));
  const ssr = ssrs.find((ssr) => isDrink(ssr.ssrCode, ssr.ssrNumber));
  return isRebook ? fee !== undefined && isCarriedOver(ssr) : isCommitted(booking, fee);
}

/** Also true for a meal that is booked but not paid yet. */
export const isSSRSoldHotMeals = (booking: Booking, place: Place, ssrCode: string, ssrNumber = 1) =>
  readPlace(booking, place).ssrs.some((ssr) => ssr.ssrCode === ssrCode && ssr.ssrNumber === ssrNumber);
