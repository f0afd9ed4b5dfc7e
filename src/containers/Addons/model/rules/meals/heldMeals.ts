import type { Place, SelectedSsr } from '#/types/addons';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import { deleteSSR, deleteSSRHotMeals } from '../../actions';
import type { AddonsState, LoadedAddons } from '../../types';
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

/** What a bundle includes moves to a leg once it is booked, free of charge. */
export function heldMeals(addons: LoadedAddons, place: MealPlace): readonly HeldMeal[] {
  const { journeyKey, segmentKey, legKey } = place;
  if (legKey) return mealsOnLeg(addons, place, legKey);
  const included = heldSsrs(addons, place, MEAL_SSR_KEY).map((meal, ssrIndex) => ({ meal, ssrIndex }));
  const legs = Object.keys(addons.selectedSSRsLegLevel[journeyKey]?.[segmentKey] ?? {});
  const booked = legs.flatMap((leg) => mealsOnLeg(addons, place, leg)).filter(({ meal }) => isFree(meal));
  return [...included, ...booked];
}

/** Takes the last one away first, so that the others keep their positions. */
export const removeMeals = (place: Place, meals: readonly HeldMeal[]) =>
  meals.toReversed().map(({ meal, legKey, ssrIndex }) => {
    const data = { ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails: meal, ssrIndex } as const;
    return legKey ? deleteSSRHotMeals({ ...data, currentLegKey: legKey }) : deleteSSR(data);
  });
