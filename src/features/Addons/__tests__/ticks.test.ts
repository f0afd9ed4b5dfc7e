import type { Place } from '#/types/addons';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { getDepartureInstant } from '#/utils/booking/flight';
import { HOUR } from '#/utils/durations';
import { setSelectedSeats } from '../model/actions';
import { isCardOpen } from '../model/cards';
import { readTicks, type TickType, tapTick } from '../model/ticks';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { openAddons, placesOf, play } from './openAddons';

const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
/** Two passengers to Goa and back. */
const start = openAddons({ ...sampleOf('RETURN'), recordLocator: null });
const [wayOut] = placesOf(start) as [Place];

const tap = (addons: LoadedAddons, type: TickType) => play(addons, ...tapTick(addons, newBooking, type, wayOut));

/** Each row with its ticks: "DEL - GOI" while it is free, "[DEL - GOI]" once it is taken. */
const rowsOf = (addons: LoadedAddons, type: TickType) =>
  readTicks(addons, newBooking, type, now).map(({ passenger, ticks }) => [
    passenger?.name?.first ?? 'all',
    ...ticks.map(({ journeyName, isSelected }) => (isSelected ? `[${journeyName}]` : journeyName)),
  ]);

test('a journey is covered against a cancellation once: for some by the insurance, or for all by TarlaCredit', () => {
  const insured = tap(start, 'zeroCancellation');
  expect(rowsOf(insured, 'zeroCancellation')).toEqual([
    ['Priya', '[DEL - GOI]', 'GOI - DEL'],
    ['Dev', 'DEL - GOI', 'GOI - DEL'],
  ]);
  expect(rowsOf(insured, 'tarlaCredit')).toEqual([['all', 'GOI - DEL']]);

  const credited = tap(tap(insured, 'zeroCancellation'), 'tarlaCredit');
  expect(rowsOf(credited, 'tarlaCredit')).toEqual([['all', '[DEL - GOI]', 'GOI - DEL']]);
  expect(rowsOf(credited, 'zeroCancellation')).toEqual([
    ['Priya', 'GOI - DEL'],
    ['Dev', 'GOI - DEL'],
  ]);
  expect(rowsOf(tap(credited, 'tarlaCredit'), 'zeroCancellation')).toEqual(rowsOf(start, 'zeroCancellation'));
});

test.each([
  ['EXTRAS', 'prevo', 'Cannot remove Prevo'],
  ['CREDIT', 'tarlaCredit', 'Cannot remove TarlaCredit'],
] as const)('%s keeps the %s that is paid', (recordLocator, type, title) => {
  const addons = openAddons(sampleOf(recordLocator));
  const [place] = placesOf(addons) as [Place];
  const addonsFlow: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  expect(tapTick(addons, addonsFlow, type, place)).toMatchObject([{ data: { title } }]);
});

test.each([
  ['the only flight', 'FAMILY', 0],
  ['the second flight', 'CHANGE', 1],
])('whoever has a TarlaMax seat on %s has the priority of Prevo already', (_, pnr, flight) => {
  const addons = openAddons({ ...sampleOf(pnr), recordLocator: null });
  const [first] = placesOf(addons);
  const segmentKey = addons.currentBooking.journeys[0]?.segments[flight]?.segmentKey ?? '';
  if (!first) throw new Error('Nobody is on board');
  const seated = play(
    addons,
    setSelectedSeats({
      currentJourneyKey: first.journeyKey,
      currentSegmentKey: segmentKey,
      selectedPassenger: first.passengerKey,
      seatInfo: { unitKey: addons.tarlaMaxSeats[segmentKey]?.[0], unitDesignator: '12B' },
    }),
  );
  const ticks = readTicks(seated, newBooking, 'prevo', now).flatMap((row) => row.ticks);
  expect(ticks.filter(({ isDisabled }) => isDisabled)).toEqual([expect.objectContaining(first)]);
});

describe.each(['Asia/Kolkata', 'America/New_York'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  test.each([
    [25, true, false],
    [24.5, false, false],
    [23.5, false, true],
  ])('%d hours before the departure Holdsafe is offered: %s, refused: %s', (hours, isOffered, isRefused) => {
    const addons = openAddons(sampleOf('ONEWAY'));
    const [journey] = addons.currentBooking.journeys;
    if (!journey) throw new Error('There is no flight');
    const time = new Date(getDepartureInstant(addons.currentBooking, journey).getTime() - hours * HOUR);
    expect(isCardOpen(addons, newBooking, 'blueRibbonBag', time)).toBe(isOffered);
    const [tick] = readTicks(addons, newBooking, 'blueRibbonBag', time).flatMap(({ ticks }) => ticks);
    expect(tick?.isDisabled).toBe(isRefused);
  });
});
