/*
 * Checks the booking rules on hand-built bookings and on stored samples. The first tests share one
 * journey from Delhi to Mumbai by way of Ahmedabad, with passengers `anna` and `ben`; later tests
 * build their own. Times are passed in, so no result depends on the day the tests run.
 */
import type { Fare } from '#/types/booking';
import {
  bookingOf,
  fareOf,
  feeOf,
  journeyOf,
  passengerOf,
  seatOf,
  segmentOf,
  ssrOf,
} from '#/utils/booking/__tests__/bookings';
import { now, read, sampleOf, sellMealAndDrink } from '#/utils/booking/__tests__/samples';
import {
  getSSRCodesFromCheckingInAddonsPage,
  getWebCheckinBack,
  getWebCheckinPassengers,
  isCheckInBaggageSoldForJourney,
  isCheckinable,
} from '../checkIn';
import {
  getConvertDecimal,
  hasUpcomingJourney,
  isBookingInModifyFlow,
  isBookingSaved,
  isNewBooking,
} from '../classification';
import { getFareAvailabilityKey } from '../fares';
import { getLegOperatingFlightDetails } from '../partnerFlights';
import { selectPrimaryPassengerFromBooking } from '../passengers';
import { extractCorporateFareData, isProductExist } from '../productClasses';
import { isAllSeatSelected, isAnyPassengerHasSelectedSeat } from '../seats';
import { isBarSSRSold, isMealSSRSold, isSSRSoldHotMeals } from '../ssrSold';
import { isStandardCode } from '../vouchers';

/**
 * Both flights hold the same entries, which is why the codes expected below come twice. Anna has a
 * seat, automatic check-in and a bag; Ben has been checked in and asks for a wheelchair.
 */
const held = {
  anna: { seats: [seatOf('12A')], ssrs: [ssrOf('AUTC'), ssrOf('BAG1')] },
  ben: { liftStatus: 1, ssrs: [ssrOf('WCHR')] },
};
const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', { held });
const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', { held });
/**
 * The bag's fee refers to the first flight, the one that the baggage rule looks at.
 */
const fees = [feeOf('BAG1', { ssrCode: 'BAG1', flightReference: toAhmedabad.flightReference })];
const journey = journeyOf([toAhmedabad, toMumbai]);
const booking = bookingOf({
  passengers: [passengerOf('anna', { fees }), passengerOf('ben')],
  journeys: [journey],
});
const { journeyKey } = journey;
/**
 * A check-in selection with the same passengers on both flights.
 */
const chosen = (...passengers: string[]) => [
  { journeyKey, segments: [toAhmedabad, toMumbai].map(({ segmentKey }) => ({ segmentKey, passengers })) },
];

// The flight leaves at 06:00 on 10 March. Exactly 48 hours before is still closed and a minute
// later is open; exactly 3 hours before is still open and a minute later is closed.
test.each([
  ['2024-03-08T06:00:00', false],
  ['2024-03-08T06:01:00', true],
  ['2024-03-10T03:00:00', true],
  ['2024-03-10T03:01:00', false],
])('at %s the flight at six on 10 March can be checked in: %s', (now, isOpen) => {
  // The added `Z` makes both times UTC, whatever the zone of the machine.
  expect(isCheckinable(new Date('2024-03-10T06:00:00Z'), new Date(`${now}Z`))).toBe(isOpen);
});

test('automatic check-in, bags and add-ons are read for those who are checking in', () => {
  // Anna counts for her automatic check-in, Ben for his lift status, and each is named once
  // despite two flights.
  expect(getWebCheckinPassengers(booking)).toEqual(['anna', 'ben']);
  expect(getWebCheckinBack(booking)).toEqual({ DEL_BOM: ['anna', 'anna'] });
  expect(isCheckInBaggageSoldForJourney(booking, chosen('anna'))).toBe(true);
  expect(isCheckInBaggageSoldForJourney(booking, chosen('ben'))).toBe(false);
  expect(getSSRCodesFromCheckingInAddonsPage(booking, chosen('ben'))).toEqual(['WCHR', 'WCHR']);
});

