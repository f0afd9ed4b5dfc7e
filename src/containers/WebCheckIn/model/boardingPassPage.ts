import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { bookingPageQuery, lookupOf, readBookingPageQuery } from '#/utils/bookingPageQuery';
import { queryParams } from '#/utils/queryParams';

/** The address names the booking and whose passes show, so that they are there after a reload too. */
export const boardingPassPage = (booking: Booking, selections: readonly CheckinSelection[]) =>
  `/checkin/boarding-pass?${bookingPageQuery(lookupOf(booking))}&checkinJourneys=${encodeURIComponent(JSON.stringify(selections))}`;

function readSelections(text = '[]'): readonly CheckinSelection[] {
  try {
    const selections: unknown = JSON.parse(text);
    return Array.isArray(selections) ? selections : [];
  } catch {
    return [];
  }
}

export const readBoardingPassPage = (search: string) => ({
  lookup: readBookingPageQuery(search),
  selections: readSelections(queryParams(search).checkinJourneys),
});
