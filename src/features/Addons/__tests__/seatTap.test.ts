import { mealSettings } from '#/testing/extraTaps';
import type { AddonType, Place, SsrOffer } from '#/types/addons';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { mapValues } from '#/utils/mapValues';
import { chance } from '../../../../backend/domain/chance';
import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import type { Reservation } from '../../../../backend/domain/reservation';
import { seatMapsFor } from '../../../../backend/domain/seatMaps';
import { commit, markCategory, sellSsrs } from '../../../../backend/domain/selling';
import { keepSeatFare, setSeatMaps } from '../model/actions';
import { EMPTY_SEAT_FARE } from '../model/constants';
import { cabinRows } from '../model/rules/seats/cabinRows';
import { keepSeatsEmpty } from '../model/rules/seats/emptySeats';
import { maxSeatShortage } from '../model/rules/seats/maxSeatShortage';
import { isTarlaMaxSeat, OPEN } from '../model/rules/seats/seatLegend';
import { replaceSeat, type SeatTapResult, type SeatTapStep, seatTap } from '../model/rules/seats/seatTap';
import type { AddonsFlow, LoadedAddons, SubFlow } from '../model/types';
import { openAddons, placesOf, play } from './openAddons';

const settings = { ...mealSettings, featureConfig: {} };
const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
const reservation = { ...sampleOf('FAMILY'), recordLocator: null };
const start = play(openAddons(reservation), setSeatMaps(seatMapsFor(reservation, reservation.journeys[0]?.journeyKey)));
const places = placesOf(start).slice(0, 3);

const apply = (addons: LoadedAddons, { actions }: Pick<SeatTapResult, 'actions'>) => play(addons, ...actions);

const seatOf = ({ selectedSeats }: LoadedAddons, { journeyKey, segmentKey, passengerKey }: Place) =>
  selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitDesignator;
const ssrsOf = ({ selectedSSRs }: LoadedAddons, { journeyKey, segmentKey, passengerKey }: Place) =>
  selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey];
const choicesOf = (addons: LoadedAddons, place: Place) => [
  seatOf(addons, place),
  ssrsOf(addons, place),
  addons.tarlaMaxAddonPax[place.segmentKey]?.includes(place.passengerKey) ?? false,
];

test('whatever is tapped, the passenger has that seat and one bundle at most, and nobody else has changed', () => {
  const subFlows: readonly (SubFlow | null)[] = [null, 'chooseSeats', 'tarlaMax', 'seatMealCombo', 'tarlaPlus'];
  const pick = <T>(things: readonly T[], luck: string) => things[Math.floor(chance(luck) * things.length)] as T;
  const designators = Object.values(start.seatMap[0]?.rows ?? {}).flatMap((row) =>
    row.flatMap(({ designator }) => designator ?? []),
  );
  const bundles: readonly AddonType[] = ['tarlamaxSeats', 'seatMealCombo', 'tarlaPlus'];

  let addons = start;
  let picks = 0;
  for (let round = 0; round < 600; round += 1) {
    if (round % 7 === 0) addons = { ...addons, subFlow: pick(subFlows, `card ${round}`) };
    const place = pick(places, `passenger ${round}`);
    const designator = pick(designators, `seat ${round}`);
    const result = seatTap(addons, newBooking, place, designator, settings, [
      'awaitSeatFare',
      ...(chance(`yes ${round}`) > 0.5 ? (['leaveTarlaMax'] as const) : []),
    ]);
    const after = apply(addons, result);

    for (const other of places.filter((entry) => entry !== place)) {
      expect(choicesOf(after, other)).toEqual(choicesOf(addons, other));
    }
    if (result.next === 'moveOn' || result.next === 'offerEmptySeats') {
      picks += 1;
      expect(seatOf(after, place)).toBe(designator);
      expect(bundles.filter((type) => ssrsOf(after, place)?.[type]?.length).length).toBeLessThanOrEqual(1);
    }
    addons = after;
  }
  expect(picks).toBeGreaterThan(100);
});

/** The add-ons of a reservation on the seat map of its first journey, with nobody else on board. */
function openEmptyCabin(reservation: Reservation, flow = newBooking) {
  const emptied = seatMapsFor(reservation, reservation.journeys[0]?.journeyKey).map((map) => ({
    ...map,
    rows: mapValues(map.rows ?? {}, (row) => row.map((seat) => ({ ...seat, availability: 5 }))),
  }));
  return play(openAddons(reservation, flow), setSeatMaps(emptied));
}

function tap(addons: LoadedAddons, place: Place, seat: string, settled: readonly SeatTapStep[] = ['awaitSeatFare']) {
  const result = seatTap(addons, newBooking, place, seat, settings, settled, now);
  return { ...result, after: apply(addons, result) };
}