test('seats count as chosen when every passenger has one on every flight', () => {
  const seat = { unitKey: '12A', seatType: ['tarlaMax'] };
  // Ben's entry on the first flight has no seat in it, and on the second he has no entry; neither
  // counts as a seat.
  const forAnna = { [journeyKey]: { 'DEL-AMD': { anna: seat, ben: {} }, 'AMD-BOM': { anna: seat } } };
  expect(isAllSeatSelected(booking, ['anna'], forAnna, journeyKey)).toBe(true);
  // An empty list asks about all passengers, so Ben's missing seats make this false, while Anna's
  // alone satisfy the "any" rule below.
  expect(isAllSeatSelected(booking, [], forAnna, journeyKey)).toBe(false);
  expect(isAllSeatSelected(booking, ['anna'], forAnna, 'another journey')).toBe(false);
  expect(isAnyPassengerHasSelectedSeat(booking, journeyKey, [], forAnna)).toBe(true);
  expect(isAnyPassengerHasSelectedSeat(booking, journeyKey, ['ben'], forAnna)).toBe(false);
});

test('a booking is new until it is confirmed and saved once it is held', () => {
  const { info } = bookingOf({});
  const withStatus = (status: number) => bookingOf({ info: { ...info, status } });
  // Status 1, a booking on hold, is both new and saved.
  expect([0, 1, 2].map((status) => isNewBooking(withStatus(status)))).toEqual([true, true, false]);
  expect([0, 1, 2].map((status) => isBookingSaved(withStatus(status)))).toEqual([false, true, true]);
});

test('the fee "CHG" alone marks a change', () => {
  // `CHGD` begins with the same letters, which shows that the whole code is compared.
  const withFee = (code: string) => bookingOf({ passengers: [passengerOf('anna', { fees: [feeOf(code)] })] });
  expect([withFee('CHG'), withFee('CHGD')].map(isBookingInModifyFlow)).toEqual([true, false]);
});

test('product classes mark journeys', () => {
  // One fare for each journey: `FS` on journey-0, `GE` on journey-1 and `PC` on journey-2.
  const fares = [fareOf('FS'), fareOf('GE'), fareOf('PC', 1, { isGoverning: false })];
  const booking = bookingOf({
    journeys: fares.map((fare, i) =>
      journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { fares: [fare] })], {
        journeyKey: `journey-${i}`,
      }),
    ),
  });
  expect(isProductExist(booking, 'journey-1', 'DEL-BOM', ['GE', 'LC'])).toBe(true);
  expect(isProductExist(booking, 'journey-0', 'DEL-BOM', ['GE', 'LC'])).toBe(false);
  // The corporate fare is found although it is not the governing one.
  expect(extractCorporateFareData(booking)).toEqual({ corporateFareJourneys: ['journey-2'] });
});

test("a trip is upcoming until its last flight leaves by the station's clock", () => {
  const booking = bookingOf({
    journeys: [
      journeyOf([segmentOf('DEL', 'DXB', '2024-03-10T06:00:00', '2024-03-10T08:00:00')]),
      journeyOf([segmentOf('DXB', 'DEL', '2024-03-12T06:00:00', '2024-03-12T11:00:00')]),
    ],
  });
  // The last flight leaves Dubai at 06:00 local time, which is 02:00 UTC. At that very minute the
  // trip still counts as upcoming, and a minute later it doesn't. The journey of 10 March is long
  // past in both cases.
  expect(hasUpcomingJourney(booking, new Date('2024-03-12T06:00:00+04:00'))).toBe(true);
  expect(hasUpcomingJourney(booking, new Date('2024-03-12T06:01:00+04:00'))).toBe(false);
});

