import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isBundleMealServed, type MealSettings } from '../meals/mealMenu';
import { hasMealOf, isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle } from './bundleCheck';
import { isTarlaMaxMealDue } from './tarlaMaxMeal';

/** Who holds TarlaMax on the flight. A flight that names nobody has the bundle for all, or for none. */
function isInBundle(
  { tarlaMaxAddonPax, tarlaMaxAddonSegments, tarlaMaxFareJourneys }: LoadedAddons,
  { journeyKey, segmentKey, passengerKey }: PassengerOnBoard,
) {
  const named = tarlaMaxAddonPax[segmentKey] ?? [];
  if (named.length > 0) return named.includes(passengerKey);
  return tarlaMaxFareJourneys.includes(journeyKey) || tarlaMaxAddonSegments.includes(segmentKey);
}

/** Everybody with TarlaMax needs a seat and, where one is due, the meal; on a TarlaMax fare all need a seat. */
export function checkTarlaMaxAddons(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
) {
  const { mealsCodeForTMAX50Mins: mealCodes = [] } = settings.metaInfo;
  const hasMaxFare = ({ journeyKey }: PassengerOnBoard) =>
    isJourneyHasTarlaMaxProductClass(addons.currentBooking, journeyKey);
  return checkBundle(
    passengersOnBoard(addons, addonsFlow),
    (passenger) =>
      isInBundle(addons, passenger) &&
      !hasMealOf(passenger, mealCodes) &&
      isTarlaMaxMealDue(addons, addonsFlow, passenger, hasMaxFare(passenger)) &&
      isBundleMealServed(addons, addonsFlow, passenger, 'tarlaMax', settings, now),
    (passenger) => isInBundle(addons, passenger) || hasMaxFare(passenger),
  );
}

export const areAllPaxAddedForTMAX = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  passengersOnBoard(addons, addonsFlow).every((passenger) => isMember(addons.tarlaMaxAddonPax, passenger));
