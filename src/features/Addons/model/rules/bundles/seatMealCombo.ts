import { MEAL_SSR_KEY, SEAT_MEAL_COMBO_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isForCombo } from '../meals/heldMeals';
import { isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle } from './bundleCheck';

/** The combo's own meal, or one of its kind that was chosen among all others and isn't paid yet. */
export const hasComboMeal = ({ ssrs, legMeals }: PassengerOnBoard) =>
  Boolean(ssrs[MEAL_SSR_KEY]?.length) || legMeals.flat().some(isForCombo);

export function checkSeatMealComboAddon(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const holders = passengersOnBoard(addons, addonsFlow).filter((passenger) =>
    isMember(addons.seatMealComboAddonSegments, passenger),
  );
  const isSold = (holder: PassengerOnBoard) =>
    isSSRSold(addons.currentBooking, holder, SEAT_MEAL_COMBO_SSR_KEY_BACKEND);
  return checkBundle(holders, (holder) => !hasComboMeal(holder) && !isSold(holder));
}
