import type { AddonType, Place, SsrOffer } from '#/types/addons';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { sellSsrs } from '../../../../backend/domain/selling';
import * as actions from '../model/actions';
import { openAddons, placesOf, play } from './openAddons';

/** Two passengers who change planes. */
const start = openAddons(sampleOf('CHANGE'));
const [first, , second] = placesOf(start) as [Place, Place, Place];
const { journeyKey, segmentKey, passengerKey } = first;
const slot = (ssrType: AddonType) => ({
  currentJourneyKey: journeyKey,
  currentSegmentKey: segmentKey,
  currentUserCode: passengerKey,
  ssrType,
});

const offer = (ssrCode: string, price = 400): SsrOffer => ({
  ssrCode,
  name: ssrCode,
  available: 9,
  limitPerPassenger: 9,
  passengersAvailability: { [passengerKey]: { price, ssrKey: `key of ${ssrCode}` } },
});

const heldOn = (state: typeof start, ssrType: AddonType, { segmentKey }: Place) =>
  state.selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.[ssrType]?.map(({ ssrCode }) => ssrCode);

test.each<[AddonType, string, number, number]>([
  ['prevo', 'PCBF', 1, 1],
  ['excessCabinBaggage', 'EXCB', 2, 2],
  ['additionalBaggage', 'XTB1', 2, 2],
  ['meals', 'VMAX', 2, 0],
  ['seatMealCombo', 'STML', 1, 0],
])('%s, added twice, stands %s: %i times on its flight and %i times on the next', (type, code, here, there) => {
  const add = actions.addSSR({ ...slot(type), ssrDetails: offer(code) });
  const state = play(start, add, add);
  expect(heldOn(state, type, first)).toHaveLength(here);
  expect(heldOn(state, type, second)).toHaveLength(there);
  expect(play(start, actions.addSSR({ ...add.data, currentUserCode: 'a stranger' }))).toBe(start);
});

describe('what is deleted follows from the index', () => {
  const add = (type: AddonType, code: string) => actions.addSSR({ ...slot(type), ssrDetails: offer(code) });
  const baggage = play(start, add('baggage', 'EB05'), add('baggage', 'EB10'), add('baggage', 'EB15'));
  const meals = play(start, add('meals', 'VMAX'), add('meals', 'NMAX'), add('meals', 'BVG'));

  test.each([
    ['none', {}, [], ['NMAX', 'BVG']],
    ['an unknown one', { ssrIndex: undefined }, ['EB10', 'EB15'], ['NMAX', 'BVG']],
    ['the second', { ssrIndex: 1 }, ['EB05', 'EB15'], ['VMAX', 'BVG']],
    ['the last', { ssrIndex: -1 }, ['EB05', 'EB10'], ['VMAX', 'NMAX']],
    ['one too far', { ssrIndex: 3 }, ['EB05', 'EB10', 'EB15'], ['VMAX', 'NMAX', 'BVG']],
  ])('%s', (_, index, bags, dishes) => {
    const lighter = play(baggage, actions.deleteSSR({ ...slot('baggage'), ...index }));
    expect([heldOn(lighter, 'baggage', first), heldOn(lighter, 'baggage', second)]).toEqual([bags, bags]);
    expect(heldOn(play(meals, actions.deleteSSR({ ...slot('meals'), ...index })), 'meals', first)).toEqual(dishes);
  });

  test('several at once, counted before the first goes', () => {
    const ssrsToBeDeleted = [{ ssrIndex: 0 }, { ssrIndex: 1 }];
    const state = play(meals, actions.deleteMultipleSSRs({ ...slot('meals'), ssrsToBeDeleted }));
    expect(heldOn(state, 'meals', first)).toEqual(['BVG']);
  });
});

test('units that are paid for stay when a passenger gives theirs up', () => {
  const reservation = sampleOf('CHANGE');
  const segmentKeys = placesOf(start).flatMap((place) => (place.passengerKey === passengerKey ? place.segmentKey : []));
  const cabinBag = { passengerKey, ssrCode: 'EXCB', segmentKeys, amount: 900 };
  const paid = openAddons({ ...sellSsrs(reservation, [cabinBag], now), modifiedDate: '2999-01-01T00:00:00' });
  const { currentUserCode, ...type } = slot('excessCabinBaggage');
  const add = actions.addSSR({ ...type, currentUserCode, ssrDetails: offer('EXCB') });
  const giveUp = actions.deleteSSRForMultiplePax({
    ...type,
    paxListDetails: [{ paxKey: passengerKey, count: 3 }],
    ssrDetails: offer('EXCB'),
  });
  expect(heldOn(play(paid, add, add, giveUp), 'excessCabinBaggage', second)).toHaveLength(1);
});

