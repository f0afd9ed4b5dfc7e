import { makeSearchParams } from '#/containers/SearchPage/model/searchQuery';
import type { Booking, PassengerTypeCode } from '#/types/booking';
import { getSpecialCategorySsrFromBooking } from '#/utils/booking/classification';
import { isFamilyAndFriendsFareBooking, isGovtBooking, isLTCBooking } from '#/utils/booking/productClasses';
import { FAMILY_AND_FRIENDS, GOVT, LTC, SPECIAL_CAT_SSR_CODE_TO_PROMO_CODE_MAP } from '#/utils/booking/specialFares';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/utils/tripTypes';

function categoryOf(booking: Booking) {
  if (isLTCBooking(booking)) return LTC;
  if (isGovtBooking(booking)) return GOVT;
  if (isFamilyAndFriendsFareBooking(booking)) return FAMILY_AND_FRIENDS;
  return SPECIAL_CAT_SSR_CODE_TO_PROMO_CODE_MAP[getSpecialCategorySsrFromBooking(booking) ?? ''];
}

/** The address of a fresh search for the trip. */
export function getSearchParamsfromAddons(booking: Booking) {
  const [onward, back] = booking.journeys;
  if (!onward) return '/';
  const people = Object.values(booking.passengers);
  const count = (type: PassengerTypeCode) =>
    people.filter(({ passengerTypeCode }) => passengerTypeCode === type).length;
  const search = makeSearchParams({
    origin: { stationCode: onward.designator.origin },
    destination: { stationCode: onward.designator.destination },
    tripType: back ? TWO_WAY_TRIP : ONE_WAY_TRIP,
    onWardDate: new Date(onward.designator.departure),
    returnDate: back && new Date(back.designator.departure),
    pax: {
      adult: count('ADT'),
      child: count('CHD'),
      srCitizen: count('SNCT'),
      infant: people.filter(({ infant }) => infant).length,
    },
    currency: booking.currencyCode,
    specialCategory: categoryOf(booking),
    redirectTo: '/',
  });
  return `/search?${search}`;
}
