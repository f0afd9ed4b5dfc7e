import {
  agentCode,
  dummyPaxDetailsHWSF,
  farelockBookingHasOnlyFLPayment,
  formatTerminal,
  getSpecialCategorySsrFromBooking,
  isFareLockBooking,
  isSpecialCategoryBooking,
} from '../classification';
import { extractTarlaFlexData, getBookingTypeLabel, isGovtBooking, isLTCBooking } from '../productClasses';
import { bookingOf, fareOf, feeOf, journeyOf, passengerOf, paymentOf, segmentOf, ssrOf } from './bookings';

const tripOf = (...fares: readonly ReturnType<typeof fareOf>[]) =>
  bookingOf({
    journeys: fares.map((fare, i) =>
      journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { fares: [fare] })], {
        journeyKey: `journey-${i}`,
      }),
    ),
  });

test('a fare hold is a booking without locator whose first passenger pays for the hold', () => {
  const holding = passengerOf('anna', { fees: [feeOf('HOSF')] });
  const other = passengerOf('ben');
  expect(isFareLockBooking(bookingOf({ passengers: [holding, other] }))).toBe(true);
  expect(isFareLockBooking(bookingOf({ passengers: [other, holding] }))).toBe(false);
  expect(isFareLockBooking(bookingOf({ passengers: [holding], recordLocator: 'ABC123' }))).toBe(false);
  expect(isFareLockBooking()).toBe(false);

  expect(farelockBookingHasOnlyFLPayment(bookingOf({ payments: [paymentOf('FL', 99)] }))).toBe(true);
  expect(farelockBookingHasOnlyFLPayment(bookingOf({ payments: [paymentOf('FL', 99), paymentOf('VO', 1)] }))).toBe(
    false,
  );
});

test('travellers of a hold without names are placeholders until they are named', () => {
  const isPlaceholder = (first: string, fee: string) =>
    dummyPaxDetailsHWSF(
      bookingOf({ passengers: [passengerOf('anna', { name: { title: '', first, last: '' }, fees: [feeOf(fee)] })] }),
    );
  expect(isPlaceholder('tbaOne', 'HWSF')).toBe(true);
  expect(isPlaceholder('Anna', 'HWSF')).toBe(false);
  expect(isPlaceholder('TBA', 'HOSF')).toBeUndefined();
});

test('only bookings of other sellers have an agent', () => {
  const soldBy = (organizationCode: string) =>
    bookingOf({ sales: { source: { organizationCode, agentCode: 'AG7' }, created: { organizationCode } } });
  expect(['ZV', 'NMOBILEAPP', 'TRAVELCO'].map((code) => agentCode(soldBy(code)))).toEqual(['', '', 'AG7']);
});

test('a special category lasts when the first journey is cancelled', () => {
  const held = { anna: { ssrs: [ssrOf('SNCT')] } };
  const wayOut = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00');
  const wayBack = segmentOf('BOM', 'DEL', '2024-03-12T06:00:00', '2024-03-12T08:00:00', { held });
  const legs = wayOut.legs.map((leg) => ({ ...leg, legInfo: { ...leg.legInfo, status: 2 } }));
  const booking = bookingOf({ journeys: [journeyOf([{ ...wayOut, legs }]), journeyOf([wayBack])] });
  expect(getSpecialCategorySsrFromBooking(booking)).toBe('SNCT');
});

test('a virus test is no special category and hides one behind it, unless it is skipped', () => {
  const held = { anna: { ssrs: [ssrOf('RTPC'), ssrOf('SNCT')] } };
  const segment = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held });
  const booking = bookingOf({ journeys: [journeyOf([segment])] });
  expect(getSpecialCategorySsrFromBooking(booking)).toBeUndefined();
  expect(getSpecialCategorySsrFromBooking(booking, true)).toBe('SNCT');
  expect(isSpecialCategoryBooking(tripOf(fareOf('XB')))).toBe(true);
});

test.each([
  [['TC', 'TS'], 'TarlaMax|Normal'],
  [['TS', 'BC'], 'Normal|TarlaBiz'],
  [['LA'], 'LTC'],
  [['GE', 'TS', 'TS'], 'GOVT'],
])('fares of the classes %s make a %s booking', (classes, label) => {
  expect(getBookingTypeLabel(tripOf(...classes.map((productClass) => fareOf(productClass))))).toBe(label);
});

test('product classes mark bookings and journeys', () => {
  const booking = tripOf(fareOf('TF'), fareOf('GE'));
  expect([isGovtBooking(booking), isLTCBooking(booking)]).toEqual([true, false]);

  const trip = tripOf(fareOf('FS', 1, { isGoverning: false }), fareOf('TF'), fareOf('PC', 1, { isGoverning: false }));
  expect(extractTarlaFlexData(trip)).toEqual({ tarlaFlexFareJourneys: ['journey-1'] });
});

test('terminals are written as passengers know them', () => {
  expect([2, 'T2', 't3', 'Terminal 1', '1D', ''].map(formatTerminal)).toEqual([
    'T-2',
    'T2',
    't3',
    'Terminal 1',
    'T-1D',
    '',
  ]);
});