test('a seat costs its fee less the discount, and nothing where a combo pays for it', () => {
  const charge = (amount: number, type: number) => ({ amount, type, code: 'SFBO', currencyCode: 'INR', detail: '' });
  const choose = actions.setSelectedSeats({
    currentJourneyKey: journeyKey,
    currentSegmentKey: segmentKey,
    selectedPassenger: passengerKey,
    seatInfo: { unitKey: 'seat', serviceCharges: [charge(300, 6), charge(54, 5), charge(100, 1)] },
  });
  const combo = actions.addSSR({ ...slot('seatMealCombo'), ssrDetails: offer('STML') });
  const seatOf = (state: typeof start) => state.selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey];

  expect(seatOf(play(start, choose))).toMatchObject({ amount: 254, finalAmountOfAddon: 254 });
  expect(seatOf(play(start, combo, choose))).not.toHaveProperty('amount');
  const clear = actions.setSelectedSeats({ ...choose.data, seatInfo: {} });
  expect(seatOf(play(start, choose, clear))).toEqual({});
});

describe('the TarlaMax bundle', () => {
  const toggle = (pk?: string | boolean) =>
    actions.toggleTarlaMaxForAllPassengers({ currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, pk });
  const sit = (selectedPassenger: string, seatType: readonly string[]) =>
    actions.setSelectedSeats({
      currentJourneyKey: journeyKey,
      currentSegmentKey: segmentKey,
      selectedPassenger,
      seatInfo: { unitKey: `seat of ${selectedPassenger}`, seatType },
    });
  const seatsIn = (state: typeof start) =>
    Object.values(state.selectedSeats[journeyKey]?.[segmentKey] ?? {}).map(({ unitKey }) => Boolean(unitKey));
  const passengers = Object.keys(start.currentBooking.passengers);
  const other = passengers[1] ?? '';

  test('for one passenger clears their seat alone, and leaves with them', () => {
    const state = play(start, sit(passengerKey, []), sit(other, []), toggle(passengerKey));
    expect(state.tarlaMaxAddonPax[segmentKey]).toEqual([passengerKey]);
    expect(state.tarlaMaxAddonSegments).toContain(segmentKey);
    expect(seatsIn(state)).toEqual([false, true]);

    const back = play(state, toggle(passengerKey));
    expect(back.tarlaMaxAddonPax[segmentKey]).toEqual([]);
    expect(back.tarlaMaxAddonSegments).not.toContain(segmentKey);
  });

  test('for everybody keeps the seats of the bundle where some had it before', () => {
    const state = play(start, toggle(passengerKey), sit(passengerKey, ['tarlaMax']), sit(other, []), toggle(false));
    expect(state.tarlaMaxAddonPax[segmentKey]).toEqual(passengers);
    expect(seatsIn(state)).toEqual([true, false]);
    expect(seatsIn(play(state, toggle()))).toEqual([false, false]);
  });

  test('ends where the airline is to choose the seats', () => {
    const auto = { currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, isSelected: true };
    const state = play(start, toggle(true), sit(other, ['tarlaMax']), actions.toggleAutoCheckInOption(auto));
    expect(state).toMatchObject({ isAutoCheckInOptionSelected: { [journeyKey]: true }, tarlaMaxAddonSegments: [] });
    expect(state.tarlaMaxAddonPax).not.toHaveProperty(segmentKey);
    expect(seatsIn(state)).toEqual([false, false]);
  });
});

test('a card that closes ends its own way alone', () => {
  const combo = play(start, actions.setSeatMealComboFlowStatus(true));
  expect(play(combo, actions.setHotMealFlowStatus(false))).toBe(combo);
  expect(play(combo, actions.setSeatMealComboFlowStatus(false)).subFlow).toBeNull();
});
