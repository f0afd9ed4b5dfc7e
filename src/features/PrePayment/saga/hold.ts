import { call, put } from 'typed-redux-saga';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { holdUnpaid } from '#/api/payments';
import { addError } from '#/features/App/model/actions';
import { ErrorItem, isRefusal } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { bookingNotHeld } from '../model/rules/messages';
import type { OpenSale, PressedSale } from '../model/types';
import { goOn } from './afterCommit';
import { openAsShown } from './openAsShown';

/** Asks for the hold. Without an answer it may have come about all the same. */
function* askForHold(booking: OpenBooking, bookingType: 'LTC' | 'GOVT') {
  const { orderId } = yield* call(storageUtils.retrieveJuspayOrderId);
  try {
    yield* call(holdUnpaid, booking, orderId, bookingType);
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
  }
}

function* hold(sale: OpenSale, bookingType: 'LTC' | 'GOVT') {
  yield* call(askForHold, sale.booking, bookingType);
  const booking = yield* call(readChanged, sale.booking);
  if (booking.recordLocator) yield* call(goOn, sale, booking);
  else yield* put(addError(bookingNotHeld));
}

/** Books a fare for officials now; it is paid for later. */
export function* holdBooking(sale: PressedSale, bookingType: 'LTC' | 'GOVT') {
  yield* put(actions.setLoading('redirecting', true));
  try {
    const open = yield* call(openAsShown, sale);
    if (open) yield* call(hold, open, bookingType);
  } catch (failure) {
    yield* put(addError(failure instanceof ErrorItem ? failure : bookingNotHeld));
  }
  yield* put(actions.setLoading('redirecting', false));
}