describe('in an empty cabin', () => {
  const cabin = openEmptyCabin(reservation);
  const [first, second] = places as [Place, Place];

  test('a seat is taken, kept from others, and given back', () => {
    const { after, next } = tap(cabin, first, '9B');
    expect([seatOf(after, first), next]).toEqual(['9B', 'moveOn']);
    expect(tap(after, second, '9B').actions).toEqual([]);
    expect(seatOf(tap(after, first, '9B').after, first)).toBeUndefined();
  });

  test('TarlaMax is given up for an ordinary seat only once that is confirmed', () => {
    const upgraded = tap(cabin, first, '2B').after;
    expect(upgraded.tarlaMaxAddonPax[first.segmentKey]).toEqual([first.passengerKey]);
    expect(tap(upgraded, first, '9B')).toMatchObject({ next: 'leaveTarlaMax', actions: [] });
    const { after } = tap(upgraded, first, '9B', ['leaveTarlaMax', 'awaitSeatFare']);
    expect([seatOf(after, first), ssrsOf(after, first)?.tarlamaxSeats]).toEqual(['9B', []]);
    expect(after.tarlaMaxAddonPax[first.segmentKey]).toEqual([]);
  });

  test('while the offers are missing nobody takes TarlaMax, and whoever has it gives up all of it', () => {
    const without = (addons: LoadedAddons) => ({ ...addons, availableSSRs: {} });
    const upgraded = tap(cabin, first, '2B').after;
    expect(tap(without(cabin), first, '2B').actions).toMatchObject([
      { data: { title: 'TarlaMax can’t be booked now' } },
    ]);
    expect(seatOf(tap(without(upgraded), first, '2C').after, first)).toBe('2C');
    const { after } = tap(without(upgraded), first, '2B');
    expect(seatOf(after, first)).toBeUndefined();
    expect(ssrsOf(after, first)).toEqual(ssrsOf(cabin, first));
  });

  test('TarlaPlus is sold without a meal where it never has one, and not where all are gone', () => {
    const changeMeals = (change: (offers: readonly SsrOffer[]) => readonly SsrOffer[]): LoadedAddons => {
      const meals = mapValues(cabin.availableSSRs.meals ?? {}, ({ ssrs, legs = {} }) => ({
        ssrs: change(ssrs),
        legs: mapValues(legs, (leg) => ({ ...leg, ssrs: change(leg.ssrs) })),
      }));
      return { ...cabin, subFlow: 'tarlaPlus', availableSSRs: { ...cabin.availableSSRs, meals } };
    };
    expect(
      seatOf(
        tap(
          changeMeals(() => []),
          first,
          '9B',
        ).after,
        first,
      ),
    ).toBe('9B');
    const soldOut = changeMeals((offers) => offers.map((offer) => ({ ...offer, available: 0 })));
    expect(tap(soldOut, first, '9B').actions).toMatchObject([{ data: { title: 'TarlaPlus Combo is sold out' } }]);
  });

  test('once all others sit, the rest of the row stays empty for its price, until the passenger leaves it', () => {
    expect(tap(cabin, first, '9C', []).next).toBe('moveOn');
    const seated = places.slice(1).reduce((addons, place, index) => tap(addons, place, `${11 + index}B`).after, cabin);
    const { next, actions } = tap(seated, first, '9C', []);
    expect([next, actions.map(({ type }) => type)]).toEqual(['awaitSeatFare', [EMPTY_SEAT_FARE]]);
    const fareData = { TXNID: 'T1', TotalDiscountedFare: 1500 };
    const priced = play(seated, keepSeatFare({ Depature: 'BOM', Arrival: 'DEL', fareData }));
    const offered = tap(priced, first, '9C', []);
    expect(offered.next).toBe('offerEmptySeats');

    const kept = apply(offered.after, { actions: keepSeatsEmpty(offered.after, newBooking, first, 'entireRow') });
    expect(kept.emptyAdjacentSeats[first.journeyKey]?.[first.passengerKey]).toMatchObject({
      seats: ['9A', '9B'],
      totalAmount: 3000,
    });
    expect(tap(kept, second, '9B').actions).toEqual([]);
    expect(tap(kept, first, '10D').next).toBe('giveUpEmptySeats');
    const left = apply(kept, { actions: replaceSeat(kept, newBooking, first, '10D') });
    expect([seatOf(left, first), left.emptyAdjacentSeats[first.journeyKey]]).toEqual([undefined, {}]);
  });

  test.each([
    ['a senior citizen at an exit', { passengerTypeCode: 'SNCT' as const }, '1B', '10B'],
    ['a child at an exit', { passengerTypeCode: 'CHD' as const }, '1B', '10B'],
    ['an infant at an exit', { infant: reservation.travellers[0]?.infant }, '1B', '10B'],
    ['two infants in a row', { infant: reservation.travellers[0]?.infant }, '9E', '10E'],
    ['whoever flies at the fare of super senior citizens at an exit', {}, '1B', '10B', 'SSTZ'],
  ])('there is no place for %s', (_, change, refused, allowed, category = '') => {
    const travellers = reservation.travellers.map((traveller) =>
      traveller.passengerKey === second.passengerKey ? { ...traveller, ...change } : traveller,
    );
    const booked = markCategory({ ...reservation, travellers, category }, reservation.journeys, now);
    const addons = tap(openEmptyCabin(booked), first, '9B').after;
    expect(tap(addons, second, refused).actions).toEqual([]);
    expect(seatOf(tap(addons, second, allowed).after, second)).toBe(allowed);
  });
});

