import { TARLA_PLUS_SSR_KEY, TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import type { MealSettings } from '../meals/mealMenu';
import { hasMealOf, isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle } from './bundleCheck';
import { comesWithMeal, isComboMealGone } from './comboMeal';

export function checkTarlaPlusComboAddon(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
) {
  const { metaInfo } = settings;
  const { mealsCodeForTPLUS50Mins = [], mealsCodeForTMAX50Mins = [] } = metaInfo;
  const mealCodes = [...mealsCodeForTPLUS50Mins, ...mealsCodeForTMAX50Mins];
  const holders = passengersOnBoard(addons, addonsFlow).filter((passenger) =>
    isMember(addons.tarlaPlusComboAddonSegments, passenger),
  );
  /** What is paid stays, also where its meals are gone. */
  const isSold = (holder: PassengerOnBoard) =>
    isSSRSold(addons.currentBooking, holder, TARLA_PLUS_SSR_KEY_BACKEND) &&
    (isAfterSale(addonsFlow) || isComboMealGone(addons, addonsFlow, holder, TARLA_PLUS_SSR_KEY, settings, now));

  return checkBundle(
    holders,
    (holder) =>
      !hasMealOf(holder, mealCodes) && !isSold(holder) && comesWithMeal(addons, holder, TARLA_PLUS_SSR_KEY, metaInfo),
  );
}
