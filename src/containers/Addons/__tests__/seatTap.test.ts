import type { AddonType, Place } from '#/types/addons';
import { sampleOf } from '#/utils/booking/__tests__/samples';
import { chance } from '../../../../backend/domain/chance';
import { seatMapsFor } from '../../../../backend/domain/seatMaps';
import { setSeatMaps } from '../model/actions';
import { type SeatTapResult, seatTap } from '../model/rules/seatTap';
import type { AddonsFlow, LoadedAddons, SubFlow } from '../model/types';
import { type AddonsAction, openAddons, placesOf, play } from './openAddons';

const metaInfo = { emptyAdjacentSeat: { timeDuration: 360 } };
const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
const reservation = { ...sampleOf('FAMILY'), recordLocator: null };
const start = play(openAddons(reservation), setSeatMaps(seatMapsFor(reservation, reservation.journeys[0]?.journeyKey)));
const places = placesOf(start).slice(0, 3);

const apply = (addons: LoadedAddons, { actions }: SeatTapResult) =>
  play(addons, ...actions.filter((action): action is AddonsAction => action.type !== 'app/App/ADD_ERROR'));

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
    const result = seatTap(addons, newBooking, place, designator, metaInfo, [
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
