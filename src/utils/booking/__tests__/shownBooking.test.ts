import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter } from '#/platform/router';
import type { Booking } from '#/types/booking';
import { areChoicesGone, isShown, shownBooking } from '../shownBooking';
import { shownInHistory } from '../shownInHistory';

const booking = (
  recordLocator: string | null,
  journeyKey = 'DELBOM',
  isConfirming = false,
  fees: readonly string[] = [],
) => {
  const designator = { origin: 'DEL', destination: 'BOM', departure: '2024-03-20T10:00:00' };
  const partial = {
    recordLocator,
    info: { createdDate: '2024-03-01', modifiedDate: '2024-03-01' },
    journeys: [{ journeyKey, designator, segments: [{ isConfirming, legs: [], fares: [], passengerSegment: {} }] }],
    contacts: { P: { name: { last: 'Rao' } } },
    passengers: { p1: { fees: fees.map((createdDate) => ({ createdDate })) } },
  };
  return partial as unknown as Booking;
};

const later = 'DELBOM-later';

it.each([
  ['a new booking that was booked since', booking(null), booking('ABC123'), true],
  ['a new booking with other flights', booking(null), booking(null, later), false],
  ['a trip that the airline has moved since', booking('ABC123'), booking('ABC123', later), true],
  ['a trip whose flights another tab is changing', booking('ABC123'), booking('ABC123', later, true), false],
  ['a change of flights that was booked since', booking('ABC123', later, true), booking('ABC123', later), true],
  ['a change of flights that was given up', booking('ABC123', later, true), booking('ABC123'), false],
])('knows %s', (_, shown, current, expected) => {
  expect(isShown(shownBooking(shown), current)).toBe(expected);
});

const withFees = (...fees: readonly string[]) => booking('ABC123', undefined, false, fees);

it.each([
  ['all of it', withFees('2024-02-01', '2024-03-02', '2024-03-03'), withFees('2024-02-01', '2024-03-04'), true],
  ['a part of it', withFees('2024-03-02', '2024-03-03'), withFees('2024-03-03'), false],
  ['nothing, as nothing was chosen', withFees('2024-02-01'), withFees(), false],
])('sees what a trip has lost: %s', (_, shown, current, expected) => {
  expect(areChoicesGone(shownBooking(shown), current)).toBe(expected);
});

it('finds the booking of a page again after a step back, and for the page that takes its place', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/booking');
  shownInHistory.keep(shownBooking(booking(null)));
  navigation.push('/booking/confirmation');
  expect(shownInHistory.find()).toBeUndefined();
  shownInHistory.keep(shownBooking(booking('ABC123')));
  navigation.goBack();
  expect(shownInHistory.find()).toMatchObject({ recordLocator: 'ABC123', lastName: 'Rao' });
  navigation.replace('/booking/addons');
  expect(shownInHistory.find()).toMatchObject({ recordLocator: 'ABC123' });
});

it('tells a page what the press before it has opened, but none that asks for a payment', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/search');
  shownInHistory.handOver(shownBooking(booking('ABC123')));
  navigation.push('/booking/prepayment?orderId=1');
  expect(shownInHistory.find()).toBeUndefined();
  navigation.goBack();
  shownInHistory.handOver(shownBooking(booking('ABC123')));
  navigation.push('/booking/prepayment');
  expect(shownInHistory.find()).toMatchObject({ recordLocator: 'ABC123' });
});