test('amounts are rounded as their currency is', () => {
  // Rupees have no decimals, so 234.5 rounds up to 235; dollars keep two.
  expect([getConvertDecimal('INR', 234.5), getConvertDecimal('USD', 234.5)]).toEqual(['235', '234.50']);
});

test('of equal fares the key names the first, and of other classes or without a price none', () => {
  // The keys are passed in the order in which the fares are written, and that order settles a tie.
  const key = (fares: Readonly<Record<string, Fare>>) => getFareAvailabilityKey(fares, Object.keys(fares), ['TS']);
  expect(key({ first: fareOf('TS', 3000, { fareAvailabilityKey: 'first' }), second: fareOf('TS', 3000) })).toBe(
    'first',
  );
  // `TF` is not an accepted class, and the `TS` fare has no passenger fares to take a price from.
  expect(key({ flex: fareOf('TF'), saver: fareOf('TS', 0, { passengerFares: [] }) })).toBeNull();
});

test('a leg that a partner operates tells who flies it', () => {
  // The carrier code in the brackets takes the place of the one that was passed in.
  expect(getLegOperatingFlightDetails('ZV 8449', { operatedByText: 'Sunvia (S9 309)' })).toMatchObject({
    carrierString: 'S9 309',
  });
  // Without an operator text the leg keeps its own carrier code.
  expect(getLegOperatingFlightDetails('ZV 8449', {})).toEqual({ isOtherOperator: false, carrierString: 'ZV 8449' });
});

test('the member who travels is the primary passenger, whatever the letter case', () => {
  const booking = bookingOf({
    passengers: [
      passengerOf('ben', { name: { title: 'MR', first: 'Ben', last: 'Das' } }),
      passengerOf('anna', { name: { title: 'MRS', first: 'Anna', last: 'Rao' } }),
    ],
  });
  const named = (first: string, last: string) => ({ name: { title: '', first, last } });
  expect(selectPrimaryPassengerFromBooking(booking, named('ANNA', 'rao'))?.first).toBe('Anna');
  // First and last name come from two different passengers here, so nobody matches and the primary
  // passenger, Ben, is returned. A user without a name ends the same way.
  expect(selectPrimaryPassengerFromBooking(booking, named('Anna', 'Das'))?.first).toBe('Ben');
  expect(selectPrimaryPassengerFromBooking(booking, {})?.first).toBe('Ben');
});

// Here `now` is the fixed time that comes with the samples.
test.each([
  ['ONEWAY', true],
  ['RETURN', true],
  ['ABROAD', true],
  ['NOTHNG', false],
  ['FLOWN1', false],
])('%s has a flight to come: %s', (locator, upcoming) => {
  expect(hasUpcomingJourney(read(sampleOf(locator)), now)).toBe(upcoming);
});

describe('meals and drinks are paid once their fees are committed', () => {
  // One sale seen at two moments: `chosen` before the commit and `committed` after it, both for
  // the same `place`.
  const { place, chosen, committed } = sellMealAndDrink();

  test.each([
    ['before the commit', chosen, false],
    ['after the commit', committed, true],
  ])('%s', (_, reservation, isSold) => {
    const booking = read(reservation);
    // The 2 is the number of the SSR, which has to match along with its code.
    expect(isMealSSRSold(booking, place, 'VGML', 2)).toBe(isSold);
    expect(isBarSSRSold(booking, place, 'MINV')).toBe(isSold);
    // This rule looks at the booked SSR and not at its fee, so it holds before the commit too.
    expect(isSSRSoldHotMeals(booking, place, 'VGML', 2)).toBe(true);
  });
});

test('only codes of the benefit table are standard', () => {
  // `toString` is inherited by ordinary objects, so a plain lookup in the table would find it.
  expect(['AXSCSV', 'SPINFD', 'toString'].map(isStandardCode)).toEqual([true, false, false]);
});
