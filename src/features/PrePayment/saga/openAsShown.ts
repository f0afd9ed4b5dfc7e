import { call, put } from 'typed-redux-saga';
import { addError } from '#/features/App/model/actions';
import { openWithContacts } from '#/sagas/openWithContacts';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { isHoldOver } from '#/utils/booking/fareHold';
import { isStillDue, saleOf } from '#/utils/booking/saleOf';
import { areChoicesGone, shownBooking } from '#/utils/booking/shownBooking';
import { lookupOf } from '#/utils/bookingPageQuery';
import { ErrorItem, isOutdated } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { prepaymentActions, setEarlierPayment, setPaymentBooking } from '../model/actions';
import { bookingChanged, choicesNotKept, outcomeUnknown, paymentNotStarted } from '../model/rules/messages';
import type { OpenSale, PressedSale } from '../model/types';
import { restoreBenefits } from './benefits/restore';

function* openBooking({ booking, flow }: PressedSale) {
  const atBank = yield* call(storageUtils.retrieveOrdersAtBank);
  try {
    return yield* call(openWithContacts, booking, checkinSelections(flow.checkin));
  } catch (failure) {
    if (failure instanceof ErrorItem || isOutdated(failure)) throw failure;
    throw atBank.length > 0 ? outcomeUnknown : paymentNotStarted;
  }
}

/**
 * Opens the sale that the page shows, for a payment. If it has changed since, the page shows the change instead. Nothing
 * is done for whoever has left it.
 */
export function* openAsShown(sale: PressedSale) {
  const { booking: shown } = sale;
  const booking = yield* call(openBooking, sale);
  if (!sale.page.shows()) return undefined;
  if (isHoldOver(booking)) {
    yield* put(prepaymentActions());
    return undefined;
  }
  const isSameSale = isStillDue(saleOf(shown), booking);
  if (isSameSale && booking.breakdown.balanceDue === shown.breakdown.balanceDue) {
    return { ...sale, booking } satisfies OpenSale;
  }
  if (areChoicesGone(shownBooking(shown), booking)) {
    yield* put(setEarlierPayment({ notice: choicesNotKept, trip: lookupOf(booking) }));
    return undefined;
  }
  yield* put(isSameSale ? setPaymentBooking(booking) : prepaymentActions());
  if (booking.breakdown.balanceDue > 0) yield* put(addError(bookingChanged));
  if (isSameSale) yield* call(restoreBenefits, booking);
  return undefined;
}
