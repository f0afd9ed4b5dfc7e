import { Platform } from 'react-native';
import { call, delay, put, race, type SagaGenerator, select } from 'typed-redux-saga';
import { findOpenBooking } from '#/api/openBooking';
import { createOrder, editOrder, type PayingReference, readOrder } from '#/api/payments';
import { selectFeatureConfig, selectMetaInfo } from '#/features/App/model/selectors';
import { knownMember } from '#/sagas/knownMember';
import { renewSession } from '#/sagas/renewSession';
import type { OrderRecord } from '#/types/payment';
import type { StoredPaymentOrder } from '#/types/storage';
import { isStillDue, isUnbooked, saleOf } from '#/utils/booking/saleOf';
import { EMPTY } from '#/utils/empty';
import { errorRecord } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { memberIn } from '../model/findUnfinishedPayment';
import { outcomeUnknown, paymentNotStarted } from '../model/rules/messages';
import { orderCurrency, orderCustomer, orderRequest } from '../model/rules/orderRequest';
import type { OpenOrder, OpenSale, Sale } from '../model/types';

// The life of an order. The device keeps it until its money has found a booking.
//
//   new          made here when the page opens (`open.ts`) or at Pay, for the price that the page shows
//   at the bank  `pay.ts` notes it, and its traveller leaves; who steps back pays the same order
//   charged      the gateway says so: to `pay.ts`, or to `earlierPayments.ts` where the page opens anew
//   booked       by `commit.ts`; `commitAgain.ts` asks once more, `sagas/bookEarlierPayment.ts` where its trip is opened
//   refused      by the bank: `pay.ts` or `earlierPayments.ts` forgets it, and the next payment gets a new one
//   given up     charged for what can't be booked any more: `earlierPayments.ts` says that the money comes back

export function* selectUnsupportedCurrency() {
  const { unsupportedCurrency } = yield* select(selectMetaInfo);
  return unsupportedCurrency;
}

export const isOrderOpen = (status: string) => ['NEW', 'CREATED'].includes(status);

const showOrder = ({ order_id, currencyConversionData }: OrderRecord) =>
  put(actions.setOrderId({ orderId: order_id, currencyConversionData }));

export function* forgetOrder(orderId: string) {
  yield* call(storageUtils.forgetJuspayOrder, orderId);
  yield* put(actions.setOrderId({ orderId: null, currencyConversionData: EMPTY }));
}

/** What became of an order that the device remembers; nothing when the gateway doesn't know it. */
export function* askOrder({ orderId, isHandedOver }: Pick<StoredPaymentOrder, 'orderId' | 'isHandedOver'>) {
  try {
    const record = yield* call(readOrder, orderId);
    yield* showOrder(record);
    return record.status;
  } catch (failure) {
    if (errorRecord(failure).status !== 404) throw isHandedOver ? outcomeUnknown : failure;
    yield* call(forgetOrder, orderId);
  }
}

/** Where a sale may have been paid already. */
function* ordersAtBank({ booking }: Sale) {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  return orders.filter(({ sale }) => isUnbooked(sale, booking));
}

/** The order that has paid for a sale, also where benefits have left nothing due since. */
export function* chargedOrder(sale: Sale) {
  for (const order of yield* call(ordersAtBank, sale)) {
    if ((yield* call(askOrder, order)) === 'CHARGED') return order;
  }
  return undefined;
}

const RENEWAL_PATIENCE = 5000;

/** The session has to last until the bank leads back. Without the stored token, a new one would take its place. */
function* prolongSession(): SagaGenerator<void> {
  try {
    if (yield* call(storageUtils.retrieveToken))
      yield* race({ renewed: call(renewSession, { isAhead: true }), late: delay(RENEWAL_PATIENCE) });
  } catch {
    // The next request tells of a session that has ended.
  }
}

