import { call } from 'typed-redux-saga';
import { type OpenBooking, openShown } from '#/api/openBooking';
import { readOrder } from '#/api/payments';
import { isBooked, isSoldFor } from '#/utils/booking/saleOf';
import { storageUtils } from '#/utils/storageUtils';
import { bookOrder, endOrder } from './bookOrder';

/** A trip may have been paid for while another one was open. Gives the trip as it is once that is booked. */
export function* bookEarlierPayment(trip: OpenBooking) {
  try {
    const orders = yield* call(storageUtils.retrieveOrdersAtBank);
    for (const order of orders.filter(({ sale }) => isSoldFor(sale, trip))) {
      if (isBooked(order.sale, trip)) {
        yield* call(endOrder, order, trip); // only the answer was lost
        continue;
      }
      const { status } = yield* call(readOrder, order.orderId);
      if (status !== 'CHARGED') continue;
      const { recordLocator } = yield* call(bookOrder, trip, order);
      if (recordLocator) return yield* call(openShown, trip);
    }
  } catch {
    // The device keeps the order, and the home page tells of it.
  }
  return trip;
}
