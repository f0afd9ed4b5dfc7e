/*
 * Lets a test tap on add-ons, or give them up again, without drawing a page. `openExtras` reads
 * the add-ons from the app's store, asks the pages' own rules which actions a tap causes, and
 * dispatches those. `tap` does one kind of tap for one passenger on a flight, while `giveUpAll`
 * goes through all of them. The rules get a fresh `read()` each time, because earlier actions may
 * have changed the state. The choices are left to `pick`, so it decides whether a run can be
 * repeated.
 */
import * as actions from '#/features/Addons/model/actions';
import { tidyUp } from '#/features/Addons/model/backOnList';
import { type BagType, bagOptions } from '#/features/Addons/model/rules/bags';
import { bagTap } from '#/features/Addons/model/rules/bagTap';
import { heldMeals, type MealPlace } from '#/features/Addons/model/rules/meals/heldMeals';
import { type MealEntry, mealMenu } from '#/features/Addons/model/rules/meals/mealMenu';
import { mealTap } from '#/features/Addons/model/rules/meals/mealTap';
import { type PassengerOnBoard, passengersOnBoard } from '#/features/Addons/model/rules/passengersOnBoard';
import { cabinFor, isOpen, lookOf } from '#/features/Addons/model/rules/seats/cabin';
import { emptySeatOffer, keepSeatsEmpty } from '#/features/Addons/model/rules/seats/emptySeats';
import { type SeatTapStep, seatTap } from '#/features/Addons/model/rules/seats/seatTap';
import { selectLoadedAddons } from '#/features/Addons/model/selectors';
import { beginSubFlow } from '#/features/Addons/model/subFlows';
import { readTicks, type TickType, tapTick } from '#/features/Addons/model/ticks';
import type { AddonsFlow } from '#/features/Addons/model/types';
import type { SelectedSeatTable } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import { mealCategories, mealSettings as meals } from '../../backend/data/meals';
import { metaInfo } from '../../backend/data/metaInfo';
import type { TestApp } from './startTestApp';

/** Picks one of several things, undefined of none. */
export type Pick = <Thing>(things: readonly Thing[]) => Thing | undefined;

const BUNDLES = ['tarlaMax', 'seatMealCombo', 'tarlaPlus'] as const;
const BAGS: readonly BagType[] = ['baggage', 'additionalBaggage', 'carrymoreonboard'];
const TICKS: readonly TickType[] = ['prevo', 'assurance', 'blueRibbonBag'];

export const mealSettings = { metaInfo, mealsmetaInfo: { meals: mealCategories, mealsSetting: { meals } } };

