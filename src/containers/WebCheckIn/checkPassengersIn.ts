import { call, put } from 'typed-redux-saga';
import { checkIn } from '#/api/checkin';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { MINUTE } from '#/utils/durations';
import { ErrorItem, errorRecord } from '#/utils/errorItem';
import { checkinRequests } from './model/checkinRequests';

/** Where those go whom the airline checks in by itself. */
export const CHECKED_IN = '/checkin/checked-in-sucess';

/** Leads back to the choice of passengers. */
function checkInAgain({ recordLocator, passengers }: Booking) {
  const { first = '', last = '' } = Object.values(passengers)[0]?.name ?? {};
  const query = new URLSearchParams({ pnr: recordLocator ?? '', first, last });
  return new ErrorItem({
    id: 'webcheckin-booking_already_modified',
    status: 400,
    title: 'Booking was modified in another session',
    description: 'Please retry and checkin again',
    action: 'RETRY',
    callback: () => navigation.push(`/checkin/trip-details?${query}`),
    duration: MINUTE,
  });
}

/** Checks in whoever was chosen, and tells which page shows it: the boarding passes also after a refusal. */
export function* checkPassengersIn(booking: Booking, selections: readonly CheckinSelection[]) {
  const { requests, isAutomatic } = checkinRequests(booking, selections);
  try {
    for (const request of requests) yield* call(checkIn, request);
  } catch (failure) {
    const wasModified = errorRecord(failure).statusText?.includes('BookingWasModified');
    if (wasModified) yield* put(addError(checkInAgain(booking)));
  }
  return isAutomatic ? { url: CHECKED_IN } : { url: '/checkin/boarding-pass', state: { isNewBoardingPass: true } };
}
