import { commitBooking } from '#/api/bookings';
import { readOpenBooking } from '#/api/openBooking';
import type { Place, SelectedSeatTable } from '#/types/addons';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { mealCategories, mealSettings } from '../../../../backend/data/meals';
import { chance } from '../../../../backend/domain/chance';
import * as actions from '../model/actions';
import { tidyUp } from '../model/backOnList';
import { amountToPay, chosenPrices } from '../model/chosenPrices';
import { type BagOption, type BagType, bagOptions } from '../model/rules/bags';
import { bagTap } from '../model/rules/bagTap';
import { heldMeals, type MealPlace } from '../model/rules/meals/heldMeals';
import { type MealEntry, mealMenu } from '../model/rules/meals/mealMenu';
import { type MealStep, mealTap } from '../model/rules/meals/mealTap';
import { passengersOnBoard } from '../model/rules/passengersOnBoard';
import { seatTap } from '../model/rules/seats/seatTap';
import { beginSubFlow } from '../model/subFlows';
import { seatChanges } from '../model/sync/seats';
import { ssrChanges } from '../model/sync/ssrs';
import { readTicks, type TickType, tapTick } from '../model/ticks';
import type { SubFlow } from '../model/types';
import { metaInfo, type Visit, visitAddons } from './visitAddons';

const settings = { metaInfo, mealsMetaInfo: { meals: mealCategories, mealsSetting: { meals: mealSettings } } };

const CARDS: readonly SubFlow[] = ['chooseSeats', 'tarlaMax', 'seatMealCombo', 'tarlaPlus'];
const BAGS: readonly BagType[] = ['baggage', 'additionalBaggage', 'carrymoreonboard'];
const TICKS: readonly TickType[] = ['prevo', 'assurance', 'blueRibbonBag'];

