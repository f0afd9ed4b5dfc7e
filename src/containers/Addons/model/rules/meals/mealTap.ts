import type { SsrOffer } from '#/types/addons';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import { addSSR, addSSRHotMeals } from '../../actions';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isPaid } from '../paid';
import { keysOf, refuse } from '../tapSteps';
import { isDrink } from './drinks';
import { type HeldMeal, heldMeals, isBeverage, isFree, type MealPlace, mealsOfFare, removeMeals } from './heldMeals';
import { bundleOf } from './includedMeals';

export type MealStep = 'more' | 'less';

const addMeal = (place: MealPlace, ssrDetails: SsrOffer) => {
  const data = { ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails } as const;
  return place.legKey ? addSSRHotMeals({ ...data, currentLegKey: place.legKey }) : addSSR(data);
};

/** Orders a further portion. A passenger has one alcoholic drink on a leg. */
function addPortion(held: readonly HeldMeal[], place: MealPlace, offer: SsrOffer) {
  const drinks = isDrink(offer) ? held.filter(({ meal }) => isDrink(meal)) : [];
  return [...removeMeals(place, drinks), addMeal(place, offer)];
}

function removePortion(road: AddonsFlow, held: readonly HeldMeal[], place: MealPlace, offer: SsrOffer) {
  const last = held.findLast(({ meal }) => meal.ssrCode === offer.ssrCode);
  if (!last) return [];
  if (!isFree(last.meal) && isPaid(road, last.meal)) {
    return [refuse('cannot_delete_meal', 'Cannot Remove Meals', 'Meal fee is already paid.')];
  }
  return removeMeals(place, [last]);
}

/** What a tap on a meal does, and after how many milliseconds it is the next passenger's turn. */
export function mealTap(addons: LoadedAddons, road: AddonsFlow, place: MealPlace, offer: SsrOffer, step?: MealStep) {
  const held = heldMeals(addons, place);
  const isHeld = held.some(({ meal }) => meal.ssrCode === offer.ssrCode);

  if (addons.businessClassFareJourneys.includes(place.journeyKey)) {
    const removed = removeMeals(place, held);
    return isHeld ? { actions: removed } : { actions: [...removed, addMeal(place, offer)], moveAfter: 500 };
  }
  if (place.legKey) {
    return { actions: step === 'more' ? addPortion(held, place, offer) : removePortion(road, held, place, offer) };
  }
  if (isHeld) return { actions: [] };
  const others = bundleOf(addons, place) === 'seatMealCombo' ? [] : mealsOfFare(addons, place);
  const replaced = isBeverage(offer) ? [] : [...held.filter(({ meal }) => !isBeverage(meal)), ...others];
  return { actions: [...removeMeals(place, replaced), addMeal(place, offer)], moveAfter: 1000 };
}
