import type { Booking } from '#/types/booking';
import { cardReference, orderCurrency } from '../model/rules/orderRequest';
import { isBookedSince, isStillDue, saleOf } from '../model/rules/saleOf';

const booking = (changes: { modifiedDate?: string; journey?: string; locator?: string | null; due?: number }) => {
  const { modifiedDate = '2024-03-01', journey = 'onward', locator = null, due = 4000 } = changes;
  const partial = {
    recordLocator: locator,
    info: { createdDate: '2024-03-01', modifiedDate },
    journeys: [{ journeyKey: journey }],
    breakdown: { balanceDue: due },
  };
  return partial as unknown as Booking;
};

const later = '2024-03-02';

it.each([
  ['the same sale', {}, true, false],
  ['other flights', { journey: 'other' }, false, false],
  ['the booking that came of it', { modifiedDate: later, locator: 'ABC123', due: 0 }, false, true],
  ['the held fare that came of it', { modifiedDate: later, locator: 'ABC123' }, false, true],
])('an order knows %s', (_, changes, stillDue, booked) => {
  const sale = saleOf(booking({}));
  expect([isStillDue(sale, booking(changes)), isBookedSince(sale, booking(changes))]).toEqual([stillDue, booked]);
});

it('an order for add-ons does not pay for the next ones', () => {
  const sale = saleOf(booking({ locator: 'ABC123', due: 500 }));
  const next = booking({ locator: 'ABC123', due: 700, modifiedDate: later });
  expect([isStillDue(sale, next), isBookedSince(sale, next)]).toEqual([false, false]);
});

it.each([
  ['USD', 'USD', 'MPGS_USD'],
  ['THB', 'INR', 'MPGS_INR'],
])('a booking in %s is charged in %s', (currencyCode, currency, reference) => {
  const charged = orderCurrency({ currencyCode } as Booking, ['THB']);
  expect(charged).toBe(currency);
  expect(cardReference(charged)).toEqual({ 'metadata.MPGS:gateway_reference_id': reference });
});
