import type { TravellerAge } from '#/types/addons';
import type { TravelInsuranceMeta } from '#/types/config';
import {
  getAddonsInsuranceTotal,
  getInsuranceDataReducer,
  getInsuranceInfo,
  getInsuranceTotal,
  isInsuranceOnSale,
} from '../insurance';
import { bookingOf, chargeOf, feeOf, journeyOf, passengerOf, segmentOf } from './bookings';

const slab = (validity: number, below_60: number) => ({ validity, below_60, below_70: below_60 * 2 });

const prices: TravelInsuranceMeta = {
  domestic: { insurancePrice: 199 },
  international: {
    insurancePrice: {
      onwardTrip: { below_60: 500, below_70: 900 },
      roundTrip: {
        slabs: [slab(2, 600), slab(4, 700), slab(6, 800), slab(8, 1000)],
        below_60: 0,
        below_70: 0,
        extraDayBelow60: 50,
        extraDayBelow70: 80,
      },
    },
  },
};

const out = journeyOf([segmentOf('DEL', 'DXB', '2024-03-01T10:00:00', '2024-03-01T12:00:00')]);
const back = (date: string) => journeyOf([segmentOf('DXB', 'DEL', `${date}T14:00:00`, `${date}T19:00:00`)]);
const { flags } = bookingOf({});
const abroad = { ...flags, isInternational: { booking: true, origin: false, destination: true } };

const traveller = (paxKey: string, age: number, ageInDays?: number): TravellerAge => ({
  paxKey,
  passengerTypeCode: ageInDays === undefined ? 'ADT' : 'INF',
  age,
  ageInDays,
});
const inRupees = { exchangeRate: 1 };

test('travellers from 90 days to 69 years can be insured', () => {
  const booking = bookingOf({ passengers: ['anna', 'ben', 'cara', 'dev'].map((key) => passengerOf(key)) });
  const travellers = [
    traveller('anna', 45),
    traveller('anna', 0, 80),
    traveller('ben', 71),
    traveller('ben', 0, 120),
    traveller('cara', 61),
    traveller('dev', 0),
  ];
  expect(getInsuranceInfo(booking, travellers, inRupees, prices)).toMatchObject({
    totalPax: 6,
    eligiblePax: 3,
    eligiblePaxKeys: ['anna', 'ben', 'cara'],
    eligiblePaxBelow_60: 2,
    eligiblePaxBelow_70: 1,
    isPassengerAgeIsGreaterThanEligibleAge: true,
    isInfantLessThanEligibleAge: false,
  });
});

test.each([
  ['2024-03-01', 1, 0, 600],
  ['2024-03-03', 3, 0, 700],
  ['2024-03-07', 7, 0, 1000],
  ['2024-03-09', 9, 1, 1000],
])('a trip back on %s lasts %i days, %i of them extra, for %i rupees', (date, diffInDays, noOfExtraDays, below_60) => {
  const booking = bookingOf({ journeys: [out, back(date)], flags: abroad });
  expect(getInsuranceInfo(booking, [], inRupees, prices)).toMatchObject({
    diffInDays,
    noOfExtraDays,
    insurancePriceInternational: { roundTrip: { below_60 } },
  });
});

test('the price is in the currency of the booking, and the price table stays as it is', () => {
  const booking = bookingOf({ journeys: [out, back('2024-03-10')], flags: abroad, currencyCode: 'USD' });
  const choose = () =>
    getInsuranceDataReducer(booking, [traveller('anna', 30)], { opt: true, id: 1 }, { exchangeRate: 0.0121 }, prices);
  choose();
  const insurance = choose();
  expect(insurance).toMatchObject({ opt: true, isLocallyOpted: true, activeOptionId: 1, fee: 2.4 });
  expect(getAddonsInsuranceTotal(booking, true, insurance)).toBeCloseTo(12.1 + 2 * 0.6);
});

test('one way abroad and within the country every eligible traveller pays one price', () => {
  const travellers = [traveller('anna', 30), traveller('ben', 65)];
  const passengers = [passengerOf('anna'), passengerOf('ben')];
  const price = (isInternational: boolean) => {
    const booking = bookingOf({ passengers, journeys: [out], flags: isInternational ? abroad : flags });
    const insurance = getInsuranceDataReducer(booking, travellers, { opt: true, id: 1 }, inRupees, prices);
    return getAddonsInsuranceTotal(booking, isInternational, insurance);
  };
  expect(price(true)).toBe(1400);
  expect(price(false)).toBe(398);
});

test.each([
  ['domestic', flags, '2023-12-01T04:30Z', false],
  ['domestic', flags, '2023-12-02T04:30Z', true],
  ['domestic', flags, '2024-02-29T04:30Z', true],
  ['domestic', flags, '2024-02-29T05:30Z', false],
  ['international', abroad, '2023-08-01T00:00Z', true],
  ['international', abroad, '2024-02-29T05:30Z', false],
])('insurance for a %s trip is on sale at %s %s', (_, tripFlags, time, isOnSale) => {
  expect(isInsuranceOnSale(bookingOf({ journeys: [out], flags: tripFlags }), new Date(time))).toBe(isOnSale);
});

test('the insurance already booked counts with its tax and less its discount', () => {
  const serviceCharges = [chargeOf(6, 500, 'INSR'), chargeOf(5, 90, 'GST'), chargeOf(1, 100, 'INSR')];
  const booking = bookingOf({ passengers: [passengerOf('anna', { fees: [feeOf('INSR', { serviceCharges })] })] });
  expect(getInsuranceTotal(booking)).toBe(490);
  expect(getInsuranceInfo(booking, [traveller('anna', 30)], inRupees, {})).toMatchObject({
    isInsuranceOpted: true,
    addedFee: 500,
    insurancePriceInternational: undefined,
  });
});
