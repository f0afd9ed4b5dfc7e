import type { Place } from '#/types/addons';
import { isPaidByCombo } from '#/utils/booking/selectionPrices';
import { SEAT_MEAL_COMBO_SSR_KEY, TARLA_PLUS_SSR_KEY } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { addSSR, deleteSSR } from '../../actions';
import type { LoadedAddons } from '../../types';
import { heldMeals, removeMeals } from '../meals/heldMeals';
import { clearSeat, dropAdjacentSeats, dropPrevo, heldSsrs, keysOf, refuseTap } from '../tapSteps';

/** The bundles of a seat and a meal that are bought for one price. */
export type Combo = typeof SEAT_MEAL_COMBO_SSR_KEY | typeof TARLA_PLUS_SSR_KEY;

export const BUNDLE_NAMES: Readonly<Record<Combo | 'tarlaMax', string>> = {
  seatMealCombo: 'Seat + Meal Combo',
  tarlaPlus: 'TarlaPlus Combo',
  tarlaMax: 'TarlaMax',
};

export const comboOf = (addons: LoadedAddons, place: Place) =>
  ([TARLA_PLUS_SSR_KEY, SEAT_MEAL_COMBO_SSR_KEY] as const).find((combo) => heldSsrs(addons, place, combo).length > 0);

/** Fares that include a seat and a meal have no use for one. */
export const isComboOffered = (
  { availableSSRs, tarlaFlexFareJourneys, tarlaMaxFareJourneys }: LoadedAddons,
  { journeyKey, segmentKey }: Place,
  combo: Combo,
) =>
  Boolean(availableSSRs[combo]?.[segmentKey]?.ssrs.length) &&
  ![...tarlaFlexFareJourneys, ...tarlaMaxFareJourneys].includes(journeyKey);

/** What the passenger is told who can't give the combo up; undefined while it isn't paid. */
export function paidComboRefusal(addons: LoadedAddons, place: Place) {
  const combo = comboOf(addons, place);
  const [held] = combo ? heldSsrs(addons, place, combo) : [];
  if (!combo || !held || !isSSRSold(addons.currentBooking, place, held.ssrCode)) return undefined;
  const name = BUNDLE_NAMES[combo];
  return refuseTap(`cannot_remove_SSR_${place.passengerKey}`, `${name} fee is already paid`, `Cannot remove ${name}`);
}

/** The seat and the meal go with the combo. One that was chosen before it stays. */
export function removeCombo(addons: LoadedAddons, place: Place) {
  const combo = comboOf(addons, place);
  if (!combo) return [];
  const [ssrDetails] = heldSsrs(addons, place, combo);
  return [
    deleteSSR({ ...keysOf(place), ssrType: combo, ssrDetails, ssrIndex: 0 }),
    ...removeMeals(
      place,
      heldMeals(addons, place).filter(({ meal, legKey }) => !legKey || isPaidByCombo(meal)),
    ),
    clearSeat(place),
    ...dropAdjacentSeats(addons, place),
  ];
}

export function addCombo(addons: LoadedAddons, place: Place, combo: Combo) {
  const ssrDetails = addons.availableSSRs[combo]?.[place.segmentKey]?.ssrs[0];
  if (!ssrDetails) return [];
  const added = addSSR({ ...keysOf(place), ssrType: combo, ssrDetails });
  return combo === TARLA_PLUS_SSR_KEY ? [...dropPrevo(addons, place), added] : [added];
}
