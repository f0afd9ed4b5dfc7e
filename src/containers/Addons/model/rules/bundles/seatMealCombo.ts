import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle } from './bundleCheck';

/** Any meal will do, whichever table it stands in: a combo's meal moves to the legs once it is booked. */
export const hasMeal = ({ ssrs, legMeals }: PassengerOnBoard) =>
  [...(ssrs[MEAL_SSR_KEY] ?? []), ...legMeals.flat()].length > 0;

export function checkSeatMealComboAddon(addons: LoadedAddons, road: AddonsFlow) {
  const holders = passengersOnBoard(addons, road).filter((passenger) =>
    isMember(addons.seatMealComboAddonSegments, passenger),
  );
  return checkBundle(holders, (holder) => !hasMeal(holder));
}
