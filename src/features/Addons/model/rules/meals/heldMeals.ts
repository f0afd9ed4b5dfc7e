import type { Place, SelectedSsr } from '#/types/addons';
import { isPaidByCombo } from '#/utils/booking/selectionPrices';
import { MEAL_SSR_KEY, SEAT_MEAL_COMBO_MEALS } from '#/utils/booking/ssrCodes';
import { deleteSSR, deleteSSRHotMeals } from '../../actions';
import type { AddonsState, LoadedAddons } from '../../types';
import { isMember } from '../passengersOnBoard';
import { heldSsrs, keysOf } from '../tapSteps';

/** Meals are bought for a leg. A bundle, for which there is no leg, brings one for the whole flight. */
export interface MealPlace extends Place {
  readonly legKey?: string;
}

/** A meal that a passenger has, and where it stands in the state. */
export interface HeldMeal {
  readonly meal: SelectedSsr;
  readonly legKey?: string;
  readonly ssrIndex: number;
}

/** Only the cards of the bundles lead to the meals that they include. */
export const areMealsForLegs = ({ subFlow }: AddonsState) => subFlow === null || subFlow === 'hotMeals';

const BEVERAGES = ['BVG', 'BVG1'];

export const isBeverage = ({ ssrCode }: Pick<SelectedSsr, 'ssrCode'>) => BEVERAGES.includes(ssrCode);

export const isFree = ({ finalAmountOfAddon }: SelectedSsr) => finalAmountOfAddon === 0;

function mealsOnLeg(
  { selectedSSRsLegLevel }: LoadedAddons,
  { journeyKey, segmentKey, passengerKey }: Place,
  legKey: string,
): readonly HeldMeal[] {
  const meals = selectedSSRsLegLevel[journeyKey]?.[segmentKey]?.[legKey]?.[passengerKey]?.[MEAL_SSR_KEY] ?? [];
  return meals.map((meal, ssrIndex) => ({ meal, legKey, ssrIndex }));
}

export const mealsOnLegs = (addons: LoadedAddons, place: Place) =>
  Object.keys(addons.selectedSSRsLegLevel[place.journeyKey]?.[place.segmentKey] ?? {}).flatMap((legKey) =>
    mealsOnLeg(addons, place, legKey),
  );

/** A combo pays for one meal, also for one that was chosen before it; what is paid otherwise doesn't count. */
export const isForCombo = (meal: SelectedSsr) =>
  isPaidByCombo(meal) || (SEAT_MEAL_COMBO_MEALS.includes(meal.ssrCode) && !meal.isConfirmed);

/** The meals of a leg, or those of the passenger's bundle. A combo's own meal stands on a leg once it is booked. */
export function heldMeals(addons: LoadedAddons, place: MealPlace): readonly HeldMeal[] {
  if (place.legKey) return mealsOnLeg(addons, place, place.legKey);
  const included = heldSsrs(addons, place, MEAL_SSR_KEY).map((meal, ssrIndex) => ({ meal, ssrIndex }));
  const onLegs = mealsOnLegs(addons, place);
  const own = [...included, ...onLegs.filter(({ meal }) => isPaidByCombo(meal))];
  const isInCombo = isMember(addons.seatMealComboAddonSegments, place);
  return isInCombo && own.length === 0 ? onLegs.filter(({ meal }) => isForCombo(meal)).slice(0, 1) : own;
}

/** What the fare itself includes. */
export const mealsOfFare = (addons: LoadedAddons, place: Place) =>
  mealsOnLegs(addons, place).filter(({ meal }) => isFree(meal) && !isPaidByCombo(meal) && !isBeverage(meal));

/** Takes the last one away first, so that the others keep their positions. */
export const removeMeals = (place: Place, meals: readonly HeldMeal[]) =>
  meals.toReversed().map(({ meal, legKey, ssrIndex }) => {
    const data = { ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails: meal, ssrIndex } as const;
    return legKey ? deleteSSRHotMeals({ ...data, currentLegKey: legKey }) : deleteSSR(data);
  });
