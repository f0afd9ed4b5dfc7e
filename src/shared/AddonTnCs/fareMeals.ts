import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { hoursToDeparture } from '#/utils/booking/flight';
import { marketOf } from '#/utils/booking/segments';

const SNACK_BOX = 'MNCH';

const DOMESTIC =
  'Please choose your choice of entitled eatable from the TarlaCafé section before completing your booking. For bookings made within six hours prior to the departure time, you can choose your entitled eatable from the on-board available options.';
const INTERNATIONAL =
  'Please choose your entitled eatable from the TarlaCafé section before completing your booking. For international flights into India booked up to 10 hours before departure, you may select your entitled eatable from the onboard available options.';

/** What a flex fare brings to eat. A few routes bring less. */
export function flexNote(
  { journeys, flags }: Booking,
  { meals = {} }: AvailableSsrTable,
  { tarlaFlexCappingSectors = [] }: MetaInfo,
) {
  const isCapped = journeys.some((journey) => tarlaFlexCappingSectors.includes(marketOf(journey, '-')));
  const isSnackBoxOffered = journeys.some(({ segments }) =>
    segments.some(({ segmentKey }) => meals[segmentKey]?.ssrs.some(({ ssrCode }) => ssrCode === SNACK_BOX)),
  );
  return {
    text: flags.isInternational.booking ? INTERNATIONAL : DOMESTIC,
    snackBox: isSnackBoxOffered && !isCapped ? 'Rozizada' : undefined,
  };
}

/** In the last hours before the departure only what is on board can be chosen. */
export function isServedFromBoard(booking: Booking, now = new Date()) {
  const [journey] = booking.journeys;
  return journey !== undefined && hoursToDeparture(booking, journey, now) <= 6;
}
