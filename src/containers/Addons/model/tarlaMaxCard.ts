import type { MetaInfo } from '#/types/config';
import { isComplete } from './rules/bundles/bundleCheck';
import { checkTarlaMaxAddons } from './rules/bundles/tarlaMax';
import { isOnTarlaMax } from './rules/bundles/tarlaMaxToggle';
import { hasSeat, passengersOnBoard } from './rules/passengersOnBoard';
import { refuse } from './rules/tapSteps';
import type { AddonsFlow, LoadedAddons } from './types';

/** The bundle comes with the fares of a new booking, and somebody's seat is still to be chosen. */
export function areTarlaMaxSeatsDue(addons: LoadedAddons, road: AddonsFlow) {
  const { currentBooking, tarlaMaxFareJourneys, tarlaFlexFareJourneys } = addons;
  return (
    road.flow === 'bookingFlow' &&
    tarlaFlexFareJourneys.length === 0 &&
    currentBooking.journeys.every(({ journeyKey }) => tarlaMaxFareJourneys.includes(journeyKey)) &&
    !passengersOnBoard(addons, road).every(hasSeat)
  );
}

/** Whether anybody has the bundle on a flight. */
export const isTarlaMaxActive = (addons: LoadedAddons, road: AddonsFlow) =>
  passengersOnBoard(addons, road).some((passenger) => isOnTarlaMax(addons, passenger));

/** What keeps the card open: somebody with the bundle has no seat or no meal yet. */
export const checkTarlaMaxChoices = (addons: LoadedAddons, road: AddonsFlow, metaInfo: MetaInfo) =>
  isTarlaMaxActive(addons, road) && !isComplete(checkTarlaMaxAddons(addons, road, metaInfo))
    ? refuse(
        'tarlaMax_paxList_collapse',
        'Oh hang on!',
        'You have not chosen your free seat and/or meal for the selected passenger(s).',
      )
    : null;
