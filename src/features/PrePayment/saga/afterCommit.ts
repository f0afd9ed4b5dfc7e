import { call, put, select } from 'typed-redux-saga';
import { handOverConfirmed } from '#/api/openBooking';
import { resetUserBookings } from '#/features/Home/model/actions';
import { bookEarlierPayment } from '#/sagas/bookEarlierPayment';
import { checkPassengersIn } from '#/sagas/checkPassengersIn';
import type { Booking } from '#/types/booking';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { isMoneyBack, refundNotice } from '#/utils/booking/refunds';
import { lookupOf } from '#/utils/bookingPageQuery';
import * as actions from '../model/actions';
import { selectPrePayment } from '../model/selectors';
import type { OpenSale, PressedSale } from '../model/types';

/** Checks in whoever paid on the way to their boarding pass, and tells where that leads. */
function* finishCheckin({ flow: { checkin } }: PressedSale, booking: Booking) {
  return yield* call(checkPassengersIn, booking, checkinSelections(checkin));
}

/** After a return from the bank the page isn't drawn yet, and has no use for its ways of paying now. */
function* isPageDrawn() {
  return (yield* select(selectPrePayment)).currentBooking.journeys !== undefined;
}

function* showBooked(booking: Booking) {
  if (yield* isPageDrawn()) yield* put(actions.setPaymentBooking(booking));
  yield* put(resetUserBookings());
}

/** Leads on from a sale that came without anything to pay. Whoever gets money back for a change reads of it here. */
export function* goOn(sale: PressedSale, booking: Booking) {
  yield* call(showBooked, booking);
  if (isMoneyBack(sale.booking, booking)) {
    yield* put(actions.setEarlierPayment({ notice: refundNotice, trip: lookupOf(booking) }));
  } else if (sale.page.shows()) {
    handOverConfirmed(booking);
    sale.page.replace(sale.flow.redirect.url);
  }
}

/** Leads on from a booking that is paid. */
export function* finish(sale: PressedSale, booking: Booking) {
  yield* call(showBooked, booking);
  const { url } = sale.flow.redirect;
  const next = sale.flow.checkin.isCheckinFlow ? yield* finishCheckin(sale, booking) : { url, state: undefined };
  if (sale.page.shows()) {
    handOverConfirmed(booking);
    sale.page.push(next.url, next.state);
  }
  // Who has come back meanwhile finds it paid.
  else if (yield* isPageDrawn()) yield* put(actions.prepaymentActions());
}

/** The same where only the answer to a payment was lost. Until the booking is confirmed, the device keeps the order. */
export function* finishPaid(sale: OpenSale, booking: Booking) {
  yield* call(bookEarlierPayment, sale.booking);
  yield* call(finish, sale, booking);
}
