import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addGstDetails } from '#/api/bookings';
import { type OpenBooking, readChanged, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { bookEarlierPayment } from '#/sagas/bookEarlierPayment';
import { answer, noNetwork, refusal } from '#/testing/startTestApp';
import type { GstContactRequest } from '#/types/travellers';
import { storageUtils } from '#/utils/storageUtils';
import { bookFare, buySeat, isAt, openPayment, pay, typeCard } from './openPayment';

const open = async (pnr: string) => await retrieveBooking({ pnr, lastName: 'Sharma' });

/** Pays, and leaves before the booking has come: the commit fails, or its answer gets lost. */
async function payAndLeave(pnr: string, buy: (booking: OpenBooking) => Promise<unknown>, isCommitted = false) {
  const app = await openPayment(pnr, buy);
  app.meet((path, carryOut) => {
    if (!path.endsWith('/makePayment')) return undefined;
    return isCommitted ? carryOut().then(noNetwork) : refusal(500);
  });
  typeCard();
  pay();
  await screen.findByText('View Details');
  await app.go('/');
  app.meet(() => undefined);
  return app;
}

const gst: GstContactRequest = {
  emailAddress: 'accounts@example.com',
  customerNumber: '07AAACV1234K1Z5',
  companyName: 'Sharma Traders',
  phoneNumbers: [],
  name: null,
  address: { lineOne: '', countryCode: 'IN' },
};

it('keeps what is to be paid within reach while it can only not be read', async () => {
  const { meet, go } = await openPayment();
  await go('/');
  meet((path) => (path.endsWith('/getCurrent') ? refusal(500) : undefined));
  await go('/booking/prepayment');
  const again = await screen.findByText('Load Again');
  meet(() => undefined);
  fireEvent.press(again);
  expect(await screen.findByText('Pay')).toBeVisible();
});

it.each([
  ['saves a free change', true],
  ['drops a free change that nobody has confirmed', false],
])('%s to a booking whose payment was never answered', async (_, isConfirmed) => {
  const { charges, go } = await payAndLeave('ONEWAY', buySeat, true);
  const trip = await readOpenBooking();
  await addGstDetails(trip, gst);
  if (isConfirmed) await readChanged(trip); // as a press does that leads to the payment
  await go('/booking/prepayment');
  await isAt('/booking/confirmation');
  expect((await open('ONEWAY')).contacts.G?.companyName).toBe(isConfirmed ? gst.companyName : undefined);
  expect(await charges()).toEqual([{ charges: 1, recordLocator: 'ONEWAY' }]);
});

it('asks for no money while the gateway can not tell whether it has arrived, but asks again', async () => {
  const { charges, go, meet, orders } = await payAndLeave('ONEWAY', buySeat);
  const [order] = orders();
  let questions = 0;
  meet((path) => (path.endsWith(String(order)) && ++questions <= 2 ? refusal(503) : undefined));
  await go('/booking/prepayment');
  expect(await screen.findByText(/could not find out yet whether your payment has arrived/)).toBeVisible();
  expect(screen.queryByText('Pay')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual([{ charges: 1, recordLocator: 'ONEWAY' }]);
});

it('calls a trip that has its money complete once it is opened', async () => {
  const { store } = await payAndLeave('ONEWAY', buySeat, true);
  expect(await storageUtils.retrieveOrdersAtBank()).toHaveLength(1);
  const trip = await open('ONEWAY');
  await store.runSaga(() => bookEarlierPayment(trip)).toPromise();
  expect(await storageUtils.retrieveOrdersAtBank()).toEqual([]);
});

it('calls a trip that has its money complete once it is asked for again', async () => {
  const { charges, meet } = await openPayment('ONEWAY', buySeat);
  meet((path, carryOut) => (path.endsWith('/makePayment') ? carryOut().then(noNetwork) : undefined));
  typeCard();
  pay();
  fireEvent.press(await screen.findByText('View Details'));
  await isAt('/booking/confirmation');
  expect(await storageUtils.retrieveOrdersAtBank()).toEqual([]);
  expect(await charges()).toEqual([{ charges: 1, recordLocator: 'ONEWAY' }]);
});

/** Pays for what is not confirmed then: the money lies on the open booking, and goes again with it. */
async function payUnconfirmed(buy: (booking: OpenBooking) => Promise<unknown>) {
  const app = await openPayment('ONEWAY', buy);
  app.meet(async (path, carryOut) => {
    if (path.endsWith('/makePayment') || path.endsWith('/commit/update')) return refusal(500);
    if (!path.endsWith('/getCurrent') || app.sentTo('/makePayment').length === 0) return undefined;
    const { data } = await (await carryOut()).json();
    const [amount, createdDate] = [data.breakdown.balanceDue, new Date().toISOString()];
    const paid = {
      code: 'JP',
      amounts: { amount, currencyCode: 'INR', collected: amount, collectedCurrencyCode: 'INR' },
    };
    const breakdown = { ...data.breakdown, balanceDue: 0 };
    return answer({ data: { ...data, breakdown, payments: [...data.payments, { ...paid, createdDate }] } });
  });
  typeCard();
  pay();
  const again = await screen.findByText('View Details');
  return { ...app, again };
}

it.each([
  ['a new booking', () => bookFare()],
  ['a trip', buySeat],
])('keeps sight of money that has reached %s which can not be confirmed', async (_, buy) => {
  const { again, go, sentTo } = await payUnconfirmed(buy);
  fireEvent.press(again);
  await waitFor(() => expect(sentTo('/commit/update')).toHaveLength(1));
  expect(await storageUtils.retrieveOrdersAtBank()).toHaveLength(1);

  await go('/');
  await go('/booking/prepayment');
  expect(await screen.findByText(/Your payment is successful/)).toBeVisible();
  expect(await storageUtils.retrieveOrdersAtBank()).toHaveLength(1);
});

it('asks for money for what was chosen after a payment that was never answered', async () => {
  const { charges, go } = await payAndLeave('RETURN', buySeat, true);
  const data = await readOpenBooking();
  await buySeat(data, 1, Object.keys(data.passengers)[1]);
  await go('/booking/prepayment');
  await screen.findByText('Pay');
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual(Array(2).fill({ charges: 1, recordLocator: 'RETURN' }));
});

it('keeps what was paid for a trip until it is open again, and takes money for another one meanwhile', async () => {
  const { charges, go, orders } = await payAndLeave('ONEWAY', buySeat);
  await buySeat(await open('RETURN'));
  await go('/booking/prepayment');
  await screen.findByText('Pay');
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual([{ charges: 1 }, { charges: 1, recordLocator: 'RETURN' }]);

  await open('ONEWAY');
  await go('/booking/prepayment');
  await waitFor(async () => expect((await charges())[0]).toEqual({ charges: 1, recordLocator: 'ONEWAY' }));
  expect(orders()).toHaveLength(2);
});

it('says at once when a new booking can not be made any more for what was paid', async () => {
  const { charges, go, orders } = await payAndLeave('ONEWAY', () => bookFare());
  await buySeat(await open('RETURN'));
  await go('/booking/prepayment');
  await screen.findByText(new RegExp(`auto refunded .* Transaction ID - ${orders()[0]}`));
  expect(await charges()).toEqual([{ charges: 1 }, { charges: 0 }]);
});

it('says what becomes of the money when the booking is asked for again and another one is open', async () => {
  const { charges, meet, orders } = await openPayment('ONEWAY', () => bookFare());
  meet((path) => (path.endsWith('/makePayment') ? refusal(500) : undefined));
  typeCard();
  pay();
  const again = await screen.findByText('View Details');
  await open('RETURN');
  fireEvent.press(again);
  await screen.findByText(new RegExp(`auto refunded .* Transaction ID - ${orders()[0]}`));
  expect(await charges()).toEqual([{ charges: 1 }]);
});

it('gives up what is refused on two visits, and says so before it takes money again', async () => {
  const { charges, go, meet, orders } = await openPayment('ONEWAY', buySeat);
  meet((path) => (path.endsWith('/makePayment') ? refusal(409) : undefined));
  typeCard();
  pay();
  await screen.findByText('Go to Home');
  await go('/');
  await go('/booking/prepayment');
  await screen.findByText(new RegExp(`auto refunded .* Transaction ID - ${orders()[0]}`));
  meet(() => undefined);
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual([{ charges: 1 }, { charges: 1, recordLocator: 'ONEWAY' }]);
});
