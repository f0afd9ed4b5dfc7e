import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { Maybe } from '#/types/maybe';
import type { CheckinParams } from '#/types/storage';
import { storageUtils } from '#/utils/storageUtils';

/** Tells the add-ons and the payment who checks in. They read it at once, so the way there waits for it. */
export function handOverCheckin({ passengers }: Booking, selections: readonly CheckinSelection[]) {
  const [first] = selections;
  return storageUtils.setCheckinParams({
    isCheckinFlow: true,
    location: 'tripdetails/navigateFromTnCModal',
    checkinJourneyKey: first?.journeyKey ?? '',
    checkinSegmentKey: first?.segments[0]?.segmentKey ?? '',
    checkinPassengerKeys: Object.keys(passengers).join(','),
    checkinJourneys: JSON.stringify(selections),
  });
}

/** The journeys that were handed over, as far as they can be read. */
export function checkinSelections({ checkinJourneys }: Maybe<CheckinParams>): readonly CheckinSelection[] {
  try {
    return JSON.parse(checkinJourneys ?? '[]');
  } catch {
    return [];
  }
}

/** The address at which the travellers' details are reviewed. */
export function checkinReview(checkin: CheckinParams) {
  const { checkinJourneyKey, checkinSegmentKey, checkinPassengerKeys, checkinJourneys } = checkin;
  const query = { checkinJourneyKey, checkinSegmentKey, checkinPassengerKeys, checkinJourneys };
  const parts = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `/checkin/review-details?${['isCheckinFlow=true', ...parts].join('&')}`;
}