/** Saved cards pay only the orders of their owner, so an order waits until it is known who is signed in. */
function* openNewOrder(sale: OpenSale) {
  const user = yield* knownMember();
  yield* prolongSession();
  const record = yield* call(createOrder, sale.booking, orderRequest(sale, user, yield* selectUnsupportedCurrency()));
  // The session may have gone on to another booking on the way here: the order would be for that one.
  if (!(yield* call(findOpenBooking, sale.booking))) throw paymentNotStarted;
  const order: OpenOrder = {
    orderId: record.order_id,
    paymentMethodCode: 'juspay',
    clientAuthToken: record.juspay?.client_auth_token ?? '',
    os: Platform.OS,
    sale: saleOf(sale.booking),
    amount: sale.booking.breakdown.balanceDue,
    fee: sale.fee ?? 0,
    customerId: orderCustomer(sale.booking, user),
    member: memberIn(user),
  };
  return { order, record };
}

/** Whether the order was last told what the page shows. */
const isPriceTold = ({ amount, fee }: StoredPaymentOrder, { booking, fee: shownFee = 0 }: Sale) =>
  amount === booking.breakdown.balanceDue && fee === shownFee;

/** Tells the gateway who takes the money, and what is due where that has changed: the backend adds the convenience fee. */
export function* updateOrder<T extends StoredPaymentOrder>(sale: OpenSale, order: T, reference?: PayingReference) {
  const { orderId } = order;
  const { booking, fee = 0 } = sale;
  const currency = orderCurrency(booking, yield* selectUnsupportedCurrency());
  const amount = booking.breakdown.balanceDue;
  const isChanged = !isPriceTold(order, sale);
  if (isChanged) yield* call(storageUtils.setJuspayOrderId, { ...order, amount: undefined });
  yield* call(editOrder, booking, { orderId, ...reference, currency, ...(isChanged && { amount }) });
  return { ...order, amount, fee };
}

/**
 * An order can get another price only while the convenience fee is known: the backend would add one that nobody was shown.
 * Without it a new order takes its place, but not that of one which may still be paid at the bank.
 */
function canPay(order: StoredPaymentOrder, sale: Sale) {
  if (sale.fee !== undefined || isPriceTold(order, sale)) return true;
  if (order.isHandedOver) throw paymentNotStarted;
  return false;
}

/** The orders that the device keeps for a sale. Whoever signs in needs one of their own, unless money may be on its way. */
function* keptOrders(sale: Sale) {
  const atBank = yield* call(ordersAtBank, sale);
  const latest = yield* call(storageUtils.retrieveJuspayOrderId);
  const customerId = orderCustomer(sale.booking, yield* knownMember());
  const isUsable = latest.orderId && !latest.isHandedOver && latest.customerId === customerId;
  return isUsable ? [...atBank, latest] : atBank;
}

/** The order that the next payment of the sale goes to, or the one that has paid for it already. */
export function* orderFor(sale: OpenSale): SagaGenerator<{ readonly order: OpenOrder; readonly isCharged: boolean }> {
  const kept = yield* call(keptOrders, sale);
  for (const order of kept) {
    const { clientAuthToken = '', sale: sold } = order;
    const status = yield* call(askOrder, order);
    const isCharged = status === 'CHARGED';
    const canBePaid = Platform.OS === 'web' || clientAuthToken;
    const isOpen = status && isOrderOpen(status) && canBePaid && isStillDue(sold, sale.booking);
    if (isCharged || (isOpen && canPay(order, sale))) return { order: { ...order, clientAuthToken }, isCharged };
  }
  const { order, record } = yield* call(openNewOrder, sale);
  // Meanwhile another tab, or a quick press of Pay, may have handed over an order of its own: that one counts.
  const atBank = yield* call(ordersAtBank, sale);
  if (atBank.some(({ orderId }) => kept.every((known) => known.orderId !== orderId)))
    return yield* call(orderFor, sale);
  yield* call(storageUtils.setJuspayOrderId, order);
  yield* showOrder(record);
  return { order, isCharged: false };
}

/** The order is wanted ahead of Pay for its reference and its exchange rate; without one, Pay makes it. */
export function* prepareOrder(sale: OpenSale) {
  const { disableJuspay } = yield* select(selectFeatureConfig);
  if (disableJuspay || sale.booking.breakdown.balanceDue <= 0) return;
  yield* put(actions.setLoading('creatingOrder', true));
  try {
    yield* call(orderFor, sale);
  } catch {
    // The page says where its rate is missing.
  }
  yield* put(actions.setLoading('creatingOrder', false));
}
