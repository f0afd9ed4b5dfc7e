import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { addGC } from '#/api/benefits';
import { commitBooking } from '#/api/bookings';
import { readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { standInSdk } from '#/platform/paymentSdkStandIn';
import { answer, noNetwork, refusal } from '#/testing/startTestApp';
import type { StoredPaymentOrder } from '#/types/storage';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { bookingChanged, nothingStored, paymentNotStarted } from '../model/rules/messages';
import { buySeat, GOOD_CARD, isAt, openPayment, pay, SDK, typeCard } from './openPayment';

const REFUSED_CARD = '4000000000000002';

function pauseRequests() {
  let release = () => {};
  const pause = new Promise<undefined>((resolve) => {
    release = () => resolve(undefined);
  });
  return { pause, release: () => release() };
}

const paidOnce = [{ charges: 1, recordLocator: 'ONHOLD' }];

it('pays once by card, however often Pay is pressed, and tells the number to nobody but the gateway', async () => {
  const { charges, sentTo, state } = await openPayment();
  typeCard();
  pay();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);

  expect(sentTo(SDK)).toHaveLength(1);
  expect(JSON.stringify(sentTo('').filter((body) => !sentTo(SDK).includes(body)))).not.toContain(GOOD_CARD);
  expect(JSON.stringify(state())).not.toContain(GOOD_CARD);
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(stored)).not.toContain(GOOD_CARD);
});

it('orders what is due with the fee, changes that no more, and has the bank lead back to the web site', async () => {
  const { orders, sentTo, state } = await openPayment();
  const { currentBooking, convenienceFee } = state().prePayment ?? {};
  const total = (currentBooking?.breakdown?.balanceDue ?? 0) + (convenienceFee?.feeAmount ?? 0);
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  const return_url = 'https://www.velora.example/payment/processJuspayTxn';
  expect(sentTo('/createJuspayOrder')).toMatchObject([{ amount: total.toFixed(2), return_url }]);
  expect(sentTo(`/editJuspayOrder/${orders()[0]}`)).toEqual([
    expect.not.objectContaining({ amount: expect.anything() }),
  ]);
});

it.each([
  ['alone', 'while the page loads', true],
  ['with the fee that the page shows', 'at Pay', false],
])('takes the price %s where the fee can not be learned %s', async (_price, _when, isUnknown) => {
  const { charges, go, meet, sentTo, state } = await openPayment();
  const { currentBooking, convenienceFee } = state().prePayment ?? {};
  const fee = isUnknown ? 0 : (convenienceFee?.feeAmount ?? 0);
  const total = (currentBooking?.breakdown?.balanceDue ?? 0) + fee;
  const refuseFee = () => meet((path) => (path.endsWith('/convenienceFee') ? refusal(500) : undefined));
  await go('/');
  if (isUnknown) refuseFee();
  await go('/booking/prepayment');
  await screen.findByText(/Reference Id: VL/);
  refuseFee();
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect((await charges()).at(-1)).toEqual(paidOnce[0]);
  expect(sentTo('/createJuspayOrder').at(-1)).toMatchObject({ amount: total.toFixed(2) });
});

it('makes a new order for a changed price while the fee is unknown: the gateway would add one that nobody has seen', async () => {
  const { go, meet, orders, sentTo, state } = await openPayment();
  await go('/');
  meet((path) => (path.endsWith('/convenienceFee') ? refusal(500) : undefined));
  await go('/booking/prepayment');
  await screen.findByText(/Reference Id: VL/);
  const { orderId } = state().prePayment ?? {};
  await buySeat(await readOpenBooking());
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList).toContainEqual(bookingChanged));
  const due = state().prePayment?.currentBooking.breakdown?.balanceDue;
  pay();
  await isAt('/booking/confirmation');
  expect(orders()).not.toContain(orderId);
  expect(sentTo(`/editJuspayOrder/${orderId}`)).toEqual([]);
  expect(sentTo('/createJuspayOrder').at(-1)).toMatchObject({ amount: due?.toFixed(2) });
});

it('names a changed price, without the fee, until the gateway has answered', async () => {
  const { charges, meet, orders, sentTo, state } = await openPayment();
  await buySeat(await readOpenBooking());
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList).toContainEqual(bookingChanged));
  const amount = state().prePayment?.currentBooking.breakdown?.balanceDue;
  meet((path, carryOut) => (path.includes('/editJuspayOrder/') ? carryOut().then(noNetwork) : undefined));
  pay();
  await waitFor(() => expect(state().app.errorList).toContainEqual(paymentNotStarted));
  meet(() => undefined);
  pay();
  await isAt('/booking/confirmation');
  expect(sentTo(`/editJuspayOrder/${orders()[0]}`)).toMatchObject([{ amount }, { amount }]);
  expect(await charges()).toEqual(paidOnce);
});

