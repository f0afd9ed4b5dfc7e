import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { sampleOf } from '#/utils/booking/__tests__/samples';
import { getSpecialCategorySsrFromBooking } from '#/utils/booking/classification';
import { isBookingInModifyFlow } from '../../workshop/bookingRules/classification';
import { createBackend } from '..';
import { toBooking } from '../domain/bookingRecord';
import { cancelJourney } from '../domain/cancelling';
import { createBooking } from '../domain/createBooking';
import { faresOf } from '../domain/fares';
import { segmentKeyOf } from '../domain/flightRecords';
import { journeysOn } from '../domain/journeys';
import { rebook } from '../domain/rebooking';
import { commit, type Order, payment, reserve, sellSsrs } from '../domain/selling';
import { splitBooking } from '../domain/splitBooking';
import { Visitors } from '../visitors';
import { visit } from './visit';

const now = new Date('2024-03-01T06:00:00Z');

function orderOn(date: string, origin = 'DEL', destination = 'BOM'): Order {
  const request = { passengerTypes: ['SNCT' as const], currency: 'INR', category: 'SNTZ', today: '2024-03-01' };
  const journeys = journeysOn(origin, destination, date)
    .slice(0, 1)
    .flatMap((journey) =>
      faresOf(journey, request)
        .slice(0, 1)
        .map((fare) => ({ journey, fare })),
    );
  return { ...request, journeys, infants: 0, currencyCode: 'INR' };
}

test('a change costs its fee and keeps the special fare; the new journey is marked until the change is paid', () => {
  const reserved = reserve(orderOn('2024-03-20'), now);
  const booked = toBooking(reserved, now);
  const paid = commit({ ...reserved, payments: [payment(booked.breakdown.totalAmount, 'INR', now)] }, 'ABC123', now);
  const changed = rebook(paid, orderOn('2024-03-21'), now);

  const booking = toBooking(changed, now);
  const fareOf = ({ breakdown }: typeof booking) =>
    breakdown.journeyTotals.totalAmount + breakdown.journeyTotals.totalTax;
  expect(booking.breakdown.balanceDue).toBe(fareOf(booking) - fareOf(booked) + 3000);
  expect(getSpecialCategorySsrFromBooking(booking)).toBe('SNCT');
  expect(isBookingInModifyFlow(booking)).toBe(true);

  const isMarked = (reservation: typeof changed) => toBooking(reservation, now).journeys[0]?.segments[0]?.isConfirming;
  expect([isMarked(paid), isMarked(changed), isMarked(commit(changed, 'ABC123', now))]).toEqual([false, true, false]);
});

test('what helps a traveller moves along with the flight, a meal does not', () => {
  const [journey] = sampleOf('ONEWAY').journeys;
  const segmentKeys = journey?.flights.map(segmentKeyOf) ?? [];
  const order = (ssrCode: string) => ({ passengerKey: 'passenger1', ssrCode, segmentKeys, amount: 0, note: 'Aid' });
  const booked = commit(sellSsrs(sampleOf('ONEWAY'), ['WCHS', 'DEAF', 'VGML'].map(order), now), 'ONEWAY', now);
  const [moved] = toBooking(rebook(booked, orderOn('2024-03-21'), now), now).journeys;
  const ssrs = moved?.segments[0]?.passengerSegment.passenger1?.ssrs.map(({ ssrCode, note }) => [ssrCode, note]);
  expect(ssrs).toEqual([
    ['WCHS', 'Aid'],
    ['DEAF', 'Aid'],
  ]);
});

test('a changed flight is refused when it does not leave time for the one that is kept', () => {
  const order = orderOn('2024-03-20');
  const journeys = [...order.journeys, ...orderOn('2024-03-22', 'BOM', 'DEL').journeys];
  const booked = commit(reserve({ ...order, journeys }, now), 'ABC123', now);
  const changeTo = (date: string) =>
    createBooking(
      {
        passengers: { types: [{ count: 1, type: 'SNCT' }] },
        keys: orderOn(date).journeys.map(({ journey: { journeyKey }, fare: { fareAvailabilityKey } }) => ({
          journeyKey,
          fareAvailabilityKey,
        })),
        currencyCode: 'INR',
        infantCount: 0,
        specialCategory: 'SNTZ',
      },
      booked,
      now,
    );
  expect(changeTo('2024-03-21')).toHaveProperty('reservation');
  expect(changeTo('2024-03-23')).toEqual({ obstacle: 'nsk-server:JourneysOverlap' });
});

