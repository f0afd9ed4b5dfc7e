import type { Booking } from '#/types/booking';
import type { NewOrderRecord, OrderRecord } from '#/types/payment';
import type { SegmentSeatMap } from '#/types/seatMap';
import { DAY } from '#/utils/durations';
import { encodePassword } from '#/utils/encodePassword';
import { createBackend } from '..';
import { convenienceFeeOf } from '../domain/payments';
import { sampleReservations } from '../domain/sampleReservations';
import { approve, book, choices, readBankPage, search, type Visitor, visit } from './visit';

const now = () => new Date('2024-03-05T06:00:00Z');
const FEE = 300;
const TRAVELLERS = 3;

/** Orders what the visitor's booking costs, and has it held. */
async function order({ request }: Visitor) {
  const { data } = await request<{ data: Booking }>('GET', '/api/v1/booking/getCurrent');
  const amount = data.breakdown.balanceDue;
  const { order_id: id } = await request<NewOrderRecord>('POST', '/api/v1/payment/createJuspayOrder', {
    amount: '1.00',
    currency: 'INR',
    return_url: 'http://velora.example/payment/processJuspayTxn',
  });
  await request('POST', `/api/v1/payment/editJuspayOrder/${id}`, { amount, currency: 'INR' });
  await request('POST', '/api/v1/payment/createHoldBooking', { orderId: id });
  return { id, amount };
}

const commit = ({ request }: Visitor, ORDERID: string) =>
  request<{ data?: Booking; status?: number }>('POST', '/api/v2/payment/makePayment', {
    paymentGateway: { paymentFields: { ORDERID } },
  });

async function start() {
  const backend = createBackend({ now });
  const visitor = await visit(backend);
  const { data: found } = await search(visitor);
  await book(visitor, choices(found).slice(0, 1));
  return { visitor, approve: (id: string) => approve(backend, id), found };
}

it.each(['GOVTWO', 'ONLEAV'])('has no convenience fee for the fare of %s', (pnr) => {
  const sample = sampleReservations(now()).find(({ recordLocator }) => recordLocator === pnr);
  expect(sample && convenienceFeeOf({ ...sample, payments: [] })).toBe(0);
});

it('takes the money for an order once, and gives one booking for it however often it is asked', async () => {
  const { visitor, approve } = await start();
  const { id, amount } = await order(visitor);
  expect(await commit(visitor, id)).toMatchObject({ status: 402 });

  expect(await approve(id)).toContain('status=CHARGED');
  await approve(id);
  const { data } = await commit(visitor, id);
  expect(data).toMatchObject({
    isNewBooking: true,
    breakdown: { balanceDue: 0, totalAmount: amount + TRAVELLERS * FEE },
  });
  expect((await commit(visitor, id)).data?.recordLocator).toBe(data?.recordLocator);
  const statement = await visitor.request('GET', `/payment-gateway/statement?order_id=${id}`);
  expect(statement).toEqual([expect.objectContaining({ charges: 1, recordLocator: data?.recordLocator })]);
});

it('asks for no fee while a fare is locked, for one by traveller with the rest, and for a single one later', async () => {
  const { visitor, approve, found } = await start();
  await book(visitor, choices(found).slice(0, 1), 0, { fareLockSelected: true, fareLockCode: 'HWSF' });
  const readFee = async () => {
    const { data } = await visitor.request<{ data: { feeAmount: number } }>('GET', '/api/v1/booking/convenienceFee');
    return data.feeAmount;
  };
  for (const fee of [0, TRAVELLERS * FEE]) {
    expect(await readFee()).toBe(fee);
    const { id, amount } = await order(visitor);
    await approve(id);
    await commit(visitor, id);
    const statement = await visitor.request<unknown[]>('GET', `/payment-gateway/statement?order_id=${id}`);
    expect(statement.at(-1)).toMatchObject({ amount: amount + fee, charges: 1 });
  }
  expect(await readFee()).toBe(FEE);
});

it('gives nothing else for an order than what it was made for', async () => {
  const { visitor, approve, found } = await start();
  const { id } = await order(visitor);
  await approve(id);
  await book(visitor, choices(found).slice(1, 2));
  expect(await commit(visitor, id)).toMatchObject({ status: 409 });
});

it('charges rupees for a booking in a currency that the gateway does not take', async () => {
  const { visitor } = await start();
  const { data: found } = await search(visitor, { currency: 'THB' });
  const [keys] = choices(found);
  const passengers = { types: [{ count: 1, type: 'ADT' }] };
  await visitor.request('POST', '/api/v1/booking/create', {
    passengers,
    keys: [keys],
    currencyCode: 'THB',
    infantCount: 0,
  });
  const { id, amount } = await order(visitor);
  const record = await visitor.request<OrderRecord>(
    'GET',
    `/api/v1/payment/getCurrencyConversionDataFromOrderId/${id}`,
  );
  const baht = 2.45;
  expect(record.currencyConversionData.convertedInrAmount).toBeCloseTo(amount * baht + FEE, 0);
});

