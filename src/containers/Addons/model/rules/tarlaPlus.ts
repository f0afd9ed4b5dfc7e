import type { MetaInfo } from '#/types/config';
import { TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../types';
import { checkBundle, isMealOffered } from './bundleCheck';
import { isAfterSale } from './flow';
import { hasMealOf, type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';

type MealCodes = Pick<MetaInfo, 'mealsCodeForTMAX50Mins' | 'mealsCodeForTPLUS50Mins'>;

export function checkTarlaPlusComboAddon(
  addons: LoadedAddons,
  flow: AddonsFlow,
  { mealsCodeForTPLUS50Mins = [], mealsCodeForTMAX50Mins = [] }: MealCodes,
) {
  const mealCodes = [...mealsCodeForTPLUS50Mins, ...mealsCodeForTMAX50Mins];
  const holders = passengersOnBoard(addons, flow).filter(({ segmentKey, passengerKey }) =>
    addons.tarlaPlusComboAddonSegments[segmentKey]?.includes(passengerKey),
  );
  const isSold = (holder: PassengerOnBoard) =>
    isAfterSale(flow) && isSSRSold(addons.currentBooking, holder, TARLA_PLUS_SSR_KEY_BACKEND);

  return checkBundle(
    holders,
    (holder) =>
      isMealOffered(addons.availableSSRs, holder.segmentKey, mealsCodeForTPLUS50Mins) &&
      !hasMealOf(holder, mealCodes) &&
      !isSold(holder),
  );
}
