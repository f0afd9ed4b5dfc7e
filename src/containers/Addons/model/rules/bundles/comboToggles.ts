import type { Place } from '#/types/addons';
import {
  FALLBACK_SEAT_MEAL_COMBO_MEALS,
  MEAL_SSR_KEY,
  PREFERRED_SEAT_MEAL_COMBO_MEALS,
  SEAT_MEAL_COMBO_SSR_KEY,
  TARLA_PLUS_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { addSSR, deleteMultipleSSRs, deleteSSR } from '../../actions';
import type { LoadedAddons } from '../../types';
import { clearSeat, dropAdjacentSeats, dropPrevo, heldSsrs, keysOf, refuse } from '../tapSteps';
import { isMealOffered } from './bundleCheck';
import { isOnTarlaMax, switchMembership } from './tarlaMaxToggle';

type Combo = typeof SEAT_MEAL_COMBO_SSR_KEY | typeof TARLA_PLUS_SSR_KEY;

const NAMES: Readonly<Record<Combo, string>> = { seatMealCombo: 'Seat + Meal Combo', tarlaPlus: 'TarlaPlus Combo' };

const offerOf = ({ availableSSRs }: LoadedAddons, combo: Combo, { segmentKey }: Place) =>
  availableSSRs[combo]?.[segmentKey]?.ssrs[0];

/** The seat goes with the combo, and so does the free meal. */
function removeCombo(addons: LoadedAddons, place: Place, combo: Combo, isPaidToo = false) {
  const offer = offerOf(addons, combo, place);
  if (!isPaidToo && offer && isSSRSold(addons.currentBooking, place, offer.ssrCode)) {
    const name = NAMES[combo];
    return [refuse(`cannot_remove_SSR_${place.passengerKey}`, `Cannot remove ${name}`, `${name} fee is already paid`)];
  }
  const meals = heldSsrs(addons, place, MEAL_SSR_KEY);
  const ssrIndex = meals.findLastIndex(({ finalAmountOfAddon }) => finalAmountOfAddon === 0);
  return [
    deleteSSR({ ...keysOf(place), ssrType: combo, ssrDetails: offer, ssrIndex: -1 }),
    clearSeat(place),
    ...dropAdjacentSeats(addons, place),
    ...(ssrIndex < 0
      ? []
      : [deleteSSR({ ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrDetails: meals[ssrIndex], ssrIndex })]),
  ];
}

export function toggleTarlaPlusSSR(addons: LoadedAddons, place: Place, isOn: boolean, isPaidToo = false) {
  if (!isOn) return removeCombo(addons, place, TARLA_PLUS_SSR_KEY, isPaidToo);
  const offer = offerOf(addons, TARLA_PLUS_SSR_KEY, place);
  if (!offer) return [];
  return [...dropPrevo(addons, place), addSSR({ ...keysOf(place), ssrType: TARLA_PLUS_SSR_KEY, ssrDetails: offer })];
}

/** Meals of the combo's kind that were chosen before it: the combo brings its own. */
function dropComboMeals(addons: LoadedAddons, place: Place) {
  const codes = isMealOffered(addons.availableSSRs, place.segmentKey, PREFERRED_SEAT_MEAL_COMBO_MEALS)
    ? PREFERRED_SEAT_MEAL_COMBO_MEALS
    : FALLBACK_SEAT_MEAL_COMBO_MEALS;
  const ssrsToBeDeleted = heldSsrs(addons, place, MEAL_SSR_KEY)
    .map((ssrDetails, ssrIndex) => ({ ssrDetails, ssrIndex }))
    .filter(({ ssrDetails }) => codes.includes(ssrDetails.ssrCode));
  return ssrsToBeDeleted.length > 0
    ? [deleteMultipleSSRs({ ...keysOf(place), ssrType: MEAL_SSR_KEY, ssrsToBeDeleted })]
    : [];
}

export function toggleSeatMealCombo(addons: LoadedAddons, place: Place, isOn: boolean) {
  if (!isOn) return removeCombo(addons, place, SEAT_MEAL_COMBO_SSR_KEY);
  const offer = offerOf(addons, SEAT_MEAL_COMBO_SSR_KEY, place);
  if (!offer) return [];

  const added = addSSR({ ...keysOf(place), ssrType: SEAT_MEAL_COMBO_SSR_KEY, ssrDetails: offer });
  // Whoever leaves TarlaMax has no meals left.
  if (isOnTarlaMax(addons, place)) return [added, switchMembership(place)];

  const holders = addons.seatMealComboAddonSegments[place.segmentKey];
  return holders && !holders.includes(place.passengerKey) ? [added, ...dropComboMeals(addons, place)] : [added];
}
