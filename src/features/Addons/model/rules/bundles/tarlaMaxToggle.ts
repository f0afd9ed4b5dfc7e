import type { Place } from '#/types/addons';
import { PRIORITY_CHECKIN_ADDON, TARLA_MAX_SEAT } from '#/utils/booking/ssrCodes';
import { addSSR, deleteSSR, toggleTarlaMaxForAllPassengers } from '../../actions';
import type { LoadedAddons } from '../../types';
import { hasOffers } from '../offers';
import { isMember } from '../passengersOnBoard';
import { dropAdjacentSeats, dropPrevo, heldSsrs, keysOf, refuseTap } from '../tapSteps';
import { removeCombo } from './comboToggles';
import { isTarlaMaxSold } from './tarlaMaxSold';

export const isOnTarlaMax = ({ tarlaMaxAddonPax }: LoadedAddons, place: Place) => isMember(tarlaMaxAddonPax, place);

/** Puts the passenger on TarlaMax or takes them off it; either way their seat and free meals go. */
export const switchMembership = ({ journeyKey, segmentKey, passengerKey }: Place) =>
  toggleTarlaMaxForAllPassengers({ currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, pk: passengerKey });

/** What the passenger is told who can't give TarlaMax up; undefined while it isn't paid. */
export const paidTarlaMaxRefusal = (addons: LoadedAddons, place: Place) =>
  isTarlaMaxSold(addons, place)
    ? refuseTap('dont_upgrade_tarlamax', 'tarlaMax fee is already paid.', 'Cannot Remove tarlaMax')
    : undefined;

/**
 * Whether more than the seat can be booked on the flight. A fare that includes the bundle needs no offer of it. Nothing
 * can be booked while the offers are missing.
 */
export const isTarlaMaxOffered = (addons: LoadedAddons, { journeyKey, segmentKey }: Place) =>
  addons.tarlaMaxFareJourneys.includes(journeyKey)
    ? hasOffers(addons)
    : Boolean(addons.availableSSRs.tarlaMaxSSRs?.seats?.[segmentKey]?.ssrs.length);

/**
 * TarlaMax takes the place of Prevo and of the combos. Beside the seat and the meal it brings a service on the flight,
 * and the priority at the airport, which is for the journey.
 */
export function joinTarlaMax(addons: LoadedAddons, place: Place) {
  const { seats, priorityCheckIn } = addons.availableSSRs.tarlaMaxSSRs ?? {};
  const add = (ssrType: typeof TARLA_MAX_SEAT | typeof PRIORITY_CHECKIN_ADDON, offers: typeof seats) =>
    (offers?.[place.segmentKey]?.ssrs ?? [])
      .slice(0, 1)
      .map((ssrDetails) => addSSR({ ...keysOf(place), ssrType, ssrDetails }));
  return [
    ...removeCombo(addons, place),
    switchMembership(place),
    ...add(TARLA_MAX_SEAT, seats),
    ...add(PRIORITY_CHECKIN_ADDON, priorityCheckIn),
    ...dropPrevo(addons, place),
  ];
}

const hasTarlaMaxOnOtherFlight = (addons: LoadedAddons, place: Place) =>
  Object.keys(addons.selectedSeats[place.journeyKey] ?? {}).some(
    (segmentKey) => segmentKey !== place.segmentKey && isOnTarlaMax(addons, { ...place, segmentKey }),
  );

export function leaveTarlaMax(addons: LoadedAddons, place: Place) {
  const remove = (ssrType: typeof TARLA_MAX_SEAT | typeof PRIORITY_CHECKIN_ADDON) =>
    heldSsrs(addons, place, ssrType)
      .slice(0, 1)
      .map((ssrDetails) => deleteSSR({ ...keysOf(place), ssrType, ssrDetails }));
  return [
    switchMembership(place),
    ...remove(TARLA_MAX_SEAT),
    ...(hasTarlaMaxOnOtherFlight(addons, place) ? [] : remove(PRIORITY_CHECKIN_ADDON)),
    ...dropAdjacentSeats(addons, place),
  ];
}
