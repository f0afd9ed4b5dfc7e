import { call, put } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { holdUnpaid } from '#/api/payments';
import { addError } from '#/containers/App/model/actions';
import { isRefusal } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { bookingNotHeld } from '../model/rules/messages';
import type { Sale } from '../model/types';
import { goOn } from './afterCommit';
import { isAsShown } from './isAsShown';

/** Asks for the hold. Without an answer it may have come about all the same. */
function* askForHold(bookingType: 'LTC' | 'GOVT') {
  const { orderId } = yield* call(storageUtils.retrieveJuspayOrderId);
  try {
    yield* call(holdUnpaid, orderId, bookingType);
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
  }
}

function* hold(sale: Sale, bookingType: 'LTC' | 'GOVT') {
  yield* call(askForHold, bookingType);
  const { data } = yield* call(readCurrentBooking);
  if (data.recordLocator) yield* call(goOn, sale, data);
  else yield* put(addError(bookingNotHeld));
}

/** Books a fare for officials now; it is paid for later. */
export function* holdBooking(sale: Sale, bookingType: 'LTC' | 'GOVT') {
  yield* put(actions.setLoading('redirecting', true));
  try {
    if (yield* call(isAsShown, sale)) yield* call(hold, sale, bookingType);
  } catch {
    yield* put(addError(bookingNotHeld));
  }
  yield* put(actions.setLoading('redirecting', false));
}
