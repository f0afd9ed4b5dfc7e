import { call, put } from 'typed-redux-saga';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import { isRefusal } from '#/utils/errorItem';
import { prepaymentActions, setPaymentBooking } from '../../model/actions';
import { hasOtherBenefits } from '../../model/benefits/rules/benefits';

/** Without the booking nobody knows what is due: the page then opens anew. */
function* readBooking(before: OpenBooking) {
  try {
    return yield* call(readChanged, before);
  } catch (failure) {
    yield* put(prepaymentActions());
    throw failure;
  }
}

/**
 * Shows the booking as a request leaves it. Only a refusal says that the request did nothing: after any other failure
 * the booking itself tells.
 */
export function* changeBooking(before: OpenBooking, request: () => Promise<Booking | undefined>) {
  let answer: Booking | undefined;
  let failure: unknown;
  try {
    answer = yield* call(request);
  } catch (caught) {
    if (isRefusal(caught)) throw caught;
    failure = caught;
  }
  const booking = answer ?? (yield* call(readBooking, before));
  yield* put(setPaymentBooking(booking));
  if (failure && !hasOtherBenefits(before, booking)) throw failure;
  return booking;
}
