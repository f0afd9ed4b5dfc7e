import { isComplete } from './rules/bundles/bundleCheck';
import { checkTarlaMaxAddons } from './rules/bundles/tarlaMax';
import { isOnTarlaMax, isTarlaMaxOffered } from './rules/bundles/tarlaMaxToggle';
import type { MealSettings } from './rules/meals/mealMenu';
import { hasSeat, passengersOnBoard } from './rules/passengersOnBoard';
import { refuseTap } from './rules/tapSteps';
import type { AddonsFlow, LoadedAddons } from './types';

/** The bundle comes with the fares of a new booking, and somebody's seat is still to be chosen. */
export function areTarlaMaxSeatsDue(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const { currentBooking, tarlaMaxFareJourneys, tarlaFlexFareJourneys } = addons;
  return (
    addonsFlow.flow === 'bookingFlow' &&
    tarlaFlexFareJourneys.length === 0 &&
    currentBooking.journeys.every(({ journeyKey }) => tarlaMaxFareJourneys.includes(journeyKey)) &&
    passengersOnBoard(addons, addonsFlow).some((place) => !hasSeat(place) && isTarlaMaxOffered(addons, place))
  );
}

/** Whether anybody has the bundle on a flight. */
export const isTarlaMaxActive = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  passengersOnBoard(addons, addonsFlow).some((passenger) => isOnTarlaMax(addons, passenger));

/** What keeps the card open: somebody with the bundle has no seat or no meal yet. */
export const checkTarlaMaxChoices = (addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings) =>
  isTarlaMaxActive(addons, addonsFlow) && !isComplete(checkTarlaMaxAddons(addons, addonsFlow, settings))
    ? refuseTap(
        'tarlaMax_paxList_collapse',
        'You have not chosen your free seat and/or meal for the selected passenger(s).',
        'Oh hang on!',
      )
    : null;
