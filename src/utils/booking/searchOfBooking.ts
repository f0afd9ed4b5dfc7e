import type { Booking, PassengerTypeCode } from '#/types/booking';
import type { PaxCounts } from '#/types/search';
import { getSpecialCategorySsrFromBooking } from './classification';
import { isFamilyAndFriendsFareBooking, isGovtBooking, isLTCBooking } from './productClasses';
import { FAMILY_AND_FRIENDS, GOVT, LTC, SPECIAL_CAT_SSR_CODE_TO_PROMO_CODE_MAP } from './specialFares';

// What a search needs to find flights for those on a booking.

export function paxOf({ passengers }: Booking): PaxCounts {
  const people = Object.values(passengers);
  const count = (type: PassengerTypeCode) =>
    people.filter(({ passengerTypeCode }) => passengerTypeCode === type).length;
  return {
    adult: count('ADT'),
    child: count('CHD'),
    srCitizen: count('SNCT'),
    infant: people.filter(({ infant }) => infant).length,
  };
}

export function specialCategoryOf(booking: Booking) {
  if (isLTCBooking(booking)) return LTC;
  if (isGovtBooking(booking)) return GOVT;
  if (isFamilyAndFriendsFareBooking(booking)) return FAMILY_AND_FRIENDS;
  return SPECIAL_CAT_SSR_CODE_TO_PROMO_CODE_MAP[getSpecialCategorySsrFromBooking(booking) ?? ''];
}
