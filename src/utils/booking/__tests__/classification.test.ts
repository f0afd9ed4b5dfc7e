/*
 * Checks how bookings are sorted by seller, by special service and by the product classes of their
 * fares, and how terminals are written. Cases on fares use a helper that makes one journey per
 * fare, while those on services put codes on a segment's passenger. The order of services and of
 * journeys is part of several expectations.
 */
import {
  agentCode,
  formatTerminal,
  getSpecialCategorySsrFromBooking,
  isSpecialCategoryBooking,
} from '../classification';
import { extractTarlaFlexData, getBookingTypeLabel, isGovtBooking, isLTCBooking } from '../productClasses';
import { bookingOf, fareOf, journeyOf, segmentOf, ssrOf } from './bookings';

/**
 * The journeys all run from DEL to BOM and would share one key, so each gets its index: the second
 * fare belongs to 'journey-1'.
 */
const tripOf = (...fares: readonly ReturnType<typeof fareOf>[]) =>
  bookingOf({
    journeys: fares.map((fare, i) =>
      journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { fares: [fare] })], {
        journeyKey: `journey-${i}`,
      }),
    ),
  });

test('only bookings of other sellers have an agent', () => {
  const soldBy = (organizationCode: string) =>
    bookingOf({ sales: { source: { organizationCode, agentCode: 'AG7' }, created: { organizationCode } } });
  // The agent code is AG7 in all three bookings; only the organisation decides whether it is
  // shown.
  expect(['ZV', 'NMOBILEAPP', 'TRAVELCO'].map((code) => agentCode(soldBy(code)))).toEqual(['', '', 'AG7']);
});

test('a special category lasts when the first journey is cancelled', () => {
  const held = { anna: { ssrs: [ssrOf('SNCT')] } };
  const wayOut = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00');
  const wayBack = segmentOf('BOM', 'DEL', '2024-03-12T06:00:00', '2024-03-12T08:00:00', { held });
  // Status 2 marks the outbound leg as cancelled. Only the way back holds SNCT, so the search has
  // to go past the first journey.
  const legs = wayOut.legs.map((leg) => ({ ...leg, legInfo: { ...leg.legInfo, status: 2 } }));
  const booking = bookingOf({ journeys: [journeyOf([{ ...wayOut, legs }]), journeyOf([wayBack])] });
  expect(getSpecialCategorySsrFromBooking(booking)).toBe('SNCT');
});

test('a virus test is no special category and hides one behind it, unless it is skipped', () => {
  // RTPC has to come first: the test is about a code that stands behind it. The last check needs
  // no service at all, since the class XB is enough.
  const held = { anna: { ssrs: [ssrOf('RTPC'), ssrOf('SNCT')] } };
  const segment = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held });
  const booking = bookingOf({ journeys: [journeyOf([segment])] });
  expect(getSpecialCategorySsrFromBooking(booking)).toBeUndefined();
  expect(getSpecialCategorySsrFromBooking(booking, true)).toBe('SNCT');
  expect(isSpecialCategoryBooking(tripOf(fareOf('XB')))).toBe(true);
});

// TarlaMax and TarlaBiz labels are joined journey by journey, but LTC and GOVT name the whole
// booking: GE with two TS fares gives one 'GOVT', not three parts.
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

  // Only the middle fare governs, so only its journey is listed.
  const trip = tripOf(fareOf('FS', 1, { isGoverning: false }), fareOf('TF'), fareOf('PC', 1, { isGoverning: false }));
  expect(extractTarlaFlexData(trip)).toEqual({ tarlaFlexFareJourneys: ['journey-1'] });
});

test('terminals are written as passengers know them', () => {
  // A bare number or '1D' gets the prefix 'T-'. Text that already starts with a T, in either case,
  // stays as it is, and so does an empty one.
  expect([2, 'T2', 't3', 'Terminal 1', '1D', ''].map(formatTerminal)).toEqual([
    'T-2',
    'T2',
    't3',
    'Terminal 1',
    'T-1D',
    '',
  ]);
});
