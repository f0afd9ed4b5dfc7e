import type { Place } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import { MEAL_SSR_KEY, SEAT_MEAL_COMBO_SSR_KEY, TARLA_MAX_SEAT, TARLA_PLUS_SSR_KEY } from '#/utils/booking/ssrCodes';
import { deleteSSR } from '../../actions';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { toggleSeatMealCombo, toggleTarlaPlusSSR } from '../bundles/comboToggles';
import { isOnTarlaMax, toggleTarlaMax } from '../bundles/tarlaMaxToggle';
import { isAfterSale } from '../flow';
import type { Step } from '../playSteps';
import { heldSsrs, keysOf } from '../tapSteps';
import type { Cabin } from './cabin';
import { isTarlaMaxSeat } from './seatLegend';

const when = (condition: boolean, step: Step) => (condition ? [step] : []);

const readBundles = (addons: LoadedAddons, place: Place) => ({
  isOnMax: isOnTarlaMax(addons, place),
  hasMaxSeat: heldSsrs(addons, place, TARLA_MAX_SEAT).length > 0,
  hasCombo: heldSsrs(addons, place, SEAT_MEAL_COMBO_SSR_KEY).length > 0,
  hasPlus: heldSsrs(addons, place, TARLA_PLUS_SSR_KEY).length > 0,
});

/** The first such meal makes room for the combo's own. */
function dropMeal(addons: LoadedAddons, place: Place, isDropped: (price: number) => boolean) {
  const meals = heldSsrs(addons, place, MEAL_SSR_KEY);
  const ssrIndex = meals.findIndex(({ finalAmountOfAddon }) => isDropped(finalAmountOfAddon));
  const ssrDetails = meals[ssrIndex];
  return ssrDetails ? [deleteSSR({ ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails, ssrIndex })] : [];
}

/** Leads from the bundle that the passenger has to the one that the seat brings. */
export function changeBundle(
  addons: LoadedAddons,
  road: AddonsFlow,
  place: Place,
  { subFlow }: Cabin,
  seat: SeatUnit,
): readonly Step[] {
  const { isOnMax, hasMaxSeat, hasCombo, hasPlus } = readBundles(addons, place);
  const isMaxSeat = isTarlaMaxSeat(seat);
  const joinsMax = isMaxSeat && !isOnMax;
  const wantsCombo = subFlow === 'seatMealCombo';
  const wantsPlus = subFlow === 'tarlaPlus';
  const isNew = !isAfterSale(road);

  return [
    ...when(!isMaxSeat && (isOnMax || hasMaxSeat), (state) => toggleTarlaMax(state, place, false)),
    ...when(joinsMax, (state) => toggleTarlaMax(state, place, true)),
    ...when(hasPlus && !wantsPlus, (state) => toggleTarlaPlusSSR(state, place, false, joinsMax && !isNew)),
    ...when(hasCombo && !wantsCombo, (state) => toggleSeatMealCombo(state, place, false)),
    ...when(wantsCombo && !hasCombo && isNew, (state) => dropMeal(state, place, (price) => price > 0)),
    ...when(wantsPlus && !hasPlus && isNew, (state) => dropMeal(state, place, () => true)),
    ...when(wantsCombo, (state) => toggleSeatMealCombo(state, place, true)),
    ...when(wantsPlus, (state) => toggleTarlaPlusSSR(state, place, true)),
  ];
}

/** Ends the bundles that the passenger has on the flight. */
export function endBundles(addons: LoadedAddons, place: Place): readonly Step[] {
  const { isOnMax, hasCombo, hasPlus } = readBundles(addons, place);
  return [
    ...when(isOnMax, (state) => toggleTarlaMax(state, place, false)),
    ...when(hasPlus, (state) => toggleTarlaPlusSSR(state, place, false)),
    ...when(hasCombo, (state) => toggleSeatMealCombo(state, place, false)),
  ];
}
