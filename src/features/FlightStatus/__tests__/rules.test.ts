/*
 * Checks the rules for status, stopover and search by number without drawing anything. The cases
 * are variations of one leg, whose times are local to their stations, and the current moment is
 * passed in rather than taken from the clock. The status cases run on devices on both sides of
 * UTC, since the device's own zone must not matter.
 */
import type { FlightStatusLeg } from '#/types/flightStatus';
import { setDeviceZone } from '../../../utils/__tests__/deviceZone';
import { layover, legStatus } from '../model/rules/legStatus';
import { matchingFlights } from '../model/rules/matchingFlights';

/** In the air from 06:00 to 09:30 UTC. */
const leg: FlightStatusLeg = {
  FlightNo: 'ZV 12',
  DepStation: 'DXB',
  ArrStation: 'DEL',
  STD: '2024-03-05T10:00:00',
  ETD: '2024-03-05T10:00:00',
  STA: '2024-03-05T15:00:00',
  ETA: '2024-03-05T15:00:00',
};
/**
 * Minutes ahead of UTC: 10:00 in DXB less 240 is 06:00, and 15:00 in DEL less 330 is 09:30.
 */
const timeZones = { DXB: 240, DEL: 330 };
/**
 * Landed at 09:15 UTC, a quarter of an hour before the estimate in the leg.
 */
const landed = { ATD: leg.STD, ATA: '2024-03-05T14:45:00' };

describe.each(['Asia/Kolkata', 'America/New_York'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  // Moving the estimate by one minute, or forward to an earlier time, is enough for "Rescheduled".
  // A landing time alone does not make "Arrived": at 09:20 the estimate of 09:30 is still ahead,
  // and the status turns once that has passed or equals the landing. "Cancelled" outranks a
  // landing, and a station without a zone leaves the status open.
  it.each([
    ['05:50', {}, 'On Time'],
    ['05:50', { ETD: '2024-03-05T10:01:00' }, 'Rescheduled'],
    ['05:50', { ETD: '2024-03-05T09:40:00' }, 'Rescheduled'],
    ['05:50', { ETD: undefined }, undefined],
    ['06:10', { ETD: '2024-03-05T10:30:00' }, 'Rescheduled'],
    ['06:10', {}, 'Departed'],
    ['23:00', {}, 'Departed'],
    ['09:20', landed, 'On Time'],
    ['09:20', { ...landed, ETA: '2024-03-05T15:20:00' }, 'Rescheduled'],
    ['09:20', { ...landed, ETA: landed.ATA }, 'Arrived'],
    ['09:40', landed, 'Arrived'],
    ['09:40', { ...landed, Operationalstatus: 'Cancelled' }, 'Cancelled'],
    ['05:50', { DepStation: 'XXX' }, undefined],
  ])('at %s UTC a flight with %j reads %s', (time, changes, status) => {
    expect(legStatus({ ...leg, ...changes }, timeZones, new Date(`2024-03-05T${time}:00Z`))).toBe(status);
  });
});

it('counts a stop from the expected landing to the expected departure', () => {
  const late = { ...leg, ETD: '2024-03-05T10:30:00', ETA: '2024-03-05T15:30:00' };
  const next = { ...leg, DepStation: 'DEL', ArrStation: 'BOM', STD: '2024-03-05T16:05:00', ETD: '2024-03-05T16:20:00' };
  const before = new Date('2024-03-05T05:00:00Z');
  const zones = { ...timeZones, BOM: 330 };
  const minutes = (...legs: [FlightStatusLeg, FlightStatusLeg]) => layover(...legs, zones, before);
  // From 15:00 to 16:05.
  expect(minutes(leg, { ...next, ETD: next.STD })).toBe(65);
  // From 15:30 to 16:20; the scheduled times would give 65 again.
  expect(minutes(late, next)).toBe(50);
});

it('finds by a number what has it all the way, the chosen route first', () => {
  const flight = (journeyKey: string, origin: string, ...numbers: readonly string[]) => ({
    journeyKey,
    designator: { origin, destination: 'BOM' },
    legs: numbers.map((FlightNo) => ({ ...leg, FlightNo })),
  });
  const flights = [
    flight('other route', 'BLR', 'ZV 123'),
    flight('change of planes', 'DEL', 'ZV 123', 'ZV 45'),
    flight('stop', 'DEL', 'ZV 123', 'ZV 1234'),
    flight('other number', 'MAA', 'ZV 9'),
  ];
  const found = (flightNumber: string, source = '') =>
    matchingFlights(flights, { flightNumber, source, destination: 'BOM' }).map(({ journeyKey }) => journeyKey);
  // The change of planes drops out, because its second leg has the number 45.
  expect(found('123')).toEqual(['other route', 'stop', 'other number']);
  // Naming DEL moves the flight from there to the front and leaves the others in their order.
  expect(found('123', 'DEL')).toEqual(['stop', 'other route', 'other number']);
  expect(found('')).toHaveLength(4);
});
