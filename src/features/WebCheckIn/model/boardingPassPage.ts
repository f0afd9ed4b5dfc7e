import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { bookingPageQuery, lookupOf, readBookingPageQuery } from '#/utils/bookingPageQuery';
import { queryParams } from '#/utils/queryParams';

export const BOARDING_PASS = '/checkin/boarding-pass';

/** The address names the booking and whose passes show, so that they are there after a reload too. */
export const boardingPassPage = (booking: Booking, selections: readonly CheckinSelection[]) =>
  `${BOARDING_PASS}?${bookingPageQuery(lookupOf(booking))}&checkinJourneys=${encodeURIComponent(JSON.stringify(selections))}`;

export const readBoardingPassPage = (search: string) => ({
  lookup: readBookingPageQuery(search),
  selections: checkinSelections(queryParams(search)),
});
