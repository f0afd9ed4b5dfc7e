import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { setSelectedSeats } from '../model/actions';
import { readTicks } from '../model/ticks';
import { openAddons, placesOf, play } from './openAddons';

test('whoever has a TarlaMax seat has the priority of Prevo already, also once the seat is booked', () => {
  const addons = openAddons({ ...sampleOf('FAMILY'), recordLocator: null });
  const [first] = placesOf(addons);
  if (!first) throw new Error('Nobody is on board');
  const seated = play(
    addons,
    setSelectedSeats({
      currentJourneyKey: first.journeyKey,
      currentSegmentKey: first.segmentKey,
      selectedPassenger: first.passengerKey,
      seatInfo: { unitKey: addons.tarlaMaxSeats[first.segmentKey]?.[0], unitDesignator: '12B' },
    }),
  );
  const ticks = readTicks(seated, { flow: 'bookingFlow', checkinJourneys: [] }, 'prevo', now).flatMap(
    (row) => row.ticks,
  );
  expect(ticks.filter(({ isDisabled }) => isDisabled)).toEqual([expect.objectContaining(first)]);
});
