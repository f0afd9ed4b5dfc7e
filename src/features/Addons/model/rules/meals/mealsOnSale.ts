import type { MetaInfo } from '#/types/config';
import {
  CORPORATE_CLASSES,
  FLEX_CLASSES,
  hasFareOf,
  isGovtBooking,
  isLTCBooking,
} from '#/utils/booking/productClasses';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../../types';
import { isOnTarlaMax } from '../bundles/tarlaMaxToggle';
import { heldSsrs } from '../tapSteps';
import { whyNoDrinks } from './drinks';
import { heldMeals, isFree, type MealPlace } from './heldMeals';
import { isLong, type MealFlight } from './mealFlight';
import { CATEGORIES, type ServedMeal } from './servedMeals';

const BAR = 'Bar';

export const isFlexFlight = ({ segment }: MealFlight) => hasFareOf([segment], FLEX_CLASSES);

export const priceFor = ({ passengerKey }: MealPlace, { offer }: Pick<ServedMeal, 'offer'>) =>
  offer.passengersAvailability[passengerKey]?.price;

/** Bundles have some meals to themselves; companies and the state have others. */
function isOnList(
  { currentBooking }: LoadedAddons,
  flight: MealFlight,
  isFirstLeg: boolean,
  metaInfo: Partial<MetaInfo>,
) {
  if (isFlexFlight(flight)) {
    const { mealsCodeForTarlaFlexRemovedFirstLeg = [], mealsCodeForTarlaFlexRemovedOtherLeg = [] } = metaInfo;
    const removed = isFirstLeg ? mealsCodeForTarlaFlexRemovedFirstLeg : mealsCodeForTarlaFlexRemovedOtherLeg;
    return (code: string) => !removed.includes(code);
  }
  const { mealsCodeForTMAX50Mins, mealsCodeForTPLUS50Mins, mealsCodeForSEATMEALCOMBO50Mins } = metaInfo;
  const bundles = [mealsCodeForTMAX50Mins, mealsCodeForTPLUS50Mins, mealsCodeForSEATMEALCOMBO50Mins];
  const hasOwnMeals =
    hasFareOf([flight.segment], CORPORATE_CLASSES) || isLTCBooking(currentBooking) || isGovtBooking(currentBooking);
  const ownMeals = hasOwnMeals ? (metaInfo.mealCodeForCORPLTCGOVT ?? []) : [];
  return (code: string) => ownMeals.includes(code) || bundles.some((codes) => codes && !codes.includes(code));
}

/** What a passenger may order for one leg, free meals of the fare included. What they have can always be given up. */
export function mealsOnSale(
  addons: LoadedAddons,
  place: MealPlace,
  flight: MealFlight,
  meals: readonly ServedMeal[],
  metaInfo: Partial<MetaInfo>,
) {
  const isFirstLeg = flight.journey.segments[0]?.legs[0]?.legKey === place.legKey;
  const isMax = isOnTarlaMax(addons, place);
  const hasIncludedMeal = heldSsrs(addons, place, MEAL_SSR_KEY).some(isFree);
  const isFreeMealUsedUp = (flight.isCorporate && !isFirstLeg) || (isMax && hasIncludedMeal);
  const hasFreeSnacks = isFlexFlight(flight) && isLong(flight) && !(hasIncludedMeal && (isMax || flight.isCorporate));
  const hasBar = !whyNoDrinks(flight, addons.currentBooking.passengers[place.passengerKey]);
  const isCodeOnList = isOnList(addons, flight, isFirstLeg, metaInfo);

  const heldCodes = heldMeals(addons, place).map(({ meal }) => meal.ssrCode);

  return meals.filter((meal) => {
    const { category, offer } = meal;
    if (heldCodes.includes(offer.ssrCode)) return true;
    const isFreeMeal = priceFor(place, meal) === 0;
    if (category.title === BAR && !hasBar) return false;
    if (isFreeMeal && isFreeMealUsedUp) return false;
    if (category.id === CATEGORIES.snacks && hasFreeSnacks && !isFreeMeal) return false;
    return isCodeOnList(offer.ssrCode);
  });
}