it('renews a session that the device knows before it makes an order, which does not depend on that', async () => {
  const { go, meet, sentTo, until } = await openPayment();
  expect(sentTo('/token')).toHaveLength(2);
  const orderAnew = async () => {
    await go('/');
    await storageUtils.clearJuspayOrderId();
    await go('/booking/prepayment');
    await until(({ prePayment }) => prePayment?.orderId);
  };
  meet((path) => (path.endsWith('/token') ? refusal(500) : undefined));
  await orderAnew();
  expect(sentTo('/token')).toHaveLength(3);
  storageUtils.forgetToken();
  await orderAnew();
  expect(sentTo('/token')).toHaveLength(3);
  expect(sentTo('/createJuspayOrder')).toHaveLength(3);
});

it('sends nobody to the bank before the device has noted the order and the session', async () => {
  const { charges, sentTo, state } = await openPayment();
  const order = await storageUtils.retrieveJuspayOrderId();
  await storageUtils.setJuspayOrderId({ ...(order as StoredPaymentOrder), isHandedOver: true, handedOverAt: 1 });
  const full = jest.spyOn(storage, 'save').mockRejectedValue(new Error('No room left'));
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList).toContainEqual(nothingStored));
  expect(sentTo(SDK)).toEqual([]);
  full.mockRestore();
  storageUtils.forgetToken();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
  expect(await storageUtils.retrieveToken()).toBe(state().app.authorizationToken.value);
});

