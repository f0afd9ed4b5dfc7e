import type { Place, SelectedSsr } from '#/types/addons';
import { findJourney } from '#/utils/booking/segments';
import { WHEEL_CHAIR_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { isPaid } from './paid';
import { passengersOnBoard } from './passengersOnBoard';
import { isEmergencySeat } from './seats/exitRow';
import { heldSsrs } from './tapSteps';

/** For somebody who can't walk and has no escort. */
export const UNESCORTED_WHEEL_CHAIR = 'WCHU';

const isExplained = ({ reason, note }: SelectedSsr) => Boolean(reason?.id) || Boolean(note?.includes(';'));

/** The passengers with a new wheelchair that lacks its kind or a reason, on the journeys that offer wheelchairs. */
export function checkIsWheelChairAdded(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const offers = addons.availableSSRs.wheelChair ?? {};
  const isOpen = (wheelChair: SelectedSsr) =>
    !isPaid(addonsFlow, wheelChair) && !(wheelChair.ssrCode && isExplained(wheelChair));
  return passengersOnBoard(addons, addonsFlow).filter(
    ({ journeyKey, ssrs }) => offers[journeyKey]?.ssrs.length !== 0 && ssrs[WHEEL_CHAIR_SSR_KEY]?.some(isOpen),
  );
}

/** A wheelchair stands on the journey's first flight and holds for all of them. */
function wheelChairFor(addons: LoadedAddons, { journeyKey, passengerKey }: Place) {
  const segmentKey = findJourney(addons.currentBooking, journeyKey)?.segments[0]?.segmentKey ?? '';
  return heldSsrs(addons, { journeyKey, segmentKey, passengerKey }, WHEEL_CHAIR_SSR_KEY)[0];
}

export const hasWheelChair = (addons: LoadedAddons, place: Place) => wheelChairFor(addons, place) !== undefined;

export const isUnescorted = (addons: LoadedAddons, place: Place) =>
  wheelChairFor(addons, place)?.ssrCode === UNESCORTED_WHEEL_CHAIR;

/** A wheelchair needs a seat, and none at an emergency exit. */
export function checkForWheelChairSeat(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const holders = passengersOnBoard(addons, addonsFlow).filter((passenger) => hasWheelChair(addons, passenger));
  return {
    withoutSeat: holders.filter(({ seat }) => !seat.unitDesignator),
    atExit: holders.filter(({ seat }) => isEmergencySeat(seat)),
  };
}
