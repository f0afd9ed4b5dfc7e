/*
 * Checks which fare a search result shows, how it is marked as a sale, and how base fares and
 * totals are added up. Price tests pass a record of fares, its keys in order and the classes
 * wanted. Their order matters, because it settles ties and decides whether a "P2" fare is met
 * before a cheaper one. The last tests work on charges and on a booking's breakdown.
 */
import type { Fare } from '#/types/booking';
import { getBaseFare, getFaresAmountForTrip, getFaresAmountJourneyWise, getFlightPrice } from '../fares';
import { bookingOf, chargeOf, fareOf, passengerOf } from './bookings';

/**
 * Returns the first three arguments of getFlightPrice as a tuple, ready to be spread. The keys
 * follow the order in which a test writes its fares.
 */
const offer = (fares: Readonly<Record<string, Fare>>, classes: readonly string[]) =>
  [fares, Object.keys(fares), classes] as const;

test('of equal prices the results show the later fare', () => {
  const fares = { first: fareOf('TS', 3000, { fareAvailabilityKey: 'first' }), second: fareOf('TS', 3000) };
  // The result names the record's key, not the fare's own: the second fare calls itself 'TS-3000'.
  expect(getFlightPrice(...offer(fares, ['TS'])).fareAvailabilityKey).toBe('second');
});

test('a chosen "P2" fare gives way to no other, even to a cheaper one', () => {
  const fares = { sale: fareOf('SU', 2500, { classOfService: 'P2' }), cheap: fareOf('TS', 2000) };
  expect(getFlightPrice(...offer(fares, ['SU', 'TS']))).toMatchObject({
    minPrice: 2500,
    p2SalePrice: true,
    isSalePrice: false,
  });
});

test('fares of other classes, or without a price, leave a journey sold out', () => {
  const fares = { flex: fareOf('TF'), saver: fareOf('TS', 0, { passengerFares: [] }) };
  // The flex fare has a price but the wrong class, the saver the right class but no passenger
  // fares. The price is then a text, so callers can't take it for a number.
  expect(getFlightPrice(...offer(fares, ['TS']))).toEqual({ minPrice: 'Sold Out' });
});

// The marks are independent of each other: class SK with service D1 sets two of them at once, and
// SS with P1 only its own.
test.each([
  ['TS', 'Y', { isSalePrice: true, p1SalePrice: false, p2SalePrice: false }],
  ['SS', 'P1', { isSalePrice: false, p1SalePrice: true, p2SalePrice: false }],
  ['SK', 'D1', { isSalePrice: true, p1SalePrice: false, p2SalePrice: true }],
  ['TF', 'Y', { isSalePrice: false, p1SalePrice: false, p2SalePrice: false }],
])('a fare of class %s and service %s is marked as a sale', (productClass, classOfService, marks) => {
  const fares = { fare: fareOf(productClass, 3000, { classOfService }) };
  expect(getFlightPrice(...offer(fares, [productClass]))).toMatchObject(marks);
});

test('the price before a promotion takes back the discount on the tax', () => {
  const serviceCharges = [
    chargeOf(0, 3000),
    chargeOf(5, 150, 'GST'),
    chargeOf(5, 90, 'PSF'),
    chargeOf(4, 60, 'CUTE'),
    chargeOf(7, 510, 'SALE'),
  ];
  const passengerFares = [{ passengerType: 'ADT', fareAmount: 2790, revenueFare: 2490, serviceCharges }] as const;
  const fares = { promo: fareOf('TS', 2790, { passengerFares }) };
  // The lower result, 3210, equals 3000 + 150 + 60, without the 90 of PSF. Five percent of the 510
  // discount is 25.5, and 3210 + 25.5 = 3235.5 rounds to 3236. The last argument leaves that tax
  // share out.
  expect(getFlightPrice(...offer(fares, ['TS']), 5).nonDiscountedFare).toBe(3236);
  expect(getFlightPrice(...offer(fares, ['TS']), 5, true).nonDiscountedFare).toBe(3210);
});

test('a discount lowers the base fare only under a code of its own', () => {
  const fare = chargeOf(0, 3000);
  expect(getBaseFare([fare, chargeOf(1, 200, 'PROMO')])).toMatchObject({ amount: 2800, currencyCode: 'INR' });
  // Without a code the charge of 200 is ignored, so the base fare stays at 3000.
  expect(getBaseFare([fare, chargeOf(1, 200)]).amount).toBe(3000);
  expect(getBaseFare()).toEqual({ amount: 0, taxIncluded: false, currencyCode: '' });
});

test('fares add up for the trip and for each journey, the infant shared between the journeys', () => {
  const booking = bookingOf({
    passengers: [passengerOf('anna'), passengerOf('ben')],
    breakdown: {
      journeyTotals: { totalAmount: 12000, totalTax: 1800, totalDiscount: 0 },
      journeys: { out: { totalAmount: 2500, totalTax: 400 }, back: { totalAmount: 3500, totalTax: 500 } },
      passengerTotals: { infant: { total: 3000, taxes: 200, charges: [] } },
    },
  });
  // The trip takes the journey totals alone, 12000 + 1800; the infant's 3200 is not added on top.
  expect(getFaresAmountForTrip(booking)).toBe(13800);
  // The infant's 3000 + 200 is halved to 1600 for each journey. The way out is 2 x (2500 + 400) +
  // 1600 = 7400 for two passengers, the way back 2 x (3500 + 500) + 1600 = 9600.
  expect(getFaresAmountJourneyWise(booking)).toEqual({ out: 7400, back: 9600 });
});
