/*
 * Checks what check-in, seat and wheelchair helpers read from one shared booking: a journey from
 * DEL through AMD to BOM with two passengers who hold different things. Anna has a seat, a bag and
 * automatic check-in; Ben is a child with an infant and a wheelchair. Tests pick passengers from
 * it by key, so a change to the fixture reaches most of them. The last test reads stored samples
 * instead.
 */
import type { SelectedSsr } from '#/types/addons';
import { checksInOnWeb, getAutoCheckInData, isRestrictedSsrAdded, isSeatsAutoAssignedForJourney } from '../checkIn';
import { getTarlaMaxSeats, isAtleastOneSeatSold } from '../seats';
import { addWheelChairData } from '../specialAssistance';
import { bookingOf, chargeOf, feeOf, journeyOf, passengerOf, seatOf, segmentOf, ssrOf } from './bookings';
import { now, read, sampleOf } from './samples';

/**
 * Both segments get the same holdings, so Anna has her seat on each flight and Ben has none on
 * either.
 */
const held = {
  anna: { seats: [seatOf('12A')], ssrs: [ssrOf('AUTC'), ssrOf('BAG1')] },
  ben: { liftStatus: 1, hasInfant: true, ssrs: [{ ...ssrOf('WCHR'), note: 'Senior Citizen' }] },
};
const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', { held });
const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', { held });
/**
 * The fee carries the reference of the first flight, which ties it to DEL-AMD alone.
 */
const fees = [feeOf('BAG1', { ssrCode: 'BAG1', flightReference: toAhmedabad.flightReference })];
const journey = journeyOf([toAhmedabad, toMumbai]);
const booking = bookingOf({
  passengers: [passengerOf('anna', { fees }), passengerOf('ben', { passengerTypeCode: 'CHD' })],
  journeys: [journey],
});
const { journeyKey } = journey;
/**
 * Selects the given passengers on both segments of the journey, in the form the helpers take.
 */
const chosen = (...passengers: string[]) => [
  { journeyKey, segments: [toAhmedabad, toMumbai].map(({ segmentKey }) => ({ segmentKey, passengers })) },
];

test('automatic check-in is read for the passengers who are checking in', () => {
  expect(getAutoCheckInData(booking, chosen('anna'))).toEqual({ [journeyKey]: true });
  expect(getAutoCheckInData(booking, chosen('ben'))).toEqual({ [journeyKey]: false });
  // Without a selection the result has no entry for the journey, which differs from false.
  expect(getAutoCheckInData(booking)).toEqual({});
  expect(isSeatsAutoAssignedForJourney(journey, booking)).toBe(false);
});

// INFT and CHD are held although no service has these codes: Ben's infant flag and his passenger
// type stand for them. WCHS shows that a similar code is no match for WCHR, and an empty list
// matches nothing.
test.each([
  [['WCHR'], true],
  [['BAG1'], true],
  [['INFT'], true],
  [['CHD'], true],
  [['WCHS'], false],
  [[], false],
])('a booking with an infant and a child holds something of %j: %s', (codes, isHeld) => {
  expect(isRestrictedSsrAdded(booking, codes)).toBe(isHeld);
});

test('a seat is sold to those who have one', () => {
  expect(isAtleastOneSeatSold(chosen('anna'), booking)).toBe(true);
  expect(isAtleastOneSeatSold(chosen('ben'), booking)).toBe(false);
});

test('TarlaMax seats are found by their group, and a flight without a seat map has none', () => {
  // Of these seats only 1A, in group 4, is expected. The single map lands on the first segment,
  // and the second one keeps an empty list instead of dropping out.
  const rows = { 1: [{ unitKey: '1A', group: 4 }, { group: 1 }], 20: [{ unitKey: '20A', group: 2 }] };
  expect(getTarlaMaxSeats([{ rows }], booking)).toEqual({ 'DEL-AMD': ['1A'], 'AMD-BOM': [] });
});

test('a wheelchair keeps its reason', () => {
  const entry = (note: string): SelectedSsr => ({
    ssrCode: 'WCHR',
    note,
    serviceCharges: [chargeOf(6, 0)],
    finalAmountOfAddon: 0,
    count: 1,
  });
  // The note is split at the semicolon: 'Medical Reason' finds the reason by its name, and 'broken
  // leg' becomes the comment.
  const table = {
    [journeyKey]: { 'DEL-AMD': { ben: { wheelChair: [entry('Medical Reason;broken leg'), entry('Medical Reason')] } } },
  };
  const offer = { ssrCode: 'WCHR', name: 'Wheelchair', available: 5, limitPerPassenger: 1, passengersAvailability: {} };
  const reason = { id: '1', name: 'Medical Reason' };
  const fill = (ssrs: readonly (typeof offer)[]) =>
    addWheelChairData(table, { wheelChair: { [journeyKey]: { ssrs } } }, { reasonsForWheelChair: [reason] });

  const [withComments, without] = fill([offer])[journeyKey]?.['DEL-AMD']?.ben?.wheelChair ?? [];
  expect(withComments).toMatchObject({ name: 'Wheelchair', reason, comments: 'broken leg' });
  expect(without).toMatchObject({ name: 'Wheelchair', reason });
  // A note without a semicolon must leave the property out, not set it to undefined. With no
  // service on offer, the table comes back with equal content.
  expect(without).not.toHaveProperty('comments');
  expect(fill([])).toEqual(table);
});

test('staff check in whoever leaves from abroad, and children who travel alone; others may have done it, or have landed', () => {
  const pnrs = ['ONEWAY', 'GULFGO', 'DIRHAM', 'MINOR1', 'CHCKIN', 'LANDED'];
  // The samples are judged at the fixed time they come with, so the result doesn't depend on the
  // day of the run.
  expect(pnrs.filter((pnr) => checksInOnWeb(read(sampleOf(pnr)), now))).toEqual(['ONEWAY', 'GULFGO']);
});
