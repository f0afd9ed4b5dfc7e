import { call, select } from 'typed-redux-saga';
import { retrieveBooking } from '#/api/bookings';
import { isSoldFor, saleOf } from '#/containers/PrePayment/model/rules/saleOf';
import { saveContacts } from '#/containers/WebCheckIn/saveContacts';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { lookupOf, tripDetailsOf } from '#/utils/bookingPageQuery';
import { ErrorItem } from '#/utils/errorItem';
import { getSearchParamsfromAddons } from '../model/rules/searchAgain';
import { selectLoadedAddons } from '../model/selectors';
import type { AddonsFlow } from '../model/types';
import { readBooking } from './loading';

/** What isn't booked yet is gone with the next booking that is opened. */
const startAgain = (booking: Booking) =>
  new ErrorItem({
    id: 'addons_of_closed_booking',
    status: 'addons_of_closed_booking',
    title: 'Your add-ons could not be saved',
    description: 'Another booking has been opened meanwhile.',
    action: 'START AGAIN',
    callback: () =>
      navigation.push(booking.recordLocator ? tripDetailsOf(booking) : getSearchParamsfromAddons(booking)),
  });

/**
 * The booking of this page as it is now. The requests that change one name none: the backend changes what the session
 * opened last, which may have been another tab.
 */
export function* readShownBooking({ flow, checkinJourneys }: AddonsFlow) {
  const current = yield* call(readBooking);
  const shown = (yield* select(selectLoadedAddons))?.currentBooking;
  if (!shown || isSoldFor(saleOf(shown), current)) return current;
  if (flow === 'webCheckInFlow') yield* call(saveContacts, shown, checkinJourneys);
  else if (flow === 'tripDetailsFlow') yield* call(retrieveBooking, lookupOf(shown));
  else throw startAgain(shown);
  return yield* call(readBooking);
}
