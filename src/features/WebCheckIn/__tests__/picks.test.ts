import { toBooking } from '../../../../backend/domain/bookingRecord';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';
import { setSelectedPassengerKeys, setSelectedPassengerKeysJourneyLevel } from '../model/actions';
import { webCheckinReducer } from '../model/reducer';
import { selectionOf, tickPassenger } from '../model/rules/picks';

const now = new Date('2024-03-05T06:00:00Z');
const family = sampleReservations(now).find(({ recordLocator }) => recordLocator === 'FAMOPN');
if (!family) throw new Error('The family is gone');
const booking = toBooking(family, now);
const [there, back] = booking.journeys;
if (!there || !back) throw new Error('The family does not come back');

type Change = Parameters<typeof webCheckinReducer>[1];

const picksAfter = (...changes: readonly Change[]) => {
  const { selectedPassengerKeys: bySegment, selectedPassengerKeysJourneyLevel: byJourney } = changes.reduce(
    webCheckinReducer,
    webCheckinReducer(undefined, setSelectedPassengerKeys({ isReset: true })),
  );
  return { bySegment, byJourney };
};

test('those who are ticked check in on every flight of their journey, in the order of the booking', () => {
  const { byJourney } = picksAfter(
    ...tickPassenger(back, 'passenger3'),
    ...tickPassenger(there, 'passenger3'),
    ...tickPassenger(there, 'passenger2'),
    ...tickPassenger(there, 'passenger1'),
    ...tickPassenger(there, 'passenger3'),
  );
  const onAllFlights = (journey: typeof there, passengers: readonly string[]) => ({
    journeyKey: journey.journeyKey,
    segments: journey.segments.map(({ segmentKey }) => ({ segmentKey, passengers })),
  });
  expect(there.segments).toHaveLength(2);
  expect(selectionOf(booking, byJourney)).toEqual([
    onAllFlights(there, ['passenger1', 'passenger2']),
    onAllFlights(back, ['passenger3']),
  ]);
  expect(selectionOf(booking, picksAfter(...tickPassenger(back, 'passenger3')).byJourney)).toHaveLength(1);
});

test('"select all" takes the ticks away again, and on a segment those of all others', () => {
  const everybody = { multiplePaxKey: ['passenger1', 'passenger2'] };
  const onSegment = setSelectedPassengerKeys({ segmentKey: 'second', ...everybody });
  const onJourney = setSelectedPassengerKeysJourneyLevel({ journeyKey: 'second', ...everybody });
  const first = [
    setSelectedPassengerKeys({ segmentKey: 'first', paxKey: 'passenger1' }),
    setSelectedPassengerKeysJourneyLevel({ journeyKey: 'first', paxKey: 'passenger1' }),
  ];
  expect(picksAfter(...first, onSegment, onJourney)).toEqual({
    bySegment: { second: everybody.multiplePaxKey },
    byJourney: { first: ['passenger1'], second: everybody.multiplePaxKey },
  });
  expect(picksAfter(...first, onSegment, onJourney, onSegment, onJourney)).toEqual({
    bySegment: { second: [] },
    byJourney: { first: ['passenger1'], second: [] },
  });
});
