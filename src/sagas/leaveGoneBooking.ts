import { put } from 'typed-redux-saga';
import { addError } from '#/features/App/model/actions';
import type { ShownPage } from '#/platform/navigation';
import { BookingGone, noBookingOpen } from '#/utils/booking/bookingGone';
import { ErrorItem } from '#/utils/errorItem';

/** Leaves a page without a booking for the one where its traveller can begin anew. False after other failures. */
export function* leaveGoneBooking(failure: unknown, page: ShownPage) {
  if (failure === noBookingOpen) {
    yield* put(addError(noBookingOpen));
    page.replace('/');
    return true;
  }
  if (!(failure instanceof BookingGone)) return false;
  yield* put(addError(new ErrorItem({ ...failure, action: 'DISMISS', callback: undefined, duration: 7000 })));
  page.backTo(failure.wayOn);
  return true;
}
