import type { Booking } from '#/types/booking';
import { isBooked, isStillDue, isUnbooked, saleOf } from '#/utils/booking/saleOf';
import { cardReference, orderCurrency } from '../model/rules/orderRequest';

const later = '2024-03-02';
const paid = (code = 'JP', createdDate = later) => ({ code, createdDate, amounts: { amount: 4000 } });
const paidBefore = paid('JP', '2024-03-01');

interface Changes {
  readonly modifiedDate?: string;
  readonly journey?: string;
  readonly locator?: string | null;
  readonly payments?: readonly ReturnType<typeof paid>[];
}

const booking = ({ modifiedDate = '2024-03-01', journey = 'onward', locator = null, payments = [] }: Changes) => {
  const partial = {
    recordLocator: locator,
    info: { createdDate: '2024-03-01', modifiedDate },
    journeys: [{ journeyKey: journey }],
    contacts: {},
    passengers: {},
    payments,
  };
  return partial as unknown as Booking;
};

it.each([
  ['the same sale', {}, {}, { isStillDue: true, isUnbooked: true }],
  ['other flights', {}, { journey: 'other' }, { isStillDue: false, isUnbooked: false }],
  [
    'the booking that came of it',
    {},
    { modifiedDate: later, locator: 'ABC123', payments: [paid()] },
    { isBooked: true },
  ],
  [
    'the fare that it holds',
    {},
    { modifiedDate: later, locator: 'ABC123', payments: [paid('FL')] },
    { isBooked: true },
  ],
  [
    'a trip that was changed for free while the bank was asked',
    { locator: 'ABC123', payments: [paidBefore] },
    { locator: 'ABC123', payments: [paidBefore], modifiedDate: later, journey: 'other' },
    { isStillDue: false, isUnbooked: true },
  ],
  [
    'a trip whose add-ons a gift card has paid meanwhile',
    { locator: 'ABC123' },
    { locator: 'ABC123', payments: [paid('GC')] },
    { isBooked: false, isUnbooked: true },
  ],
])('an order knows %s', (_, before, now, expected) => {
  const sale = saleOf(booking(before));
  const current = booking(now);
  expect({
    isStillDue: isStillDue(sale, current),
    isBooked: isBooked(sale, current),
    isUnbooked: isUnbooked(sale, current),
  }).toMatchObject(expected);
});

it.each([
  ['USD', 'USD', 'MPGS_USD'],
  ['THB', 'INR', 'MPGS_INR'],
])('a booking in %s is charged in %s', (currencyCode, currency, reference) => {
  const charged = orderCurrency({ currencyCode } as Booking, ['THB']);
  expect(charged).toBe(currency);
  expect(cardReference(charged)).toEqual({ 'metadata.MPGS:gateway_reference_id': reference });
});