/** Takes add-ons and gives them up by the rules of their screens. The seed decides which ones. */
async function startWalk(visit: Visit, seed: string) {
  const { dispatch, addons, until, open, road } = await visitAddons(visit);
  const log: string[] = [];
  let draws = 0;
  let paidSeats: SelectedSeatTable = {};
  const pick = <T>(things: readonly T[]) => things[Math.floor(chance(`${seed} ${draws++}`) * things.length)] as T;
  const send = (sent: readonly { readonly type: string }[]) => sent.forEach(dispatch);
  const somebody = () => pick(passengersOnBoard(addons(), road));

  const tapSeat = async (card: SubFlow, place: Place, choose: () => string) => {
    dispatch(beginSubFlow(card));
    dispatch(actions.fetchSeatMaps({ journeyKey: place.journeyKey, redirectUrl: '' }));
    await until(({ addons: { loading } }) => !loading.seatmap);
    const seat = choose();
    const settled = ['awaitSeatFare', 'leaveTarlaMax'] as const;
    const { actions: sent, next } = seatTap(addons(), road, place, seat, metaInfo, settled);
    send(sent);
    if (next === 'moveOn' && card !== 'chooseSeats') tapMeal(place, ({ isLocked }) => !isLocked);
    send(tidyUp(addons(), road));
    return seat;
  };
  const tapMeal = (place: MealPlace, isWanted: (meal: MealEntry) => boolean, step?: MealStep) => {
    const menu = mealMenu(addons(), road, place, settings).flatMap(({ meals }) => meals);
    const meal = pick(menu.filter(isWanted));
    if (meal) send(mealTap(addons(), road, place, meal.offer, step).actions);
    return meal?.offer.ssrCode;
  };
  const tapBag = (place: Place, type: BagType, isWanted: (bag: BagOption) => boolean) => {
    const bag = pick((bagOptions(addons(), road, place, type) ?? []).filter(isWanted));
    if (bag) send(bagTap(addons(), road, place, type, bag.offer).actions);
    return bag?.offer.ssrCode;
  };

  const steps = {
    seat: () => {
      const { segment, ...place } = somebody();
      const card = pick(CARDS);
      const isMax = card === 'tarlaMax' || (card === 'chooseSeats' && pick([true, false]));
      return tapSeat(card, place, () => {
        const flights = place.journey.segments.map(({ segmentKey }) => segmentKey);
        const cabin = Object.values(addons().seatMap[flights.indexOf(segment.segmentKey)]?.rows ?? {}).flat();
        const open = cabin.filter(({ availability }) => availability === 5);
        return pick(open.filter(({ seatType }) => seatType?.includes('tarlaMax') === isMax)).designator ?? '';
      });
    },
    meal: () => {
      const { segment, ...place } = somebody();
      const isOpen = ({ offer, count, isLocked, isFull }: MealEntry) =>
        !isLocked && !isFull && count < offer.limitPerPassenger;
      return tapMeal({ ...place, legKey: pick(segment.legs).legKey }, isOpen, 'more');
    },
    bag: () => tapBag(somebody(), pick(BAGS), () => true),
    tick: () => {
      const type = pick(TICKS);
      const ticks = readTicks(addons(), road, type).flatMap((row) => row.ticks);
      const tick = pick(ticks.filter(({ isDisabled }) => !isDisabled));
      if (tick) send(tapTick(addons(), road, type, tick));
      return type;
    },
    look: () => look(),
  };

  /** What the traveller reads: the price, and what it is for. */
  const readPrices = () => ({
    log,
    price: amountToPay(addons()),
    rows: getFareBreakUp(addons().currentBooking, chosenPrices(addons()))
      .journeyAddons.flat()
      .filter(({ value }) => value !== 0)
      .map(({ id, value }) => `${id} ${value}`),
  });

  /** To the payment page and back. */
  async function look() {
    const before = readPrices();
    dispatch(actions.syncAddonsWithBooking({ ...road, ssrAmountToPay: 1 }));
    await until(({ addons: { loading } }) => !loading.booking);
    dispatch(actions.resetState());
    await open();
    expect(readPrices()).toEqual(before);
    expect(addons().currentBooking.breakdown.balanceDue).toBe(before.price);
    expect([seatChanges(addons()), ssrChanges(addons())]).toEqual([{ removals: [], assignments: [] }, []]);
  }

  return {
    readPrices,
    look,
    walk: async (rounds: number) => {
      const kinds = ['seat', 'seat', 'seat', 'meal', 'meal', 'bag', 'tick', 'look'] as const;
      for (let round = 0; round < rounds; round++) {
        const kind = pick(kinds);
        log.push(`${kind} ${await steps[kind]()}`);
      }
    },
    pay: async () => {
      await commitBooking(await readOpenBooking());
      await open();
      paidSeats = addons().selectedSeats;
    },
    giveUpAll: async () => {
      for (const { segment, seat, ...place } of passengersOnBoard(addons(), road)) {
        // A paid seat is not given back, but changed for the one that was paid.
        const paid = paidSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey];
        const { unitDesignator } = paid?.unitDesignator ? paid : seat;
        if (unitDesignator) await tapSeat('chooseSeats', place, () => unitDesignator);
        for (const { legKey } of segment.legs) {
          const onLeg = { ...place, legKey };
          for (const { meal } of heldMeals(addons(), onLeg)) {
            tapMeal(onLeg, ({ offer }) => offer.ssrCode === meal.ssrCode, 'less');
          }
        }
        for (const type of BAGS) tapBag(place, type, ({ isSelected, isPaid }) => isSelected && !isPaid);
      }
      for (const type of TICKS) {
        const ticks = readTicks(addons(), road, type).flatMap((row) => row.ticks);
        for (const tick of ticks) if (tick.isSelected) send(tapTick(addons(), road, type, tick));
      }
      log.push('all given up');
    },
  };
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T06:00:00Z') }));

const seeds = Array.from({ length: Number(process.env.WALKS ?? 3) }, (_, index) => index);

describe.each<[string, Visit]>([
  ['a flight', { from: 'DEL', to: 'BOM' }],
  ['a change of planes', { from: 'JAI', to: 'COK', changesPlanes: true }],
  ['a flight with a stop', { from: 'DEL', to: 'TIR' }],
  ['a TarlaFlex fare', { from: 'DEL', to: 'BOM', fare: 'TF' }],
  ['a flight abroad', { from: 'DEL', to: 'DXB' }],
])('on %s', (name, visit) => {
  test.each(seeds)('whatever is taken and given up, the price is back at what it was (%i)', async (seed) => {
    const { readPrices, walk, look, giveUpAll } = await startWalk(visit, `${name} ${seed}`);
    const fare = readPrices();
    await walk(14);
    await giveUpAll();
    expect(readPrices()).toEqual(fare);
    await look();
  });
});

describe.each<[string, Visit]>([
  ['trip', { booked: 'RETURN' }],
  ['trip abroad', { booked: 'ABROAD' }],
])('on a booked %s', (name, visit) => {
  test.each(seeds)('what is paid comes back when what took its place is given up (%i)', async (seed) => {
    const { readPrices, walk, look, pay, giveUpAll } = await startWalk(visit, `${name} ${seed}`);
    await walk(8);
    await look();
    await pay();
    const paid = readPrices();
    await walk(10);
    await giveUpAll();
    expect(readPrices()).toEqual(paid);
    await look();
  });
});
