import type { Booking } from '#/types/booking';
import { getAddonsCharges } from '../addonCharges';
import { isBookingInternational } from '../classification';
import { isFareLockBookingOnly } from '../fareHold';
import { getFaresAmountForInfant, getFaresAmountForTrip, getFaresAmountJourneyWise } from '../fares';
import { getFlightCarrierString, getFlightDuration, getJourneyTypeLabel } from '../flight';
import { getInsuranceTotal } from '../insurance';
import { getTotalNumberOfTravellersV2, isValidForAddRemoveInfant } from '../passengers';
import { getPassengersInfoSegmentWise } from '../segmentPassengers';
import { now, read, sampleOf, samples } from './samples';

const bookings = samples.map(read);
const find = (recordLocator: string) => read(sampleOf(recordLocator));

const firstPassengers = ({ journeys: [journey], passengers }: Booking) =>
  journey?.segments[0] ? getPassengersInfoSegmentWise(passengers, journey.segments[0], journey.stops === 0) : [];

test.each([
  ['ONEWAY', 'One Way', '1 Traveller', false],
  ['RETURN', 'Round Trip', '2 Travellers', false],
  ['ABROAD', 'Round Trip', '2 Travellers', true],
  ['NOTHNG', 'Cancelled Trip', '1 Traveller', false],
  ['FLOWN1', 'One Way', '2 Travellers', false],
])('%s is a trip "%s" for %s, abroad: %s', (locator, type, travellers, isAbroad) => {
  const booking = find(locator);
  expect(getJourneyTypeLabel(booking.journeys)).toBe(type);
  expect(getTotalNumberOfTravellersV2(booking.passengers)).toBe(travellers);
  expect(isBookingInternational(booking)).toBe(isAbroad);
});

test.each(bookings.map((booking) => [booking.recordLocator, booking] as const))(
  "the fares of %s add up, and its flights last as long by the stations' clocks as by one clock",
  (_, booking) => {
    const fares = getFaresAmountForTrip(booking) + getFaresAmountForInfant(booking);
    const byJourney = Object.values(getFaresAmountJourneyWise(booking));
    expect(byJourney.reduce((total, amount) => total + amount, 0)).toBeCloseTo(fares);

    const offsets = booking.stationCodeTimeZoneOffsets;
    for (const { designator, legs } of booking.journeys.flatMap(({ segments }) => segments)) {
      const { departure, arrival, origin, destination } = designator;
      const departureUtc = legs[0]?.legInfo.departureTimeUtc ?? '';
      const arrivalUtc = legs.at(-1)?.legInfo.arrivalTimeUtc ?? '';
      expect(getFlightDuration(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0)).toBe(
        getFlightDuration(arrivalUtc, departureUtc, 0, 0, true),
      );
    }
  },
);

test('a change of planes names both flights', () => {
  const [journey] = find('CHANGE').journeys;
  expect(journey && getFlightCarrierString(journey)).toMatch(/^ZV \d+ \/\d+$/);
});

test('a family is told with its infant, who can be taken off until shortly before the flight', () => {
  const family = find('FAMILY');
  expect(firstPassengers(family)).toMatchObject([
    { fullName: 'Miss. Priya Sharma', typeLabel: 'Adult, Female', infantFullName: 'Veer Sharma (Infant, Male)' },
    { fullName: 'Mr. Dev Sharma', typeLabel: 'Adult, Male' },
    { fullName: 'Miss. Asha Sharma', typeLabel: 'Child, Female' },
  ]);
  expect(isValidForAddRemoveInfant(family, false, now)).toBe(true);
  expect(isValidForAddRemoveInfant(find('FLOWN1'), false, now)).toBe(false);
});

test('add-ons are told with their passengers and priced', () => {
  const booking = find('EXTRAS');
  const specialServices = 'Excess Baggage, Priority Services, Meals, Travel Assistance';
  expect(firstPassengers(booking)).toMatchObject([
    { seat: '12A', specialServices },
    { seat: '12B', specialServices },
  ]);
  expect(getInsuranceTotal(booking)).toBe(498);
  expect(getFaresAmountForTrip(booking) + getAddonsCharges(booking).totalAddonsPrice).toBe(
    booking.breakdown.totalAmount,
  );
});

test('boarding passes and a held fare show', () => {
  expect(firstPassengers(find('CHCKIN')).map(({ isBoardingPassGenerated }) => isBoardingPassGenerated)).toEqual([
    true,
    true,
  ]);
  expect(bookings.filter(isFareLockBookingOnly).map(({ recordLocator }) => recordLocator)).toEqual([
    'ONHOLD',
    'NONAME',
  ]);
});
