import type { MetaInfo } from '#/types/config';
import { TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isAfterSale } from '../flow';
import { hasMealOf, isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle, isMealOffered } from './bundleCheck';

type MealCodes = Pick<MetaInfo, 'mealsCodeForTMAX50Mins' | 'mealsCodeForTPLUS50Mins'>;

export function checkTarlaPlusComboAddon(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  { mealsCodeForTPLUS50Mins = [], mealsCodeForTMAX50Mins = [] }: MealCodes,
) {
  const mealCodes = [...mealsCodeForTPLUS50Mins, ...mealsCodeForTMAX50Mins];
  const holders = passengersOnBoard(addons, addonsFlow).filter((passenger) =>
    isMember(addons.tarlaPlusComboAddonSegments, passenger),
  );
  const isSold = (holder: PassengerOnBoard) =>
    isAfterSale(addonsFlow) && isSSRSold(addons.currentBooking, holder, TARLA_PLUS_SSR_KEY_BACKEND);

  return checkBundle(
    holders,
    (holder) =>
      isMealOffered(addons.availableSSRs, holder.segmentKey, mealsCodeForTPLUS50Mins) &&
      !hasMealOf(holder, mealCodes) &&
      !isSold(holder),
  );
}
