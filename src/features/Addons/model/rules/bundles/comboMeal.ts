import type { Place } from '#/types/addons';
import type { MetaInfo } from '#/types/config';
import { SEAT_MEAL_COMBO_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { areMealsKnown, isBundleMealServed, type MealSettings } from '../meals/mealMenu';
import { hasOffers } from '../offers';
import type { Combo } from './comboToggles';

/** On some flights TarlaPlus has no meal among the offers, and is sold without. */
export const comesWithMeal = (
  { availableSSRs }: LoadedAddons,
  { segmentKey }: Place,
  combo: Combo,
  { mealsCodeForTPLUS50Mins = [] }: Partial<MetaInfo>,
) =>
  combo === SEAT_MEAL_COMBO_SSR_KEY ||
  (availableSSRs.meals?.[segmentKey]?.ssrs.some(({ ssrCode }) => mealsCodeForTPLUS50Mins.includes(ssrCode)) ?? false);

/** Whether none of the meals that the combo is paid for can be had any more. */
export const isComboMealGone = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  place: Place,
  combo: Combo,
  settings: MealSettings,
  now: Date,
) =>
  hasOffers(addons) &&
  areMealsKnown(settings) &&
  comesWithMeal(addons, place, combo, settings.metaInfo) &&
  !isBundleMealServed(addons, addonsFlow, place, combo, settings, now);
