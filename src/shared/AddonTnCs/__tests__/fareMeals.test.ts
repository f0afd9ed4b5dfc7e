import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { getDepartureInstant } from '#/utils/booking/flight';
import { HOUR, MINUTE } from '#/utils/durations';
import { flexNote, isServedFromBoard } from '../fareMeals';

const booking = read(sampleOf('RETURN'));
const lastFlight = booking.journeys.at(-1)?.segments[0]?.segmentKey ?? '';

const offering = (ssrCode: string) => ({
  meals: {
    [lastFlight]: { ssrs: [{ ssrCode, name: '', available: 1, limitPerPassenger: 1, passengersAvailability: {} }] },
  },
});

test.each([
  ['the snack box', 'MNCH', [], 'Rozizada'],
  ['other meals', 'VGML', [], undefined],
  ['the snack box on a route with less service', 'MNCH', ['GOI-DEL'], undefined],
])('a flex fare with %s', (_name, ssrCode, tarlaFlexCappingSectors, snackBox) => {
  expect(flexNote(booking, offering(ssrCode), { tarlaFlexCappingSectors }).snackBox).toBe(snackBox);
});

test('in the last six hours meals come from what is on board', () => {
  const [journey] = booking.journeys;
  if (!journey) throw new Error('No journey');
  const before = (time: number) => new Date(getDepartureInstant(booking, journey).getTime() - time);
  expect(isServedFromBoard(booking, before(7 * HOUR - MINUTE))).toBe(true);
  expect(isServedFromBoard(booking, before(7 * HOUR))).toBe(false);
});
