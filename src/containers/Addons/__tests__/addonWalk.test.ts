import type { Place } from '#/types/addons';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { mealCategories, mealSettings } from '../../../../backend/data/meals';
import { chance } from '../../../../backend/domain/chance';
import * as actions from '../model/actions';
import { tidyUp } from '../model/backOnList';
import { amountToPay, chosenPrices } from '../model/chosenPrices';
import { type BagType, bagOptions } from '../model/rules/bags';
import { bagTap } from '../model/rules/bagTap';
import { heldMeals, type MealPlace } from '../model/rules/meals/heldMeals';
import { mealMenu } from '../model/rules/meals/mealMenu';
import { type MealStep, mealTap } from '../model/rules/meals/mealTap';
import { seatTap } from '../model/rules/seats/seatTap';
import { beginSubFlow } from '../model/subFlows';
import { passengerPlaces } from '../model/sync/places';
import { seatChanges } from '../model/sync/seats';
import { ssrChanges } from '../model/sync/ssrs';
import { readTicks, type TickType, tapTick } from '../model/ticks';
import type { LoadedAddons, SubFlow } from '../model/types';
import { metaInfo, type Trip, visitAddons } from './visitAddons';

const settings = { metaInfo, mealsMetaInfo: { meals: mealCategories, mealsSetting: { meals: mealSettings } } };

const CARDS: readonly SubFlow[] = ['chooseSeats', 'tarlaMax', 'seatMealCombo', 'tarlaPlus'];
const BAGS: readonly BagType[] = ['baggage', 'additionalBaggage', 'carrymoreonboard'];
const TICKS: readonly TickType[] = ['prevo', 'assurance', 'blueRibbonBag'];

/** What the price sheet says of each add-on. */
const rowsOf = (addons: LoadedAddons) =>
  getFareBreakUp(addons.currentBooking, chosenPrices(addons))
    .journeyAddons.flat()
    .filter(({ value }) => value !== 0)
    .map(({ title, value }) => `${title} ${value}`);

