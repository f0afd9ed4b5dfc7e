import type { Booking, Journey } from '#/types/booking';
import { REBOOK } from '#/utils/booking/flow';
import { isBusinessClassJourney } from '#/utils/booking/productClasses';
import { paxOf, specialCategoryOf } from '#/utils/booking/searchOfBooking';
import { lookupOf } from '#/utils/bookingPageQuery';
import { makeSearchParams } from '#/utils/searchQuery';
import { ONE_WAY_TRIP } from '#/utils/tripTypes';

/** The address of the flights that can take the place of a booked one. */
export function searchForChange(booking: Booking, journey: Journey) {
  const { origin, destination, departure } = journey.designator;
  const search = makeSearchParams(
    {
      origin: { stationCode: origin },
      destination: { stationCode: destination },
      tripType: ONE_WAY_TRIP,
      onWardDate: new Date(departure),
      pax: paxOf(booking),
      currency: booking.currencyCode,
      flow: REBOOK,
      category: isBusinessClassJourney(journey) ? '1' : '0',
      specialCategory: specialCategoryOf(booking),
    },
    lookupOf(booking),
  );
  return `/search?${search}`;
}
