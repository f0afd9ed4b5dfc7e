import type { SsrOffer } from '#/types/addons';
import { isPaidByCombo } from '#/utils/booking/selectionPrices';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import { addSSR, addSSRHotMeals } from '../../actions';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { comboOf } from '../bundles/comboToggles';
import { bringBack, isAt, replacedAddons } from '../committed';
import { isAfterSale } from '../flow';
import { isPaid } from '../paid';
import { keysOf, refuseTap } from '../tapSteps';
import { isDrink } from './drinks';
import { type HeldMeal, heldMeals, isBeverage, isFree, type MealPlace, mealsOfFare, removeMeals } from './heldMeals';
import { bundleOf } from './includedMeals';

export type MealStep = 'more' | 'less';

const addMeal = (place: MealPlace, ssrDetails: SsrOffer) => {
  const data = { ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails } as const;
  return place.legKey ? addSSRHotMeals({ ...data, currentLegKey: place.legKey }) : addSSR(data);
};

/** Brings back the paid drinks that another one had taken the place of. */
const bringDrinksBack = (addons: LoadedAddons, { legKey, ...place }: MealPlace, isWanted = isDrink) => {
  const drinks = replacedAddons(addons, place, [MEAL_SSR_KEY]).filter(({ ssr }) => ssr.isConfirmed && isWanted(ssr));
  return bringBack(addons, drinks).filter(({ data }) => 'currentLegKey' in data && data.currentLegKey === legKey);
};

/** Orders a further portion. A passenger has one alcoholic drink on a leg. */
function addPortion(addons: LoadedAddons, held: readonly HeldMeal[], place: MealPlace, offer: SsrOffer) {
  if (!isDrink(offer)) return [addMeal(place, offer)];
  const drinks = held.filter(({ meal }) => isDrink(meal));
  const paid = bringDrinksBack(addons, place, ({ ssrCode }) => ssrCode === offer.ssrCode);
  return [...removeMeals(place, drinks), ...(paid.length > 0 ? paid : [addMeal(place, offer)])];
}

/** Meals of a kind can't be told apart: as many as were paid stay, of which a combo has paid one while it lasts. */
function isAnySpare(addons: LoadedAddons, held: readonly HeldMeal[], place: MealPlace, ssrKey: string | undefined) {
  const paid = addons.committed.addons
    .filter(isAt(place))
    .filter(({ ssr }) => ssr.ssrKey === ssrKey && (!isPaidByCombo(ssr) || comboOf(addons, place)));
  return held.filter(({ meal }) => meal.ssrKey === ssrKey).length > paid.length;
}

function removePortion(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  held: readonly HeldMeal[],
  place: MealPlace,
  offer: SsrOffer,
) {
  const last = held.findLast(({ meal }) => meal.ssrCode === offer.ssrCode);
  if (!last) return [];
  const isSpare = isAfterSale(addonsFlow) && isAnySpare(addons, held, place, last.meal.ssrKey);
  if (isPaid(addonsFlow, last.meal) && !isSpare && (!isFree(last.meal) || isPaidByCombo(last.meal))) {
    return [refuseTap('cannot_delete_meal', 'Meal fee is already paid.', 'Cannot Remove Meals')];
  }
  return [...removeMeals(place, [last]), ...(isDrink(offer) ? bringDrinksBack(addons, place) : [])];
}

/** What a tap on a meal does, and after how many milliseconds it is the next passenger's turn. */
export function mealTap(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  place: MealPlace,
  offer: SsrOffer,
  step?: MealStep,
) {
  const held = heldMeals(addons, place);
  const isHeld = held.some(({ meal }) => meal.ssrCode === offer.ssrCode);

  if (addons.businessClassFareJourneys.includes(place.journeyKey)) {
    const removed = removeMeals(place, held);
    return isHeld ? { actions: removed } : { actions: [...removed, addMeal(place, offer)], moveAfter: 500 };
  }
  if (place.legKey) {
    const actions =
      step === 'more' ? addPortion(addons, held, place, offer) : removePortion(addons, addonsFlow, held, place, offer);
    return { actions };
  }
  if (isHeld) return { actions: [] };
  const others = bundleOf(addons, place) === 'seatMealCombo' ? [] : mealsOfFare(addons, place);
  const replaced = isBeverage(offer) ? [] : [...held.filter(({ meal }) => !isBeverage(meal)), ...others];
  return { actions: [...removeMeals(place, replaced), addMeal(place, offer)], moveAfter: 1000 };
}