/** Takes and gives up add-ons as the screens do, by luck. */
async function walk(trip: Trip | { readonly checkin: string }, seed: string) {
  const { dispatch, addons, until, open, road } = await visitAddons(trip);
  const log: string[] = [];
  let draws = 0;
  const pick = <T>(things: readonly T[]) => things[Math.floor(chance(`${seed} ${draws++}`) * things.length)] as T;
  const send = (sent: readonly { readonly type: string }[]) => sent.forEach(dispatch);

  const enter = async (subFlow: SubFlow, place: Place) => {
    dispatch(beginSubFlow(subFlow));
    dispatch(actions.fetchSeatMaps({ journeyKey: place.journeyKey, redirectUrl: '' }));
    await until((state) => !state.addons.loading.seatmap);
  };
  const leave = () => send(tidyUp(addons(), road));

  const tapSeat = (place: Place, designator: string) => {
    const { actions: sent, next } = seatTap(addons(), road, place, designator, metaInfo, [
      'awaitSeatFare',
      'leaveTarlaMax',
    ]);
    send(sent);
    return next;
  };
  const tapMeal = (place: MealPlace, code: string | undefined, step?: MealStep) => {
    const menu = mealMenu(addons(), road, place, settings).flatMap(({ meals }) => meals);
    const entry = code
      ? menu.find(({ offer }) => offer.ssrCode === code)
      : pick(menu.filter(({ isLocked }) => !isLocked));
    if (entry) send(mealTap(addons(), road, place, entry.offer, step).actions);
    return entry?.offer.ssrCode;
  };
  const legOf = (place: Place): MealPlace => {
    const legs = addons()
      .currentBooking.journeys.flatMap(({ segments }) => segments)
      .find(({ segmentKey }) => segmentKey === place.segmentKey)?.legs;
    return { ...place, legKey: legs?.[0]?.legKey };
  };

  const steps = {
    seat: async () => {
      const place = pick(passengerPlaces(addons().currentBooking));
      const card = pick(CARDS);
      await enter(card, place);
      const index = addons()
        .currentBooking.journeys.find(({ journeyKey }) => journeyKey === place.journeyKey)
        ?.segments.findIndex(({ segmentKey }) => segmentKey === place.segmentKey);
      const open = Object.values(addons().seatMap[index ?? 0]?.rows ?? {})
        .flat()
        .filter(({ availability }) => availability === 5);
      const isMax = ({ seatType }: (typeof open)[number]) => seatType?.[0] === 'tarlaMax';
      const wanted = card === 'tarlaMax' || (card === 'chooseSeats' && pick([true, false, false]));
      const seat = pick(open.filter((one) => isMax(one) === wanted)).designator ?? '';
      const next = tapSeat(place, seat);
      const meal =
        next === 'moveOn' || next === 'offerEmptySeats' ? card !== 'chooseSeats' && tapMeal(place, undefined) : '';
      leave();
      return `${card} ${place.passengerKey} ${seat} ${next} ${meal}`;
    },
    meal: async () => {
      const place = legOf(pick(passengerPlaces(addons().currentBooking)));
      return `café ${place.passengerKey} ${tapMeal(place, undefined, pick(['more', 'more', 'less']))}`;
    },
    bag: async () => {
      const place = pick(passengerPlaces(addons().currentBooking));
      const type = pick(BAGS);
      const option = pick(bagOptions(addons(), road, place, type) ?? []);
      if (option) send(bagTap(addons(), road, place, type, option.offer).actions);
      return `${type} ${place.passengerKey} ${option?.offer.ssrCode}`;
    },
    tick: async () => {
      const type = pick(TICKS);
      const tick = pick(readTicks(addons(), road, type).flatMap(({ ticks }) => ticks));
      if (tick && !tick.isDisabled) send(tapTick(addons(), road, type, tick));
      return `${type} ${tick?.passengerKey}`;
    },
    look: async () => {
      await look();
      return 'payment page';
    },
  };

  async function look() {
    const before = { price: amountToPay(addons()), rows: rowsOf(addons()) };
    dispatch(actions.syncAddonsWithBooking({ ...road, ssrAmountToPay: 1 }));
    await until((state) => !state.addons.loading.booking);
    dispatch(actions.resetState());
    await open();
    const after = { price: amountToPay(addons()), rows: rowsOf(addons()) };
    const due = addons().currentBooking.breakdown.balanceDue;
    const left = [
      seatChanges(addons()),
      ssrChanges(addons()).map(({ type, removed, added }) => ({ type, removed, added })),
    ];
    expect({ log, ...after, due, left }).toEqual({
      log,
      ...before,
      due: before.price,
      left: [{ removals: [], assignments: [] }, []],
    });
  }

  const giveUp = async () => {
    for (const place of passengerPlaces(addons().currentBooking)) {
      const seat = () =>
        addons().selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]?.unitDesignator;
      const own = seat();
      if (own) {
        await enter('chooseSeats', place);
        tapSeat(place, own);
        leave();
      }
      const onLeg = legOf(place);
      for (let held = heldMeals(addons(), onLeg); held[0]; held = heldMeals(addons(), onLeg)) {
        tapMeal(onLeg, held[0].meal.ssrCode, 'less');
        if (heldMeals(addons(), onLeg).length === held.length) break;
      }
      for (const type of BAGS) {
        const chosen = bagOptions(addons(), road, place, type)?.find(({ isSelected }) => isSelected);
        if (chosen) send(bagTap(addons(), road, place, type, chosen.offer).actions);
      }
    }
    for (const type of TICKS) {
      for (const { ticks } of readTicks(addons(), road, type)) {
        for (const tick of ticks) if (tick.isSelected) send(tapTick(addons(), road, type, tick));
      }
    }
  };

  const start = { price: amountToPay(addons()), rows: rowsOf(addons()) };
  for (let round = 0; round < 14; round++)
    log.push(await steps[pick(['seat', 'seat', 'seat', 'meal', 'meal', 'bag', 'tick', 'look'] as const)]());
  await giveUp();
  log.push('all given up');
  expect({ log, price: amountToPay(addons()), rows: rowsOf(addons()) }).toEqual({ log, ...start });
  await look();
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T06:00:00Z') }));

const seeds = Array.from({ length: Number(process.env.WALKS ?? 4) }, (_, index) => index);

test.each(seeds)('walk %i', async (seed) => {
  await walk({ from: 'DEL', to: 'BOM' }, `one way ${seed}`);
});
test.each(seeds)('connection %i', async (seed) => {
  await walk({ from: 'JAI', to: 'COK', changesPlanes: true }, `connection ${seed}`);
});
