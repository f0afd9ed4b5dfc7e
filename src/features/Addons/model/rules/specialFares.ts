import { disabledAddonsOf } from '#/utils/booking/disabledAddons';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { isFarePaid } from './flow';
import { isFree } from './meals/heldMeals';
import { isChosenOnBoard, isOnAircraft, type MealFlight, readMealFlight } from './meals/mealFlight';
import { freeMeals, type MealEntry, type MealSettings } from './meals/mealMenu';
import { hasSeat, type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';

/** The passengers still to choose the flight's free meal, until it is chosen on board. */
function withoutFreeMeal(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now: Date,
  isIncluded: (flight: MealFlight, meal: MealEntry) => boolean = () => true,
) {
  const isSold = !disabledAddonsOf(settings.metaInfo, addonsFlow.flow).includes(MEAL_SSR_KEY);
  if (!isSold || isFarePaid(addons, addonsFlow)) return [];
  return passengersOnBoard(addons, addonsFlow).filter(({ journeyKey, segmentKey, passengerKey, ...onBoard }) => {
    const place = { journeyKey, segmentKey, passengerKey, legKey: onBoard.segment.legs[0]?.legKey };
    const flight = readMealFlight(addons, place, {}, now);
    const hasFreeMeal = onBoard.ssrs[MEAL_SSR_KEY]?.length || onBoard.legMeals[0]?.some(isFree);
    if (!flight || isChosenOnBoard(flight) || hasFreeMeal) return false;
    return freeMeals(addons, addonsFlow, place, settings, now).some((meal) => isIncluded(flight, meal));
  });
}

/** A government employee's fare includes a seat and, until the sale, a free meal. */
export const checkGovtRequiredAddons = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
) => ({
  withoutSeat: disabledAddonsOf(settings.metaInfo, addonsFlow.flow).includes('seats')
    ? []
    : passengersOnBoard(addons, addonsFlow).filter((passenger) => !hasSeat(passenger)),
  withoutMeal: withoutFreeMeal(addons, addonsFlow, settings, now),
});

const isOnFirstFlight = ({ journey, segment }: PassengerOnBoard) => segment === journey.segments[0];

/** The passengers still to choose the free meal of a TarlaFlex fare, on the journey's first flight. */
export function checkTarlaFlexMeals(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
) {
  const { tarlaFlexComplementaryMeals = [] } = settings.metaInfo;
  return withoutFreeMeal(
    addons,
    addonsFlow,
    settings,
    now,
    (flight, meal) => tarlaFlexComplementaryMeals.includes(meal.offer.ssrCode) && isOnAircraft(flight, meal),
  ).filter((passenger) => addons.tarlaFlexFareJourneys.includes(passenger.journeyKey) && isOnFirstFlight(passenger));
}
