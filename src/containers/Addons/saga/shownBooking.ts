import { call, select } from 'typed-redux-saga';
import { retrieveBooking } from '#/api/bookings';
import { otherTripOpened } from '#/containers/BookingPage/model/rules/messages';
import { saveContacts } from '#/containers/WebCheckIn/saveContacts';
import { isSoldFor, saleOf } from '#/utils/booking/saleOf';
import { lookupOf } from '#/utils/bookingPageQuery';
import { selectLoadedAddons } from '../model/selectors';
import type { AddonsFlow } from '../model/types';
import { readBooking } from './loading';

/**
 * The booking of this page as it is now. The requests that change one name none: the backend changes what the session
 * opened last, which may have been another tab. What was booked is opened again; a new booking is gone.
 */
export function* readShownBooking({ flow, checkinJourneys }: AddonsFlow) {
  const current = yield* call(readBooking);
  const shown = (yield* select(selectLoadedAddons))?.currentBooking;
  if (!shown || isSoldFor(saleOf(shown), current)) return current;
  if (flow === 'webCheckInFlow') yield* call(saveContacts, shown, checkinJourneys);
  else if (flow === 'tripDetailsFlow') yield* call(retrieveBooking, lookupOf(shown));
  else throw otherTripOpened;
  return yield* call(readBooking);
}