/** The add-ons' pages, as far as taps on them go. */
export function openExtras(app: TestApp, addonsFlow: AddonsFlow, pick: Pick) {
  // Throws instead of giving undefined, so a test that taps too early stops here with a clear
  // message.
  const read = () => {
    const addons = selectLoadedAddons(app.state());
    if (!addons) throw new Error('The add-ons are not loaded');
    return addons;
  };
  const send = (taps: readonly Parameters<typeof app.dispatch>[0][]) => {
    for (const tap of taps) app.dispatch(tap);
  };

  // Worked out anew on each call, as the seats in an older list may be out of date.
  const onBoard = () => passengersOnBoard(read(), addonsFlow);

  /** Takes or gives back something for a passenger on a flight. Where it isn't offered, nothing happens. */
  const taps: Readonly<Record<string, (place: PassengerOnBoard) => unknown>> = {
    bag: (place) => {
      // BAGS is never empty, so the fallback only satisfies the type; the same goes for TICKS and
      // BUNDLES.
      const type = pick(BAGS) ?? 'baggage';
      const bag = pick(bagOptions(read(), addonsFlow, place, type));
      if (bag) send(bagTap(read(), addonsFlow, place, type, bag.offer).actions);
    },
    meal: ({ segment, ...place }) => takeMeal({ ...place, legKey: pick(segment.legs)?.legKey }),
    tick: (place) => {
      const type = pick(TICKS) ?? 'prevo';
      const ticks = readTicks(read(), addonsFlow, type).flatMap((row) => row.ticks);
      // Passenger and journey are compared, but not the flight: for any flight of a journey the
      // same tick is found.
      const tick = ticks.find(
        ({ passengerKey, journeyKey }) => passengerKey === place.passengerKey && journeyKey === place.journeyKey,
      );
      if (tick && !tick.isDisabled) send(tapTick(read(), addonsFlow, type, tick));
    },
    seat: (place) => takeSeat(place),
    bundle: async (place) => {
      send([beginSubFlow(pick(BUNDLES) ?? 'tarlaMax')]);
      const next = await takeSeat(place);
      // The meal is taken only if the seat tap ended in one of these two steps; `tidyUp` runs
      // either way.
      if (next === 'moveOn' || next === 'offerEmptySeats') takeMeal(place, 'more');
      send(tidyUp(read(), addonsFlow, mealSettings));
    },
    emptyRow: async (place) => {
      // The others on this flight who have no seat yet are seated first, one at a time, and this
      // passenger last.
      const alongside = onBoard().filter(({ segmentKey, seat }) => segmentKey === place.segmentKey && !seat.unitKey);
      for (const other of alongside) if (other.passengerKey !== place.passengerKey) await takeSeat(other);
      // The pattern lets '12A' and '12F' through, but not '12C'. If the tap doesn't end in the
      // offer of empty seats, nothing is kept empty.
      if ((await takeSeat(place, pickSeat(place, /[AF]$/))) !== 'offerEmptySeats') return;
      // If the row isn't empty there is nothing to pick from, and the fallback keeps just the
      // adjacent seat.
      const kinds = emptySeatOffer(read(), place).isRowEmpty ? (['adjacentSeat', 'entireRow'] as const) : [];
      send(keepSeatsEmpty(read(), addonsFlow, place, pick(kinds) ?? 'adjacentSeat'));
    },
  };

  /** One more or one less on a leg, or the meal that comes with a bundle. */
  function takeMeal(
    place: MealPlace,
    step = pick(['more', 'more', 'less'] as const),
    isWanted = ({ offer, count, isLocked, isFull }: MealEntry) =>
      step === 'less' ? count > 0 : !isLocked && !isFull && count < offer.limitPerPassenger,
  ) {
    const menu = mealMenu(read(), addonsFlow, place, mealSettings).flatMap((section) => section.meals);
    // For 'more', a meal with a limit of 2 drops out at a count of 2; for 'less', it must be held
    // at least once. 'more' stands twice in the default steps, so an even pick adds two times out
    // of three.
    const meal = pick(menu.filter(isWanted));
    if (meal) send(mealTap(read(), addonsFlow, place, meal.offer, step).actions);
  }

  // Taps a seat, and taps it again while the outcome is a step that can be settled here. Each such
  // step joins `settled`: a first tap with [] may give 'awaitSeatFare', the second then passes
  // ['awaitSeatFare'] and may give 'moveOn', which is returned.
  async function takeSeat(place: PassengerOnBoard, designator = pickSeat(place), settled: readonly SeatTapStep[] = []) {
    openCabin(place);
    const { actions: steps, next } = seatTap(
      read(),
      addonsFlow,
      place,
      designator,
      { ...mealSettings, featureConfig: {} },
      settled,
    );
    send(steps);
    if (next !== 'awaitSeatFare' && next !== 'leaveTarlaMax') return next;
    // The fare has to be there before the seat is tapped again. `until` looks at the state at
    // once, so this doesn't hang when nothing is loading.
    await app.until(({ addons }) => !addons.loading.emptySeatFare);
    return takeSeat(place, designator, [...settled, next]);
  }

  function openCabin({ journey, ...place }: PassengerOnBoard) {
    // `seatMapAll` is indexed by flight across all journeys: with two flights out and one back,
    // the flight back has index 2. `indexOf` compares by identity, so the passenger's segments
    // must be the very objects of the booking.
    const flights = read().currentBooking.journeys.flatMap(({ segments }) => segments);
    // The maps of this journey must be set before the cabin is read from the state.
    send([actions.setSeatMaps(journey.segments.map((flight) => read().seatMapAll[flights.indexOf(flight)] ?? {}))]);
    return cabinFor(read(), place);
  }

  function pickSeat(place: PassengerOnBoard, column = /./) {
    const cabin = openCabin(place);
    // The passenger's own seat counts as open, so that a tap can give it back. Without the check
    // for undefined, a seat with no designator would match a passenger with no seat.
    const isOwn = ({ designator }: SeatUnit) => designator !== undefined && designator === place.seat.unitDesignator;
    const open = Object.values(cabin.map.rows ?? {})
      .flat()
      .filter((seat) => (isOpen(lookOf(cabin, seat)) || isOwn(seat)) && column.test(seat.designator ?? ''));
    return pick(open)?.designator ?? '';
  }

  return {
    read,
    tap: async (isWanted = (_: string) => true) => {
      // `isWanted` narrows down the kinds of taps. The name comes back even if the tap found
      // nothing to do, and is undefined if no kind was left.
      const [name, tap] = pick(Object.entries(taps).filter(([kind]) => isWanted(kind))) ?? [];
      const place = pick(onBoard());
      if (tap && place) await tap(place);
      return name;
    },
    /** All that isn't paid. A paid seat is not given back, but changed for the one that was paid. */
    giveUpAll: async (paidSeats: SelectedSeatTable = {}) => {
      for (const { segment, ...place } of onBoard()) {
        // The seat to tap is the paid one, or the present one where none was paid.
        const { unitDesignator = place.seat.unitDesignator } =
          paidSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey] ?? {};
        const keptEmpty = read().emptyAdjacentSeats[place.journeyKey]?.[place.passengerKey]?.seats ?? [];
        // Of the seats kept empty only the first is tapped, and before the passenger's own.
        for (const seat of [...keptEmpty.slice(0, 1), unitDesignator]) {
          if (seat) await takeSeat({ ...place, segment }, seat);
        }
        for (const { legKey } of segment.legs) {
          for (const { meal } of heldMeals(read(), { ...place, legKey })) {
            // This condition replaces the default one, so the meal is found by its code and not
            // chosen freely.
            takeMeal({ ...place, legKey }, 'less', ({ offer }) => offer.ssrCode === meal.ssrCode);
          }
        }
        for (const type of BAGS) {
          const own = bagOptions(read(), addonsFlow, place, type).find(
            ({ isSelected, isPaid }) => isSelected && !isPaid,
          );
          if (own) send(bagTap(read(), addonsFlow, place, type, own.offer).actions);
        }
      }
      for (const type of TICKS) {
        for (const { ticks } of readTicks(read(), addonsFlow, type)) {
          // The rows were read once for this type, but every tap works on the state as it is by
          // then.
          for (const tick of ticks) if (tick.isSelected) send(tapTick(read(), addonsFlow, type, tick));
        }
      }
    },
  };
}
