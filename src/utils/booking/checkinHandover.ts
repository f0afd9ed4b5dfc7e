import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { Maybe } from '#/types/maybe';
import type { CheckinParams } from '#/types/storage';
import { bookingPageQuery, lookupOf } from '#/utils/bookingPageQuery';
import { storageUtils } from '#/utils/storageUtils';
import { isGroupBooking } from './productClasses';
import { findJourney } from './segments';

/**
 * Tells the add-ons and the payment who checks in. They read it at once, so the way there waits for it. Gives the record
 * that it has written.
 */
export async function handOverCheckin({ passengers }: Booking, selections: readonly CheckinSelection[]) {
  const [first] = selections;
  const params: CheckinParams = {
    isCheckinFlow: true,
    location: 'tripdetails/navigateFromTnCModal',
    checkinJourneyKey: first?.journeyKey ?? '',
    checkinSegmentKey: first?.segments[0]?.segmentKey ?? '',
    checkinPassengerKeys: Object.keys(passengers).join(','),
    checkinJourneys: JSON.stringify(selections),
  };
  await storageUtils.setCheckinParams(params);
  return params;
}

/** The journeys that were handed over, as far as they can be read. */
export function checkinSelections({ checkinJourneys }: Maybe<CheckinParams>): readonly CheckinSelection[] {
  try {
    return JSON.parse(checkinJourneys ?? '[]');
  } catch {
    return [];
  }
}

/** Whether all who were chosen are still on the booking: in another tab, some may have parted from it. */
export const areOnBooking = (booking: Booking, selections: readonly CheckinSelection[]) =>
  selections.every(
    ({ journeyKey, segments }) =>
      findJourney(booking, journeyKey) &&
      segments.every(({ passengers }) => passengers.every((key) => booking.passengers[key])),
  );

/** The address at which the travellers' details are reviewed. */
export function checkinReview(checkin: CheckinParams) {
  const { checkinJourneyKey, checkinSegmentKey, checkinPassengerKeys, checkinJourneys } = checkin;
  const query = { checkinJourneyKey, checkinSegmentKey, checkinPassengerKeys, checkinJourneys };
  const parts = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `/checkin/review-details?${['isCheckinFlow=true', ...parts].join('&')}`;
}

/**
 * The page where passengers are chosen. A group shares one e-mail address, so that each of its passengers is found by
 * name.
 */
export function checkinDetailsOf(booking: Booking, [journey]: readonly CheckinSelection[]) {
  const [passengerKey = ''] = journey?.segments[0]?.passengers ?? [];
  const { pnr, ...holder } = lookupOf(booking);
  const lastName = isGroupBooking(booking) ? booking.passengers[passengerKey]?.name?.last : undefined;
  return `/checkin/trip-details?${bookingPageQuery({ pnr, ...(lastName ? { lastName } : holder) })}`;
}