it('gives a new booking to the member who is signed in when it is paid', async () => {
  const { visitor, approve } = await start();
  await visitor.signIn({ username: '919876543210', password: encodePassword('Velora@123') });
  const { id } = await order(visitor);
  await approve(id);
  const recordLocator = (await commit(visitor, id)).data?.recordLocator;
  const { data } = await visitor.request<{ data: readonly object[] }>('GET', '/api/v1/booking/user');
  expect(data).toContainEqual(expect.objectContaining({ recordLocator }));
});

it('lets a member who has booked join the club afterwards', async () => {
  const { visitor, approve } = await start();
  await visitor.signIn({ username: '919812345678', password: encodePassword('Velora@123') });
  const { id } = await order(visitor);
  await approve(id);
  await commit(visitor, id);
  const joined = await visitor.request('POST', '/api/v1/profile/createWallet');
  expect(joined).toMatchObject({ data: { clubInfo: { clubWalletInfo: { AvailableLoyaltyPoints: 0 } } } });
});

it('takes nothing for a trip that somebody else has changed since it was opened', async () => {
  const backend = createBackend({ now });
  const orders = [];
  for (const visitor of [await visit(backend, 'family'), await visit(backend, 'family')]) {
    await visitor.request('GET', '/api/v1/booking/retrieveBookingByPNR?recordLocator=ONHOLD&lastName=Sharma');
    orders.push({ visitor, ...(await order(visitor)) });
  }
  const outcomes = [];
  for (const { visitor, id } of orders) {
    const back = await approve(backend, id);
    outcomes.push([back?.includes('CHARGED'), (await commit(visitor, id)).data?.breakdown.balanceDue]);
  }
  expect(outcomes).toEqual([
    [true, 0],
    [false, undefined],
  ]);
  const [, second] = orders;
  expect(await second?.visitor.request('POST', '/api/v2/booking/commit/update')).toMatchObject({
    statusText: 'nsk-server:BookingWasModified',
  });
});

const takeSeat = async ({ request }: Visitor) => {
  const { data: maps } = await request<{ data: SegmentSeatMap[] }>('GET', '/api/v1/booking/allSeatMaps');
  const seats = Object.values(maps[0]?.rows ?? {}).flat();
  const free = seats.find(({ availability, unitKey }) => availability === 5 && unitKey);
  await request('POST', `/api/v1/booking/seat/assign?passengerKey=passenger1&unitKey=${free?.unitKey}`);
};

it('books no unpaid seat together with the contacts of those who check in', async () => {
  const visitor = await visit(createBackend({ now }));
  const seatsAt = async (path: string) => {
    const { data } = await visitor.request<{ data: Booking }>('GET', `/api/v1/booking/${path}`);
    return data.journeys[0]?.segments[0]?.passengerSegment.passenger1?.seats.length;
  };
  const trip = 'retrieveBookingByPNR?recordLocator=OPENED&lastName=Sharma';
  expect(await seatsAt(trip)).toBe(0);
  await takeSeat(visitor);
  await visitor.request('POST', '/api/v1/booking/updateBookingContactDetailsAndSsrs', {
    contactDetails: { passenger1: { emailAddress: 'priya@example.com', travelDocuments: {} } },
  });
  expect([await seatsAt('getCurrent'), await seatsAt(trip)]).toEqual([1, 0]);
});

it.each([
  ['a new booking whose flight has left', undefined, 30],
  ['a held fare whose time is over', 'ONHOLD', 3],
  ['a seat on a flight that has left', 'ONEWAY', 60],
])('takes no money for %s while the page of the bank was open', async (_, recordLocator, days) => {
  let time = now().getTime();
  const backend = createBackend({ now: () => new Date(time) });
  const visitor = await visit(backend);
  if (recordLocator)
    await visitor.request('GET', `/api/v1/booking/retrieveBookingByPNR?recordLocator=${recordLocator}&lastName=Sharma`);
  else await book(visitor, choices((await search(visitor)).data).slice(0, 1));
  if (recordLocator === 'ONEWAY') await takeSeat(visitor);
  const { id } = await order(visitor);
  expect(await readBankPage(backend, id)).toMatch(/INR [1-9]/);
  time += days * DAY;
  expect(await approve(backend, id)).toContain('status=AUTHENTICATION_FAILED');
});
