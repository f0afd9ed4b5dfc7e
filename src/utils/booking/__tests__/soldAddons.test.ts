import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import { commit, sellSsrs } from '../../../../backend/domain/selling';
import { getSSRType } from '../addonCatalogue';
import { getAddonsCharges } from '../addonCharges';
import { extractTarlaMaxData, getSeatMealComboData } from '../bundles';
import { getExtrasAmountFeesJourneyWise, getExtrasAmountJourneyWise } from '../extras';
import { getAddonsFromBookings, getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '../soldAddons';
import { getAdjSeatDataFromBooking, getSeatDataFromBookingObject } from '../soldSeats';
import { isSSRSold } from '../ssrSold';
import { bookingOf, chargeOf, fareOf, feeOf, journeyOf, passengerOf, seatOf, segmentOf, ssrOf } from './bookings';
import { now, read, sampleOf, sellMealAndDrink } from './samples';

test.each([
  ['BEER', 'meals'],
  ['VMAX', 'meals'],
  ['MAXP', 'tarlamaxSeats'],
  ['PRCK', 'priorityCheckIn'],
  ['CMO3', 'carrymoreonboard'],
  ['UNMR', 'unaccompaniedMinor'],
  ['EXS2', 'emptyAdjucentSeats'],
  ['BLNU', 'VisualyImpairedUnescorted'],
  ['EXSF', null],
  ['GOLD', null],
])('%s is of the type "%s"', (ssrCode, type) => {
  expect(getSSRType({ ssrCode })).toBe(type);
});

describe('an add-on is sold once its fee is committed', () => {
  const { place, chosen, committed } = sellMealAndDrink();

  test.each([
    ['before the commit', chosen, false],
    ['after the commit', committed, true],
  ])('%s', (_, reservation, isSold) => {
    const booking = read(reservation);
    expect(isSSRSold(booking, place, 'VGML')).toBe(true);
    expect(isSSRSold(booking, place, 'VGML', 2)).toBe(isSold);
    expect(isSSRSold(booking, { ...place, segmentKey: 'another segment' }, 'VGML')).toBe(false);
  });

  test('on every flight of its journey', () => {
    const reservation = sampleOf('CHANGE');
    const { journeyKey = '', flights = [] } = reservation.journeys[0] ?? {};
    const keys = flights.map(segmentKeyOf);
    const baggage = { passengerKey: 'passenger1', ssrCode: 'EB05', segmentKeys: keys, amount: 2250 };
    const booking = read(commit(sellSsrs(reservation, [baggage], now), 'CHANGE', now));
    expect(
      keys.map((segmentKey) => isSSRSold(booking, { journeyKey, segmentKey, passengerKey: 'passenger1' }, 'EB05')),
    ).toEqual([true, true]);
    expect(getAddonsCharges(booking)).toMatchObject({ excessBaggagePrice: 2250, excessBaggageCount: 1 });
  });

  test('and its charges add up by kind, drinks as meals', () => {
    expect(getAddonsCharges(read(chosen))).toMatchObject({
      totalAddonsPrice: 2 * (250 + 400 + 2250 + 499 + 249) + 800,
      seatsCount: 2,
      mealsPrice: 1600,
      mealsCount: 4,
      barItemsCount: 0,
      excessBaggagePrice: 4500,
      prevoCount: 2,
      travelInsurancePrice: 498,
    });
  });
});

const EARLY = ['2024-03-10T06:00:00', '2024-03-10T07:35:00'] as const;
const LATE = ['2024-03-10T08:05:00', '2024-03-10T09:20:00'] as const;

test('a seat carries its charge and the net amount of its fees', () => {
  const held = { anna: { seats: [seatOf('12A')] }, ben: { seats: [seatOf('12B')] } };
  const flight = segmentOf('DEL', 'BOM', ...EARLY, { held });
  const serviceCharges = [chargeOf(6, 300, 'SFBO'), chargeOf(5, 54, 'GST')];
  const fees = [feeOf('SFBO', { flightReference: flight.flightReference, serviceCharges })];
  const charges = [{ ...chargeOf(6, 350, 'SFBO'), detail: 'DEL-BOM' }];
  const booking = bookingOf({
    passengers: [passengerOf('anna', { fees }), passengerOf('ben'), passengerOf('cara')],
    journeys: [journeyOf([flight])],
    breakdown: { passengers: { anna: { seats: { total: 350, taxes: 0, charges } } } },
  });
  const seats = getSeatDataFromBookingObject(booking)['journey-DEL-BOM']?.['DEL-BOM'];
  expect(seats?.anna).toMatchObject({ unitDesignator: '12A', amount: 350, finalAmountOfAddon: 354 });
  expect(seats?.ben).toMatchObject({ unitDesignator: '12B', finalAmountOfAddon: 0 });
  expect(seats?.ben).not.toHaveProperty('amount');
  expect(seats?.cara).toEqual({});
});

test('free meals of a bundle stand in the selections, other meals on the legs they are served on', () => {
  const [toAhmedabad, toMumbai] = [segmentOf('DEL', 'AMD', ...EARLY), segmentOf('AMD', 'BOM', ...LATE)];
  const legs = [...toAhmedabad.legs, ...toMumbai.legs];
  const snack = { ...ssrOf('VGSW'), market: { origin: 'AMD', destination: 'BOM' } };
  const held = { anna: { ssrs: [ssrOf('MAXP'), ssrOf('VMAX'), snack] } };
  const flight = segmentOf('DEL', 'BOM', EARLY[0], LATE[1], { held, legs });
  const snackFee = { flightReference: toMumbai.flightReference, serviceCharges: [chargeOf(6, 200, 'VGSW')] };
  const booking = bookingOf({
    passengers: [passengerOf('anna', { fees: [feeOf('VGSW', snackFee)] })],
    journeys: [journeyOf([flight])],
  });
  const codesIn = (table: ReturnType<typeof getAddonsFromBookings>) =>
    table['journey-DEL-BOM']?.['DEL-BOM']?.anna?.meals?.map(({ ssrCode }) => ssrCode);
  const legCodes = (offers?: Parameters<typeof getAddonsLeglevelFromBookings>[1]) =>
    Object.values(getAddonsLeglevelFromBookings(booking, offers)['journey-DEL-BOM']?.['DEL-BOM'] ?? {}).map(
      ({ anna }) => anna?.meals?.map(({ ssrCode }) => ssrCode),
    );

  expect(codesIn(getAddonsFromBookings(booking))).toEqual(['VMAX', 'VGSW']);
  expect(codesIn(getAddonsFromBookingsInAddonsPage(booking))).toEqual(['VMAX']);
  expect(legCodes()).toEqual([[], ['VGSW']]);
  expect(legCodes({ meals: {} })).toEqual([['VGSW'], []]);
  const first = { 'leg-DEL-AMD': { origin: 'DEL', destination: 'AMD', ssrs: [] } };
  const second = { 'leg-AMD-BOM': { origin: 'AMD', destination: 'BOM', ssrs: [] } };
  for (const legs of [first, second, { ...first, ...second }]) {
    expect(legCodes({ meals: { 'DEL-BOM': { ssrs: [], legs } } })).toEqual([[], ['VGSW']]);
  }
});

test('blocked adjacent seats are read from the note of their fee, as long as the flight has them', () => {
  const serviceCharges = [chargeOf(6, 900), chargeOf(5, 45)];
  const fees = [
    feeOf('EXSF', { note: 'ABC123$77$12B, 12C$DELBOM', serviceCharges }),
    feeOf('EXSF', { note: 'ABC123$77', serviceCharges }),
  ];
  const read = (codes: readonly string[]) => {
    const flight = segmentOf('DEL', 'BOM', ...EARLY, { held: { anna: { ssrs: codes.map(ssrOf) } } });
    const booking = bookingOf({ passengers: [passengerOf('anna', { fees })], journeys: [journeyOf([flight])] });
    return getAdjSeatDataFromBooking(booking)['journey-DEL-BOM'];
  };
  const entry = { seats: ['12B', '12C'], TXNID: '77', PseudoPNR: 'ABC123', totalAmount: 945, isPaid: true };
  expect(read(['EXS2'])).toEqual({ anna: entry });
  expect(read([])).toEqual({});
});

test('bundles are told by fare, by SSR and by seat', () => {
  const held = { anna: { seats: [seatOf('1A')], ssrs: [ssrOf('STML')] }, ben: { seats: [seatOf('1B')] } };
  const out = segmentOf('DEL', 'BOM', ...EARLY, { held });
  const back = segmentOf('BOM', 'DEL', ...LATE, { held, fares: [fareOf('TC')] });
  const passengers = [passengerOf('anna'), passengerOf('ben')];
  const booking = bookingOf({ passengers, journeys: [journeyOf([out]), journeyOf([back])] });

  expect(getSeatMealComboData(booking)).toEqual({ 'DEL-BOM': ['anna'], 'BOM-DEL': ['anna'] });
  expect(extractTarlaMaxData(booking, { 'DEL-BOM': ['1A'], 'BOM-DEL': [] })).toEqual({
    tarlaMaxFareJourneys: ['journey-BOM-DEL'],
    tarlaMaxAddonSegments: ['BOM-DEL'],
    tarlaMaxAddonPax: { 'DEL-BOM': ['anna'] },
  });
  expect(extractTarlaMaxData(booking, { 'DEL-BOM': ['1A', '1B'] }).tarlaMaxAddonSegments).toEqual([
    'DEL-BOM',
    'BOM-DEL',
  ]);
});

test('the extras of each journey are worth their fees, changes and cancellations aside', () => {
  const [out, back] = [segmentOf('DEL', 'BOM', ...EARLY), segmentOf('BOM', 'DEL', ...LATE)];
  const fee = (code: string, amount: number, fields = {}) =>
    feeOf(code, { flightReference: out.flightReference, serviceCharges: [chargeOf(6, amount, code)], ...fields });
  const fees = [
    fee('VGML', 300),
    fee('CHGX', 70),
    fee('CHG', 5000),
    fee('RCXL', 3000),
    fee('EB05', 900, { override: true }),
    fee('CONV', 200, { flightReference: null }),
    fee('CRSF', 150, { flightReference: null, note: 'DEL' }),
  ];
  const booking = bookingOf({
    convenienceFeeCodes: ['CONV'],
    passengers: [passengerOf('anna', { fees })],
    journeys: [journeyOf([out]), journeyOf([back])],
  });
  expect(getExtrasAmountJourneyWise(booking)).toEqual({
    'journey-DEL-BOM': { DELBOM: { addonsAmount: 370 }, totalAddonsAmount: 370 },
    'journey-BOM-DEL': { BOMDEL: { addonsAmount: 0 }, totalAddonsAmount: 0 },
  });
  expect(['journey-DEL-BOM', 'journey-BOM-DEL'].map((key) => getExtrasAmountFeesJourneyWise(booking, key))).toEqual([
    150, 0,
  ]);
});