test('a flight that has left is neither cancelled nor paid back, and nothing is sold for it', async () => {
  const { request } = await visit(createBackend({ now: () => now }));
  const open = '/api/v1/booking/retrieveBookingByPNR?recordLocator=MIDWAY&lastName=Sharma';
  const { data } = await request<{ data: Booking }>('GET', open);
  const [flown, back] = data.journeys.map(({ journeyKey }) => journeyKey);
  const cancel = (journeyKey = '') => request('POST', '/api/v1/booking/cancelWithVoucher', { journeyKey });
  const offers = await request<AvailableSsrTable>('POST', '/api/v1/booking/ssrsForBooking', { currencyCode: 'INR' });
  expect(Object.keys(offers.baggage ?? {})).toEqual([back]);
  expect(await cancel(flown)).toMatchObject({ status: 500 });
  expect(await cancel(back)).toHaveProperty('data');
});

test('a refund that is credited can be spent', async () => {
  const { request } = await visit(createBackend({ now: () => now }));
  const open = '/api/v1/booking/retrieveBookingByPNR?recordLocator=CREDIT&lastName=Sharma';
  const { journeys } = (await request<{ data: Booking }>('GET', open)).data;
  const readCredit = () =>
    request<{ data: { amount: number } }>('POST', '/api/v2/payment/pnrCredit?recordLocator=CREDIT', {
      method: 'GET',
      bookingCurrency: 'INR',
    });
  expect(await readCredit()).toMatchObject({ status: 404 });
  const { journeyKey } = journeys[0] ?? {};
  const { data } = await request<{ data: Booking }>('POST', '/api/v1/booking/cancelWithVoucher', { journeyKey });
  const refund = data.payments.at(-1)?.amounts.amount ?? 0;
  expect(refund).toBeLessThan(0);
  expect((await readCredit()).data.amount).toBeCloseTo(-refund);
});

test('travellers who part share what each payment was, and both bookings are paid', () => {
  const { visitor } = new Visitors().open(now);
  const booked = visitor.reservations.get('RETURN');
  const total = booked?.payments[0]?.amounts.amount ?? 0;
  if (!booked) throw new Error('No such booking');
  const payments = [payment(400, 'INR', now, 'VO'), payment(1000, 'INR', now, 'TL'), payment(total - 1400, 'INR', now)];
  visitor.current = { ...booked, payments };

  const moved = splitBooking(visitor, { recordLocator: 'RETURN', newPaxList: ['passenger2'] }, now);
  const halves = [toBooking(visitor.current, now), moved].map(({ breakdown, payments: shares }) => [
    breakdown.balanceDue,
    ...shares.map(({ code, amounts }) => `${code} ${amounts.amount}`),
  ]);
  const half = [0, 'VO 200', 'TL 500', `JP ${total / 2 - 700}`];
  expect(halves).toEqual([half, half]);
});

test('what is due goes with whoever owes it', () => {
  const { visitor } = new Visitors().open(now);
  const booked = visitor.reservations.get('RETURN');
  if (!booked) throw new Error('No such booking');
  const createdDate = new Date(now.getTime() + 1).toISOString();
  visitor.current = { ...booked, fees: [{ passengerKey: 'passenger2', code: 'INSR', amount: 199, createdDate }] };
  const moved = splitBooking(visitor, { recordLocator: 'RETURN', newPaxList: ['passenger2'] }, now);
  const staying = toBooking(visitor.current, now);
  expect([staying, moved].map(({ breakdown }) => breakdown.balanceDue)).toEqual([0, 199]);
});

test('travellers part without a payment when all was paid back', () => {
  const { visitor } = new Visitors().open(now);
  const booked = visitor.reservations.get('RETURN');
  if (!booked) throw new Error('No such booking');
  visitor.current = booked.journeys.reduce(
    (left, { journeyKey }) => cancelJourney(left, journeyKey, true, now),
    booked,
  );
  const moved = splitBooking(visitor, { recordLocator: 'RETURN', newPaxList: ['passenger2'] }, now);
  expect([moved.payments, moved.breakdown.balanceDue]).toEqual([[], 0]);
});
