import type { Booking } from '#/types/booking';
import { makeSearchParams } from '../searchQuery';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '../tripTypes';
import { paxOf, specialCategoryOf } from './searchOfBooking';

/** The address of a fresh search for the trip. */
export function getSearchParamsfromAddons(booking: Booking) {
  const [onward, back] = booking.journeys;
  if (!onward) return '/';
  const search = makeSearchParams({
    origin: { stationCode: onward.designator.origin },
    destination: { stationCode: onward.designator.destination },
    tripType: back ? TWO_WAY_TRIP : ONE_WAY_TRIP,
    onWardDate: new Date(onward.designator.departure),
    returnDate: back && new Date(back.designator.departure),
    pax: paxOf(booking),
    currency: booking.currencyCode,
    specialCategory: specialCategoryOf(booking),
    redirectTo: '/',
  });
  return `/search?${search}`;
}
