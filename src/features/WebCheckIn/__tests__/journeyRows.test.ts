import type { MetaInfo } from '#/types/config';
import { HOUR } from '#/utils/durations';
import { toBooking } from '../../../../backend/domain/bookingRecord';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';
import { isCheckinOffered, journeyRows } from '../model/rules/journeyRows';

const now = new Date('2024-03-05T06:00:00Z');
const reservations = sampleReservations(now);

const allowed: MetaInfo = { isCheckInAllowedInternational: true };

test.each<[string, MetaInfo, readonly boolean[], boolean]>([
  ['FAMOPN', {}, [true, true], true],
  ['GULFGO', allowed, [true, false], true],
  ['GULFGO', {}, [false, false], true],
  ['HALFWY', {}, [false], true],
  ['MINOR1', {}, [false], false],
  ['CHCKIN', {}, [false], false],
  ['ONEWAY', {}, [false], false],
  ['ONHOLD', {}, [false], false],
])('%s with %j can be ticked: %j, and has the button: %s', (pnr, metaInfo, tickable, isOffered) => {
  const reservation = reservations.find(({ recordLocator }) => recordLocator === pnr);
  if (!reservation) throw new Error(`No booking ${pnr}`);
  const booking = toBooking(reservation, now);
  const rows = journeyRows(booking, metaInfo);
  expect(rows.map(({ isTickable }) => isTickable)).toEqual(tickable);
  expect(isCheckinOffered(booking, rows)).toBe(isOffered);
});

test('whatever the hour, the family can check in for both ways', () => {
  const closed = Array.from({ length: 24 }, (_, hours) => new Date(now.getTime() + hours * HOUR)).filter((at) => {
    const family = sampleReservations(at).find(({ recordLocator }) => recordLocator === 'FAMOPN');
    return !family || !toBooking(family, at).journeys.every(({ segments }) => segments[0]?.isCheckinable);
  });
  expect(closed).toEqual([]);
});
