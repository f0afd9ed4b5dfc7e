import type { Place } from '#/types/addons';
import { PRIORITY_CHECKIN_ADDON, TARLA_MAX_SEAT } from '#/utils/booking/ssrCodes';
import { addSSR, deleteSSR, toggleTarlaMaxForAllPassengers } from '../../actions';
import type { LoadedAddons } from '../../types';
import { isMember } from '../passengersOnBoard';
import { dropAdjacentSeats, dropPrevo, keysOf, refuse } from '../tapSteps';
import { removeCombo } from './comboToggles';
import { isTarlaMaxSold } from './tarlaMaxSold';

export const isOnTarlaMax = ({ tarlaMaxAddonPax }: LoadedAddons, place: Place) => isMember(tarlaMaxAddonPax, place);

/** Puts the passenger on TarlaMax or takes them off it; either way their seat and free meals go. */
export const switchMembership = ({ journeyKey, segmentKey, passengerKey }: Place) =>
  toggleTarlaMaxForAllPassengers({ currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, pk: passengerKey });

/** What the passenger is told who can't give TarlaMax up; undefined while it isn't paid. */
export const paidTarlaMaxRefusal = (addons: LoadedAddons, place: Place) =>
  isTarlaMaxSold(addons, place)
    ? refuse('dont_upgrade_tarlamax', 'Cannot Remove tarlaMax', 'tarlaMax fee is already paid.')
    : undefined;

/** Beside the seat and the meal: the service on the flight, and the priority at the airport, which is for the journey. */
function partsOf({ availableSSRs }: LoadedAddons, place: Place) {
  const { seats, priorityCheckIn } = availableSSRs.tarlaMaxSSRs ?? {};
  const slotOf = <Type extends typeof TARLA_MAX_SEAT | typeof PRIORITY_CHECKIN_ADDON>(
    ssrType: Type,
    offers: typeof seats,
  ) => {
    const ssrDetails = offers?.[place.segmentKey]?.ssrs[0];
    return ssrDetails ? [{ ...keysOf(place), ssrType, ssrDetails }] : [];
  };
  return {
    service: slotOf(TARLA_MAX_SEAT, seats),
    priority: slotOf(PRIORITY_CHECKIN_ADDON, priorityCheckIn),
  };
}

/** TarlaMax takes the place of Prevo and of the combos. */
export function joinTarlaMax(addons: LoadedAddons, place: Place) {
  const { service, priority } = partsOf(addons, place);
  return [
    ...removeCombo(addons, place),
    switchMembership(place),
    ...[...service, ...priority].map(addSSR),
    ...dropPrevo(addons, place),
  ];
}

const hasTarlaMaxOnOtherFlight = (addons: LoadedAddons, place: Place) =>
  Object.keys(addons.selectedSeats[place.journeyKey] ?? {}).some(
    (segmentKey) => segmentKey !== place.segmentKey && isOnTarlaMax(addons, { ...place, segmentKey }),
  );

export function leaveTarlaMax(addons: LoadedAddons, place: Place) {
  const { service, priority } = partsOf(addons, place);
  return [
    switchMembership(place),
    ...[...service, ...(hasTarlaMaxOnOtherFlight(addons, place) ? [] : priority)].map(deleteSSR),
    ...dropAdjacentSeats(addons, place),
  ];
}
