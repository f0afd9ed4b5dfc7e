/*
 * Tells whether a meal or drink is sold at one place, meaning one passenger on one segment. The
 * paid rules look for a fee and ask whether it is committed, while the hot meal rule is content
 * with the SSR.
 */
import type { Place } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { BAR_SSR_CODES } from '#/utils/booking/ssrCodes';
import { isCommitted, readPlace } from '#/utils/booking/ssrSold';

/**
 * `ssrNumber` tells apart several meals of the same code.
 */
export function isMealSSRSold(booking: Booking, place: Place, feeCode: string, ssrNumber = 1) {
  const { fees } = readPlace(booking, place);
  return isCommitted(
    booking,
    fees.find((fee) => fee.code === feeCode && fee.ssrNumber === ssrNumber),
  );
}

/** Any drink counts, whichever is asked for. */
export function isBarSSRSold(booking: Booking, place: Place, _ssrCode: string, ssrNumber = 1) {
  const { fees } = readPlace(booking, place);
  // A fee may have no code, which has to be ruled out before the list of drinks is searched.
  const isDrink = (code: string | null, number: number) =>
    code !== null && BAR_SSR_CODES.includes(code) && number === ssrNumber;
  return isCommitted(
    booking,
    fees.find((fee) => isDrink(fee.code, fee.ssrNumber)),
  );
}

/** Also true for a meal that is booked but not paid yet. */
export const isSSRSoldHotMeals = (booking: Booking, place: Place, ssrCode: string, ssrNumber = 1) =>
  readPlace(booking, place).ssrs.some((ssr) => ssr.ssrCode === ssrCode && ssr.ssrNumber === ssrNumber);
