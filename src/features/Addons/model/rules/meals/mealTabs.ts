import type { BundlePaxMap, SelectedSsr } from '#/types/addons';
import { roundToCents, sum } from '#/utils/booking/charges';
import { marketOf } from '#/utils/booking/segments';
import type { PaxStripEntry, PaxStripSegment } from '../../paxStrip';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isMember, passengersOnBoard } from '../passengersOnBoard';
import { isDrink } from './drinks';
import { areMealsForLegs, heldMeals, isBeverage, type MealPlace } from './heldMeals';

const counted = (count: number, word: string) => `${count} ${word}${count > 1 ? 's' : ''}`;

/** "2 Meals 1 Beverage" */
function labelOf(meals: readonly SelectedSsr[]) {
  if (meals.length === 0) return 'Select Meal';
  const beverages = meals.filter(isBeverage).length;
  const eatables = counted(meals.length - beverages, 'Meal');
  return beverages > 0 ? `${eatables} ${counted(beverages, 'Beverage')}` : eatables;
}

/** "1 Beer (2 Cans)" */
function drinksLabelOf(
  { availableSSRs }: LoadedAddons,
  { segmentKey }: MealPlace,
  [first, ...others]: readonly SelectedSsr[],
) {
  if (!first) return null;
  const offer = availableSSRs.meals?.[segmentKey]?.ssrs.find(({ ssrCode }) => ssrCode === first.ssrCode);
  const name = first.ssrCode === 'BEER' ? 'Beer (2 Cans)' : (first.name ?? offer?.name ?? '');
  const count = others.length + 1;
  return { barLabel: `${count} ${name}`, count };
}

function toEntry(addons: LoadedAddons, place: MealPlace): PaxStripEntry {
  const passenger = addons.currentBooking.passengers[place.passengerKey];
  const held = heldMeals(addons, place).map(({ meal }) => meal);
  return {
    key: place.passengerKey,
    name: passenger?.name ?? null,
    type: passenger?.passengerTypeCode ?? '',
    infant: passenger?.infant,
    label: labelOf(held.filter((meal) => !isDrink(meal))),
    amount: roundToCents(sum(held.map(({ finalAmountOfAddon }) => finalAmountOfAddon))),
    barLabelItem: drinksLabelOf(addons, place, held.filter(isDrink)),
  };
}

/** The passengers of the bundle from whose card the meals were opened. */
function membersOf(addons: LoadedAddons): BundlePaxMap {
  if (addons.subFlow === 'seatMealCombo') return addons.seatMealComboAddonSegments;
  return addons.subFlow === 'tarlaPlus' ? addons.tarlaPlusComboAddonSegments : addons.tarlaMaxAddonPax;
}

/** The legs for which meals can be bought; for a bundle the flights on which it includes a meal. */
export function mealTabs(addons: LoadedAddons, addonsFlow: AddonsFlow): readonly PaxStripSegment[] {
  const isForLegs = areMealsForLegs(addons);
  const members = membersOf(addons);
  const onBoard = passengersOnBoard(addons, addonsFlow).filter(
    (passenger) => isForLegs || isMember(members, passenger),
  );
  return [...new Set(onBoard.map(({ segment }) => segment))].flatMap((segment) => {
    const passengers = onBoard.filter((passenger) => passenger.segment === segment);
    const tabFor = (name: string, currentLegKey?: string) => ({
      name,
      currentJourneyKey: passengers[0]?.journeyKey ?? '',
      currentSegmentKey: segment.segmentKey,
      currentLegKey,
      data: passengers.map(({ journeyKey, segmentKey, passengerKey }) =>
        toEntry(addons, { journeyKey, segmentKey, passengerKey, legKey: currentLegKey }),
      ),
    });
    return isForLegs
      ? segment.legs.map((leg) => tabFor(marketOf(leg, ' - '), leg.legKey))
      : [tabFor(marketOf(segment, ' - '))];
  });
}
