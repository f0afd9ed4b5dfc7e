import type { Booking, PassengerTypeCode } from '#/types/booking';
import { now, read, sampleOf, samples } from '#/utils/booking/__tests__/samples';
import { roundToCents, sum } from '#/utils/booking/charges';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '#/utils/booking/soldAddons';
import { getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { cancelJourney } from '../../../../backend/domain/cancelling';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { chargeFees, type Order, reserve } from '../../../../backend/domain/selling';
import { getFareBreakUp } from '..';

const NOT_TAXES = ['ADT', 'CHD', 'SNCT', 'INFT', 'FARELOCK', 'OthersCharges'];

const total = (rows: readonly { readonly value: number }[]) => roundToCents(sum(rows.map(({ value }) => value)));

/** The rows, their taxes and the journeys' totals against what the backend charges. */
function expectToAgree(booking: Booking) {
  const { breakdown } = booking;
  const breakUp = getFareBreakUp(booking);
  const rows = breakUp.journeyMainComponent.flat();
  const ofFlights = roundToCents(breakdown.totalAmount - breakUp.cancellationFee);
  const amounts = {
    fares: total(rows.filter(({ id }) => ['ADT', 'CHD', 'SNCT'].includes(id))),
    taxes: total(rows.filter(({ id }) => !NOT_TAXES.includes(id))),
    rows: total([...rows, ...breakUp.journeyAddons.flat()]),
    journeys: total(breakUp.journeyTotalAmount),
  };
  expect(amounts).toEqual({
    fares: breakdown.journeyTotals.totalAmount,
    taxes: breakdown.journeyTotals.totalTax,
    rows: ofFlights,
    journeys: ofFlights,
  });

  const chosen = getFareBreakUp(booking, {
    selectedSeats: getSeatDataFromBookingObject(booking),
    selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
    selectedSSRsHotMeals: getAddonsLeglevelFromBookings(booking, { meals: {} }),
  });
  expect(chosen.journeyTotalAmount).toEqual(breakUp.journeyTotalAmount);
}

test.each(samples.map((reservation) => [reservation.recordLocator, read(reservation)] as const))(
  'the break-up of %s agrees with the backend',
  (_, booking) => expectToAgree(booking),
);

test('what was charged for a whole trip shows with the journey that is left of it', () => {
  const changed = chargeFees(sampleOf('FAMILY'), [{ passengerKey: 'passenger1', code: 'CHG', amount: 3000 }], now);
  const booking = read(cancelJourney(changed, changed.journeys[0]?.journeyKey ?? '', true, now));
  const { journeyTotalAmount } = getFareBreakUp(booking);
  expect(journeyTotalAmount).toEqual([{ value: 0 }, { value: booking.breakdown.totalAmount }]);
});

const PARTIES: readonly (readonly [types: readonly PassengerTypeCode[], infants: number])[] = [
  [['ADT'], 0],
  [['ADT', 'ADT', 'CHD'], 1],
  [['ADT', 'CHD', 'CHD', 'SNCT', 'SNCT'], 2],
  [['SNCT'], 0],
];

type Route = readonly [from: string, to: string];

const ROUTES: readonly Route[] = [
  ['DEL', 'BOM'],
  ['DEL', 'DXB'],
  ['JAI', 'COK'],
];

const OPTIONS: readonly Pick<Order, 'category' | 'fareLockCode'>[] = [
  {},
  { fareLockCode: 'HWSF' },
  { category: 'SNTZ' },
  { category: 'UNMR' },
];

/** A booking as the results page gets it, with a change of planes where there is one. */
function book([from, to]: Route, isReturn: boolean, order: Omit<Order, 'journeys'>) {
  const request = { ...order, currency: order.currencyCode, today: '2024-03-01' };
  const trips = [journeysOn(from, to, '2024-04-10'), ...(isReturn ? [journeysOn(to, from, '2024-04-17')] : [])];
  const offers = trips.map((plans) => plans.toSorted((one, other) => other.flights.length - one.flights.length)[0]);
  const journeys = offers.flatMap((journey) =>
    journey
      ? faresOf(journey, request)
          .slice(0, 1)
          .map((fare) => ({ journey, fare }))
      : [],
  );
  return read(reserve({ ...order, journeys }, now));
}

describe.each(['INR', 'USD', 'OMR'])('a new booking in %s agrees with the backend', (currencyCode) => {
  test.each(ROUTES)('from %s to %s, one way and return, for every party and special fare', (...route) => {
    for (const isReturn of [false, true]) {
      for (const [passengerTypes, infants] of PARTIES) {
        for (const options of OPTIONS) {
          expectToAgree(book(route, isReturn, { ...options, passengerTypes, infants, currencyCode }));
        }
      }
    }
  });
});