it('asks what became of an order that the payment SDK calls failed: it may have been charged', async () => {
  const { charges, meet } = await openPayment();
  meet((path, carryOut) => (path === SDK ? carryOut().then(noNetwork) : undefined));
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

/** Pays in a way that ends only after the gateway has answered. */
async function payLate(meanwhile?: () => Promise<unknown>, card = GOOD_CARD) {
  const { charges, meet, orders, sentTo, state } = await openPayment();
  meet((path) => (path === SDK ? answer({ status: 'CREATED', orderId: orders()[0] }) : undefined));
  typeCard(card);
  pay();
  await waitFor(() => expect(sentTo(SDK)).toHaveLength(1));
  await waitFor(() => expect(state().prePayment?.loading.redirecting).toBe(false));
  expect(state().app.errorList).toEqual([]);

  meet(() => undefined);
  await meanwhile?.();
  const [request] = sentTo(SDK);
  const outcome = await fetch(`http://velora.example${SDK}`, { method: 'POST', body: JSON.stringify(request) });
  const payload = { ...(await outcome.json()), orderId: orders()[0] };
  const events = [
    'not JSON',
    ...[null, payload].map((told) => JSON.stringify({ event: 'process_result', payload: told })),
  ];
  for (const event of events) act(() => DeviceEventEmitter.emit('HyperEvent', event));
  return { charges, sentTo, state };
}

it('books a payment that is charged after it has ended', async () => {
  const { charges } = await payLate();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

async function payWithRefusedCard() {
  const page = await openPayment();
  typeCard(REFUSED_CARD);
  pay();
  return page;
}

it.each([
  ['a card was refused', payWithRefusedCard],
  ['a payment has failed after all', () => payLate(undefined, REFUSED_CARD)],
])('says that %s, and makes a new order for the next one', async (_, fail) => {
  const { charges, state } = await fail();
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'payment_failure' }));
  await screen.findByText(/Reference Id: VL/);
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual([{ charges: 0 }, ...paidOnce]);
});

it('books no other trip for a payment that is charged late', async () => {
  const { charges, sentTo } = await payLate(() => retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(sentTo('/makePayment')).toEqual([]);
  expect(await charges()).toEqual([{ charges: 1 }]);
  expect(await storageUtils.retrieveOrdersAtBank()).toHaveLength(1);
});

it('leaves the page free once the payment SDK has the order, and takes no second one meanwhile', async () => {
  const { charges, meet, sentTo, state } = await openPayment();
  const { release, pause } = pauseRequests();
  meet((path) => (path === SDK ? pause : undefined));
  typeCard();
  pay();
  await waitFor(() => expect(sentTo(SDK)).toHaveLength(1));
  await waitFor(() => expect(state().prePayment?.loading.redirecting).toBe(false));
  pay();
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'payment_under_way' }));
  expect(sentTo(SDK)).toHaveLength(1);
  release();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

it('books a payment whose traveller has left the page, and leaves them where they are', async () => {
  const { charges, go, meet, sentTo } = await openPayment();
  const { release, pause } = pauseRequests();
  meet((path) => (path === SDK ? pause : undefined));
  typeCard();
  pay();
  await waitFor(() => expect(sentTo(SDK)).toHaveLength(1));
  await go('/');
  release();
  await waitFor(async () => expect(await charges()).toEqual(paidOnce));
  expect(navigation.location().pathname).toBe('/');
});

it('tells nothing of a payment that ends late on the page of the next one', async () => {
  const { go, meet, sentTo, state } = await openPayment();
  const { release, pause } = pauseRequests();
  meet((path) => (path.endsWith('/makePayment') ? pause.then(() => refusal(500)) : undefined));
  typeCard();
  pay();
  await waitFor(() => expect(sentTo('/makePayment')).toHaveLength(1));
  await go('/');
  await buySeat(await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' }));
  await go('/booking/prepayment');
  release();
  await waitFor(() => expect(state().prePayment?.currentBooking.recordLocator).toBe('ONEWAY'));
  expect(state().prePayment).toMatchObject({ retryPayment: false, paymentErrorMessage: null });
});

it('says when the payment SDK is not ready, and takes the next press', async () => {
  const { charges, state } = await openPayment();
  jest.spyOn(standInSdk, 'isInitialised').mockResolvedValueOnce(false);
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'sdk_not_ready' }));
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

it.each([
  ['was refused', async () => refusal(500), /Transaction ID - VL/],
  [
    'has no record locator yet',
    async () => answer({ data: { ...(await readOpenBooking()), recordLocator: null } }),
    /Your payment is successful/,
  ],
])('asks for a paid booking that %s again instead of charging anew', async (_, commit, notice) => {
  const { charges, go, meet } = await openPayment();
  meet((path) => (path.endsWith('/makePayment') ? commit() : undefined));
  typeCard();
  pay();
  await screen.findByText(notice);
  await go('/');
  meet(() => undefined);
  await go('/booking/prepayment');
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

it.each([
  ['before Pay', '/booking/getCurrent'],
  ['while the payment begins', '/convenienceFee'],
])('takes no money when the price has changed %s, and shows the new one', async (_, request) => {
  const { charges, meet, orders, state } = await openPayment();
  const due = () => state().prePayment?.currentBooking.breakdown?.balanceDue ?? 0;
  const before = due();
  meet(async (path) => {
    if (!path.endsWith(request)) return;
    meet(() => undefined);
    await buySeat(await readOpenBooking());
  });
  typeCard();
  pay();
  await waitFor(() => expect(due()).toBeGreaterThan(before));
  expect(orders()).toEqual([]);
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});

it('takes no money when the convenience fee has changed meanwhile, and shows the new one', async () => {
  const { meet, sentTo, state } = await openPayment();
  meet((path) => (path.endsWith('/convenienceFee') ? answer({ data: { feeAmount: 450 } }) : undefined));
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'convenience_fee' }));
  expect(state().prePayment?.convenienceFee.feeAmount).toBe(450);
  expect(sentTo(SDK)).toEqual([]);
});

it('keeps the order that another tab has handed to the bank while this page made one of its own', async () => {
  const { go, meet, sentTo, state } = await openPayment();
  const order = await storageUtils.retrieveJuspayOrderId();
  await go('/');
  await storageUtils.forgetJuspayOrder(order.orderId ?? '');
  const { release, pause } = pauseRequests();
  meet((path) => (path.endsWith('/createJuspayOrder') ? pause : undefined));
  await go('/booking/prepayment');
  await waitFor(() => expect(sentTo('/createJuspayOrder')).toHaveLength(2));
  await storageUtils.setJuspayOrderId({ ...(order as StoredPaymentOrder), isHandedOver: true });
  release();
  await waitFor(() => expect(state().prePayment?.loading.creatingOrder).toBe(false));
  expect(await storageUtils.retrieveJuspayOrderId()).toMatchObject({ orderId: order.orderId, isHandedOver: true });
});

it('takes no money for what was booked meanwhile in another tab', async () => {
  const { orders } = await openPayment();
  const booking = await readOpenBooking();
  const card = { index: 0, cardNumber: '47231345893633', cardPIN: '123456', notes: '', currencyCode: 'INR' } as const;
  const { balanceDue } = booking.breakdown;
  await addGC(booking, { ...card, amount: balanceDue, billAmount: balanceDue });
  await commitBooking(booking);
  typeCard();
  pay();
  await isAt('/trips/details');
  expect(orders()).toEqual([]);
});

it('pays for the trip that it shows, though another tab has gone on to another one', async () => {
  const { charges } = await openPayment();
  await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(paidOnce);
});
