import { TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import { isBundleMealServed, type MealSettings } from '../meals/mealMenu';
import { hasMealOf, isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle } from './bundleCheck';

export function checkTarlaPlusComboAddon(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
) {
  const { mealsCodeForTPLUS50Mins = [], mealsCodeForTMAX50Mins = [] } = settings.metaInfo;
  const mealCodes = [...mealsCodeForTPLUS50Mins, ...mealsCodeForTMAX50Mins];
  const holders = passengersOnBoard(addons, addonsFlow).filter((passenger) =>
    isMember(addons.tarlaPlusComboAddonSegments, passenger),
  );
  const isSold = (holder: PassengerOnBoard) =>
    isAfterSale(addonsFlow) && isSSRSold(addons.currentBooking, holder, TARLA_PLUS_SSR_KEY_BACKEND);

  return checkBundle(
    holders,
    (holder) =>
      !hasMealOf(holder, mealCodes) &&
      !isSold(holder) &&
      isBundleMealServed(addons, addonsFlow, holder, 'tarlaPlus', settings, now),
  );
}
