import type { PassengerTypeCode, ServiceCharge } from '#/types/booking';
import {
  bookingOf,
  chargeOf,
  fareOf,
  feeOf,
  journeyOf,
  passengerOf,
  segmentOf,
} from '#/utils/booking/__tests__/bookings';
import { type FareBreakUpRow, getFareBreakUp } from '..';

const [PRICE, DISCOUNT, TAX, FEE, PROMOTION, ADJUSTMENT] = [0, 1, 5, 6, 7, 8];

const fareFor = (type: PassengerTypeCode, serviceCharges: readonly ServiceCharge[], productClass = 'SP') =>
  fareOf(productClass, 0, {
    passengerFares: [{ passengerType: type, fareAmount: 0, revenueFare: 0, serviceCharges }],
  });

const toMumbai = (charges: readonly ServiceCharge[] = [], type: PassengerTypeCode = 'ADT', productClass?: string) =>
  segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', {
    fares: [fareFor(type, charges, productClass)],
  });

const read = (rows: readonly FareBreakUpRow[] = []) => rows.map(({ title, value }) => [title, value]);

const saver = '(TarlaSaver Fare)';

test.each<[string, PassengerTypeCode, readonly ServiceCharge[], readonly (readonly [string, number])[]]>([
  [
    'a promotion lowers the fare',
    'ADT',
    [chargeOf(PRICE, 3000), chargeOf(PROMOTION, 200, 'SNTZ')],
    [[`2 Adult  ${saver}`, 5600]],
  ],
  [
    'a promotion and a discount lower it once, however many charges it has',
    'ADT',
    [chargeOf(PRICE, 3000), chargeOf(ADJUSTMENT, 500), chargeOf(DISCOUNT, 100), chargeOf(PROMOTION, 200, 'SNTZ')],
    [[`2 Adult  ${saver}`, 6400]],
  ],
  [
    "an adult's discount with a code is a row of its own",
    'ADT',
    [chargeOf(PRICE, 3000), chargeOf(DISCOUNT, 250, 'BANK')],
    [
      [`2 Adult  ${saver}`, 6000],
      ['BANK Discount', -500],
    ],
  ],
  [
    "a child's discount is taken off once",
    'CHD',
    [chargeOf(PRICE, 2500), chargeOf(DISCOUNT, 250, 'PRCT10'), chargeOf(TAX, 50, 'YQ')],
    [
      [`2 Child  ${saver}`, 4500],
      ['Airline Fuel Charge', 100],
    ],
  ],
  [
    'taxes without a row of their own are listed by their code',
    'SNCT',
    [chargeOf(PRICE, 1000), chargeOf(FEE, 5, 'ABC'), chargeOf(TAX, 7, 'GSTX'), chargeOf(TAX, 9, 'CGSTDEL')],
    [
      [`2 Sr.Citizen  ${saver}`, 2000],
      ['CGST', 18],
      ['GST FOR DEL', 14],
      ['ABC Fee', 10],
    ],
  ],
])('%s', (_, type, charges, rows) => {
  const passengers = ['anna', 'ben'].map((key) => passengerOf(key, { passengerTypeCode: type }));
  const { journeyMainComponent, journeyTotalAmount } = getFareBreakUp(
    bookingOf({ passengers, journeys: [journeyOf([toMumbai(charges, type)])] }),
  );
  expect(read(journeyMainComponent[0])).toEqual(rows);
  expect(journeyTotalAmount).toEqual([{ value: rows.reduce((total, [, value]) => total + value, 0) }, { value: 0 }]);
});

test('the flights after a change of planes add their fares once', () => {
  const toGoa = segmentOf('BOM', 'GOI', '2024-03-10T09:00:00', '2024-03-10T10:00:00', {
    fares: [fareFor('ADT', [chargeOf(PRICE, 700)])],
  });
  const first = toMumbai(
    [chargeOf(PRICE, 3000), chargeOf(ADJUSTMENT, 100), chargeOf(PROMOTION, 200, 'F')],
    'ADT',
    'FS',
  );
  const { journeyMainComponent } = getFareBreakUp(bookingOf({ journeys: [journeyOf([first, toGoa])] }));
  expect(read(journeyMainComponent[0])).toEqual([['1 Adult  (TarlaFlex Fare)', 3600]]);
});

test('fees that belong to no flight have rows of their own, and the last one whatever is not known', () => {
  const fees = ['CHGFEE', 'TCPF', 'CTF', 'ABCF'].map((code) => feeOf(code, { serviceCharges: [chargeOf(FEE, 100)] }));
  const booking = bookingOf({
    breakdown: { totalAmount: 3380 },
    convenienceFeeCodes: ['CTF'],
    passengers: [passengerOf('anna', { fees })],
    journeys: [journeyOf([toMumbai([chargeOf(PRICE, 3000)])])],
  });
  expect(read(getFareBreakUp(booking, { convenienceFee: 50 }).bookingRows)).toEqual([
    ['Change/Cancel Fee', 100],
    ['Travel Certificate Fee', 100],
    ['Convenience Fee', 150],
    ['Other charges', 80],
  ]);
});
