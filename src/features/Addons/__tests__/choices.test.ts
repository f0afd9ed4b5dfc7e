/*
 * Checks which flights the add-on cards give as choices, and which of these are fixed. One test
 * gives the way out a fare that already includes seat and meal; the other buys extras for a flight
 * that has left or is cancelled. Both open a prepared reservation as add-ons and read the choices
 * card by card.
 */
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { DAY } from '#/utils/durations';
import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import { salesFor } from '../../../../backend/domain/offers';
import type { Reservation } from '../../../../backend/domain/reservation';
import { sellSsrs } from '../../../../backend/domain/selling';
import { isCardChosen } from '../model/cards';
import { readChoices } from '../model/choices';
import type { AddonsFlow } from '../model/types';
import { openAddons, withFare } from './openAddons';

const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
const booked: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };

const cancelWayOut = ({ journeys: [wayOut, ...others], ...sample }: Reservation): Reservation => ({
  ...sample,
  journeys: [...(wayOut ? [{ ...wayOut, isCancelled: true }] : []), ...others],
});

test('a combo is not sold on a flight whose fare includes both', () => {
  const sample = { ...sampleOf('RETURN'), recordLocator: null };
  // The new fare goes to the way out alone and the way back keeps its own, hence the expected pair
  // of one fixed and one free choice.
  const wayOut = withFare(sample, 'TF').journeys.slice(0, 1);
  const addons = openAddons({ ...sample, journeys: [...wayOut, ...sample.journeys.slice(1)] });
  for (const id of ['seatMealCombo', 'tarlaPlus'] as const) {
    const [first] = readChoices(addons, newBooking, id);
    expect(first?.choices.map(({ isFixed }) => isFixed)).toEqual([true, false]);
  }
});

test.each([
  ['has left', sampleOf('MIDWAY'), (sample: Reservation) => sample],
  ['is cancelled', sampleOf('RETURN'), cancelWayOut],
])('nothing can be added to a flight that %s, whatever was bought for it', (_, sample, change) => {
  const wayOut = sample.journeys[0]?.flights.map(segmentKeyOf);
  // The offers are those of three days before now, so that extras can still be found for a flight
  // that has left by now.
  const sales = salesFor(sample, new Date(now.getTime() - 3 * DAY))
    .map(({ sale }) => sale)
    .filter(({ ssrCode }) => ['VGML', 'EB05'].includes(ssrCode))
    .filter(({ segmentKeys: [flight = ''] }) => wayOut?.includes(flight));
  // The extras are sold before the flight is cancelled, so the cancelled journey still carries
  // them.
  const addons = openAddons(change(sellSsrs(sample, sales, now)), booked);
  for (const id of ['meals', 'baggage', 'wheelChair', 'seats'] as const) {
    const flights = readChoices(addons, booked, id).flatMap(({ choices }) => choices.map(({ name }) => name));
    // The sets ignore repeated names: what matters is that the way back is the one flight left to
    // choose.
    expect(new Set(flights)).toEqual(new Set(['GOI - DEL']));
    // The meal and the bag bought for the way out must not mark a card as chosen.
    expect(isCardChosen(addons, booked, id)).toBe(false);
  }
});