test('after the sale a paid seat is given up for one of its price or more alone', () => {
  const tripDetails: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const addons = openEmptyCabin(sampleOf('EXTRAS'), tripDetails);
  const [place] = placesOf(addons) as [Place];
  const own = seatOf(addons, place) ?? '';
  const tapped = (seat: string) => seatTap(addons, tripDetails, place, seat, settings, ['awaitSeatFare']);

  expect(tapped(own).actions).toEqual([]);
  expect(tapped('29B').actions).toMatchObject([{ data: { description: 'You cannot downgrade to the lower price' } }]);
  expect(seatOf(apply(addons, tapped('5B')), place)).toBe('5B');
});

test('the priority at the airport comes with TarlaMax on one flight of a journey, and goes with the last one', () => {
  const cabin = openEmptyCabin({ ...sampleOf('CHANGE'), recordLocator: null });
  const [one, , other] = placesOf(cabin) as [Place, Place, Place];
  const priority = ({ after }: ReturnType<typeof tap>) => ssrsOf(after, one)?.priorityCheckIn?.length;
  const both = tap(tap(cabin, one, '2A').after, other, '2A');
  const left = tap(both.after, one, '2A');
  expect([both, left, tap(left.after, other, '2A')].map(priority)).toEqual([1, 1, 0]);
});

describe('a combo that is paid', () => {
  const tripDetails: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const booked = sampleOf('RETURN');
  const [segmentKey = ''] = booked.journeys[0]?.flights.map(segmentKeyOf) ?? [];
  const sale = { passengerKey: 'passenger1', ssrCode: 'STML', segmentKeys: [segmentKey], amount: 649 };
  const paid = openEmptyCabin(commit(sellSsrs(booked, [sale], now), 'RETURN', now), tripDetails);
  const [place] = placesOf(paid) as [Place];
  const tapped = (addons: LoadedAddons, seat: string) => {
    const { actions } = seatTap(addons, tripDetails, place, seat, settings, ['awaitSeatFare', 'leaveTarlaMax'], now);
    const refused = actions.filter(({ type }) => type === 'app/App/ADD_ERROR').length;
    const after = apply(addons, { actions });
    return { after, seen: [seatOf(after, place), ssrsOf(after, place)?.seatMealCombo?.length, refused] };
  };

  test('goes on with another seat, makes room for TarlaMax, and is back after it', () => {
    const seated = tapped(paid, '9B');
    expect(seated.seen).toEqual(['9B', 1, 0]);
    const upgraded = tapped(seated.after, '2B');
    expect(upgraded.seen).toEqual(['2B', 0, 0]);
    expect(tapped(upgraded.after, '9C').seen).toEqual(['9C', 1, 0]);
  });

  test('stays with its seat where it can’t be given up', () => {
    const { after } = tapped(paid, '9B');
    expect(tapped(after, '9B').seen).toEqual(['9B', 1, 1]);
    expect(tapped({ ...after, subFlow: 'tarlaPlus' }, '9C').seen).toEqual(['9B', 1, 1]);
  });
});

test('rows with fewer seats in the middle have them on the right', () => {
  const row = (designators: string) =>
    designators
      .split(' ')
      .map((designator) => (designator === '-' ? { group: 0 } : { group: 2, designator, unitKey: designator }));
  const leg = { legInfo: { equipmentType: '340', equipmentTypeSuffix: '313' } };
  const rows = { 38: row('38A 38C 38D 38E 38F'), 39: row('39A 39C 39D - -'), 40: row('40A 40C 40D 40E -') };
  expect(
    cabinRows({ rows }, { legs: [leg] }).map((seats) => seats.map(({ designator = '-' }) => designator).join(' ')),
  ).toEqual(['38A 38C 38D 38E 38F', '39A 39C - - 39D', '40A 40C - 40D 40E']);
});

test('a TarlaMax fare that was sold to more travellers than there are seats leads to another one, on any flight', () => {
  const addons = openAddons({ ...sampleOf('RETURN'), recordLocator: null });
  const [, back] = addons.currentBooking.journeys;
  /** Leaves the first open TarlaMax seats of the way back. */
  const withFree = (seats: number) => {
    let left = seats;
    const seatMapAll = addons.seatMapAll.map((map, index) => ({
      ...map,
      rows: mapValues(map.rows ?? {}, (row) =>
        row.map((seat) =>
          index === 1 && isTarlaMaxSeat(seat) && seat.availability === OPEN && left-- <= 0
            ? { ...seat, availability: 0 }
            : seat,
        ),
      ),
    }));
    return { ...addons, seatMapAll };
  };
  const shortageOf = (state: LoadedAddons) => maxSeatShortage(state, newBooking, ({ journey }) => journey === back);
  expect([0, 1, 2].map((seats) => shortageOf(withFree(seats)))).toEqual(['seats', 'seats', undefined]);
});
