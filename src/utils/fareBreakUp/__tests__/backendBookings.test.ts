import type { Booking, PassengerTypeCode } from '#/types/booking';
import { now, read, sampleOf, samples } from '#/utils/booking/__tests__/samples';
import { roundToCents, sum } from '#/utils/booking/charges';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '#/utils/booking/soldAddons';
import { getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { cancelJourney } from '../../../../backend/domain/cancelling';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { type Order, reserve } from '../../../../backend/domain/selling';
import { getFareBreakUp } from '..';

const NOT_TAXES = ['ADT', 'CHD', 'SNCT', 'INFT'];

const total = (rows: readonly { readonly value: number }[]) => roundToCents(sum(rows.map(({ value }) => value)));

/** The rows against what the backend charges; each charge has a row of its own. */
function expectToAgree(booking: Booking) {
  const { breakdown } = booking;
  const breakUp = getFareBreakUp(booking);
  const rows = breakUp.journeyMainComponent.flat();
  const amounts = {
    fares: total(rows.filter(({ id }) => ['ADT', 'CHD', 'SNCT'].includes(id))),
    taxes: total(rows.filter(({ id }) => !NOT_TAXES.includes(id))),
    rows: total([...rows, ...breakUp.journeyAddons.flat(), ...breakUp.bookingRows]),
    journeys: total([...breakUp.journeyTotalAmount, ...breakUp.bookingRows]),
    others: breakUp.bookingRows.filter(({ id }) => id === 'OthersCharges'),
  };
  expect(amounts).toEqual({
    fares: breakdown.journeyTotals.totalAmount,
    taxes: breakdown.journeyTotals.totalTax,
    rows: breakdown.totalAmount,
    journeys: breakdown.totalAmount,
    others: [],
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

test.each([
  ['EXTRAS', ['Cancellation Charges', 'Travel Assistance']],
  ['CREDIT', ['Tarla Credit']],
])('what is kept of %s once nothing is left of it has a row', (pnr, titles) => {
  const booked = sampleOf(pnr);
  const gone = booked.journeys.reduce(
    (reservation, { journeyKey }) => cancelJourney(reservation, journeyKey, false, now),
    booked,
  );
  expectToAgree(read(gone));
  expect(getFareBreakUp(read(gone)).bookingRows.map(({ title }) => title)).toEqual(titles);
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
