import { call, spawn } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';
import { makePayment } from '#/api/payments';
import { bookedPage } from '#/features/PrePayment/model/rules/paymentFlow';
import type { Booking } from '#/types/booking';
import type { StoredPaymentOrder } from '#/types/storage';
import { bookedOrders } from '#/utils/booking/bookedOrders';
import { storageUtils } from '#/utils/storageUtils';
import { confirmEmptySeats } from './confirmEmptySeats';

const paymentRequest = ({ breakdown, currencyCode }: Booking, order?: StoredPaymentOrder) => ({
  paymentGateway: {
    ...(order && { paymentMethodCode: 'JP' as const }),
    amount: order?.amount ?? breakdown.balanceDue,
    paymentFields: order ? { ORDERID: order.orderId, AUTHCD: order.paymentId } : {},
    currencyCode,
    installments: 1 as const,
  },
});

/** The money of an order has reached its booking. Whoever steps back to the bank must not be asked for it again. */
export function* endOrder({ orderId, flow }: StoredPaymentOrder, booking: Booking) {
  yield* call(storageUtils.forgetJuspayOrder, orderId);
  storageUtils.storeBookedOrder(orderId);
  bookedOrders.keep(orderId, bookedPage(booking, flow?.checkin));
}

/** Books what an order has paid for, or what costs nothing. The device keeps the order until there is a record locator. */
export function* bookOrder(booking: OpenBooking, order?: StoredPaymentOrder) {
  const { data } = yield* call(makePayment, booking, paymentRequest(booking, order));
  if (data.recordLocator && order) yield* call(endOrder, order, data);
  yield* spawn(confirmEmptySeats, data);
  return data;
}
