import { Platform } from 'react-native';
import { call, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { createOrder, readOrder } from '#/api/payments';
import { selectAppLoading, selectCurrentUserInfo, selectMetaInfo } from '#/containers/App/model/selectors';
import type { OrderRecord } from '#/types/payment';
import type { StoredPaymentOrder } from '#/types/storage';
import { EMPTY } from '#/utils/empty';
import { errorRecord } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { outcomeUnknown } from '../model/rules/messages';
import { orderCustomer, orderRequest } from '../model/rules/orderRequest';
import { isStillDue, saleOf } from '../model/rules/saleOf';
import type { OpenOrder, Sale } from '../model/types';

export function* selectUnsupportedCurrency() {
  const { unsupportedCurrency } = yield* select(selectMetaInfo);
  return unsupportedCurrency;
}

export const isStillOpen = (status: string) => ['NEW', 'CREATED'].includes(status);

const showOrder = ({ order_id, currencyConversionData }: OrderRecord) =>
  put(actions.setOrderId({ orderId: order_id, currencyConversionData }));

export function* forgetOrder() {
  yield* call(storageUtils.forgetJuspayOrder);
  yield* put(actions.setOrderId({ orderId: null, currencyConversionData: EMPTY }));
}

/** What became of an order that the device remembers; nothing when the gateway doesn't know it. */
export function* askOrder({ orderId, isHandedOver }: StoredPaymentOrder) {
  try {
    const record = yield* call(readOrder, orderId);
    yield* showOrder(record);
    return record.status;
  } catch (failure) {
    if (errorRecord(failure).status !== 404) throw isHandedOver ? outcomeUnknown : failure;
    yield* call(forgetOrder);
  }
}

/** The order that has paid for a sale, also where benefits have left nothing due since. */
export function* chargedOrder({ booking }: Sale) {
  const stored = yield* call(storageUtils.retrieveJuspayOrderId);
  if (!stored.isHandedOver || !isStillDue(stored.sale, booking)) return undefined;
  return (yield* call(askOrder, stored)) === 'CHARGED' ? stored.orderId : undefined;
}

/** Saved cards pay only the orders of their owner, so an order waits until it is known who is signed in. */
function* readMember() {
  while ((yield* select(selectAppLoading)).getUserInfo) yield* take('*');
  return yield* select(selectCurrentUserInfo);
}

function* openNewOrder(sale: Sale) {
  const user = yield* readMember();
  const record = yield* call(createOrder, orderRequest(sale, user, yield* selectUnsupportedCurrency()));
  const order: OpenOrder = {
    orderId: record.order_id,
    paymentMethodCode: 'juspay',
    clientAuthToken: record.juspay?.client_auth_token ?? '',
    os: Platform.OS,
    sale: saleOf(sale.booking),
    amount: sale.booking.breakdown.balanceDue,
    customerId: orderCustomer(sale.booking, user),
  };
  return { order, record };
}

/** The order that the next payment of the sale goes to, or the one that has paid for it already. */
export function* orderFor(sale: Sale): SagaGenerator<{ readonly order: OpenOrder; readonly isCharged: boolean }> {
  const stored = yield* call(storageUtils.retrieveJuspayOrderId);
  const customerId = orderCustomer(sale.booking, yield* readMember());
  // Whoever signs in needs an order of their own, unless money may be on its way for the first one.
  const isTheirs = stored.isHandedOver || stored.customerId === customerId;
  if (stored.orderId && isTheirs && isStillDue(stored.sale, sale.booking)) {
    const order = { ...stored, clientAuthToken: stored.clientAuthToken ?? '' };
    const status = yield* call(askOrder, stored);
    const isCharged = status === 'CHARGED';
    if (isCharged || (status && isStillOpen(status) && order.clientAuthToken)) return { order, isCharged };
  }
  const { order, record } = yield* call(openNewOrder, sale);
  // Meanwhile another tab, or a quick press of Pay, may have handed over an order of its own: that one counts.
  const latest = yield* call(storageUtils.retrieveJuspayOrderId);
  if (latest.isHandedOver && latest.orderId !== stored.orderId) return yield* call(orderFor, sale);
  yield* call(storageUtils.setJuspayOrderId, order);
  yield* showOrder(record);
  return { order, isCharged: false };
}
