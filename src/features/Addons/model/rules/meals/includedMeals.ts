import type { MetaInfo } from '#/types/config';
import { SEAT_MEAL_COMBO_MEALS, TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isTarlaMaxMealDisabled } from '../bundles/tarlaMaxMeal';
import { checkIsTMAXFareJourney, isTarlaMaxPaid } from '../bundles/tarlaMaxSold';
import { isOnTarlaMax } from '../bundles/tarlaMaxToggle';
import { isFarePaid } from '../flow';
import { isMember } from '../passengersOnBoard';
import type { MealPlace } from './heldMeals';
import { isLong, isOnAircraft, type MealFlight } from './mealFlight';
import { priceFor } from './mealsOnSale';
import { CATEGORIES, type ServedMeal } from './servedMeals';

export type Bundle = 'tarlaMax' | 'seatMealCombo' | 'tarlaPlus';

/** The bundle that the passenger's meal comes with. */
export function bundleOf(addons: LoadedAddons, place: MealPlace): Bundle | undefined {
  const { subFlow, tarlaMaxFareJourneys } = addons;
  if (subFlow === 'tarlaMax' || isOnTarlaMax(addons, place) || tarlaMaxFareJourneys.includes(place.journeyKey)) {
    return 'tarlaMax';
  }
  if (subFlow === 'seatMealCombo' || isMember(addons.seatMealComboAddonSegments, place)) return 'seatMealCombo';
  return subFlow === 'tarlaPlus' || isMember(addons.tarlaPlusComboAddonSegments, place) ? 'tarlaPlus' : undefined;
}

/** The meals that a bundle lets its passenger choose from. A combo pays for one of those on sale. */
export function includedMeals(
  addons: LoadedAddons,
  place: MealPlace,
  flight: MealFlight,
  meals: readonly ServedMeal[],
  metaInfo: Partial<MetaInfo>,
  now: Date,
) {
  const bundle = bundleOf(addons, place);
  const { disabledTarlaMaxMealDates: withoutMeal } = metaInfo;
  if (bundle === 'tarlaMax' && isTarlaMaxMealDisabled(addons.currentBooking, flight.segment, withoutMeal, now))
    return [];
  const codes: Readonly<Record<Bundle, readonly string[] | undefined>> = {
    tarlaMax: metaInfo.mealsCodeForTMAX50Mins,
    seatMealCombo: metaInfo.mealsCodeForSEATMEALCOMBO50Mins,
    tarlaPlus: metaInfo.mealsCodeForTPLUS50Mins,
  };
  return meals.filter((meal) => {
    const { category, offer } = meal;
    if (bundle && !codes[bundle]?.includes(offer.ssrCode)) return false;
    if (!isOnAircraft(flight, meal) || (category.id === CATEGORIES.hotMeals && !isLong(flight))) return false;
    const isFree = priceFor(place, meal) === 0;
    return bundle === 'seatMealCombo' ? !isFree || SEAT_MEAL_COMBO_MEALS.includes(offer.ssrCode) : isFree;
  });
}

/** After the sale the meal of a paid bundle stays as it was ordered. */
export function isIncludedMealFixed(addons: LoadedAddons, addonsFlow: AddonsFlow, place: MealPlace) {
  if (!isFarePaid(addons, addonsFlow)) return false;
  const { currentBooking } = addons;
  if (bundleOf(addons, place) === 'tarlaPlus') return isSSRSold(currentBooking, place, TARLA_PLUS_SSR_KEY_BACKEND);
  return (
    bundleOf(addons, place) === 'tarlaMax' &&
    (isTarlaMaxPaid(addons, place) || checkIsTMAXFareJourney(currentBooking, place.journeyKey))
  );
}
