import type { Place } from '#/types/addons';
import { findSegment } from '#/utils/booking/segments';
import {
  PRIORITY_CHECKIN_ADDON,
  SEAT_MEAL_COMBO_SSR_KEY,
  SEAT_MEAL_COMBO_SSR_KEY_BACKEND,
  TARLA_MAX_SEAT,
} from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { addSSR, deleteSSR, toggleTarlaMaxForAllPassengers } from '../../actions';
import type { LoadedAddons } from '../../types';
import { isMember } from '../passengersOnBoard';
import { chooseSeat, dropAdjacentSeats, dropPrevo, heldSsrs, keysOf, refuse } from '../tapSteps';
import { isTarlaMaxSold } from './tarlaMaxSold';

export const isOnTarlaMax = ({ tarlaMaxAddonPax }: LoadedAddons, place: Place) => isMember(tarlaMaxAddonPax, place);

/** Puts the passenger on TarlaMax or takes them off it; either way their seat and free meals go. */
export const switchMembership = ({ journeyKey, segmentKey, passengerKey }: Place) =>
  toggleTarlaMaxForAllPassengers({ currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, pk: passengerKey });

/** A combo that is paid for counts again once TarlaMax is gone, and with it the booked seat. */
function restoreCombo({ currentBooking, availableSSRs }: LoadedAddons, place: Place) {
  if (!isSSRSold(currentBooking, place, SEAT_MEAL_COMBO_SSR_KEY_BACKEND)) return [];
  const { journeyKey, segmentKey, passengerKey } = place;
  const offer = availableSSRs.seatMealCombo?.[segmentKey]?.ssrs[0];
  const seat = findSegment(currentBooking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.seats[0];
  return [
    offer ? addSSR({ ...keysOf(place), ssrType: SEAT_MEAL_COMBO_SSR_KEY, ssrDetails: offer }) : [],
    seat ? chooseSeat(place, { ...seat, serviceCharges: [], finalAmountOfAddon: 0 }) : [],
  ].flat();
}

/** TarlaMax is a seat, a meal and priority at the airport. It takes the place of Prevo and of the combo. */
export function toggleTarlaMax(addons: LoadedAddons, place: Place, isOn: boolean) {
  if (isTarlaMaxSold(addons, place)) {
    return [refuse('dont_upgrade_tarlamax', 'Cannot Remove tarlaMax', 'tarlaMax fee is already paid.')];
  }
  const { seats, priorityCheckIn } = addons.availableSSRs.tarlaMaxSSRs ?? {};
  const seat = seats?.[place.segmentKey]?.ssrs[0];
  const priority = priorityCheckIn?.[place.segmentKey]?.ssrs[0];
  const parts = [
    seat ? ({ ...keysOf(place), ssrType: TARLA_MAX_SEAT, ssrDetails: seat } as const) : [],
    priority ? ({ ...keysOf(place), ssrType: PRIORITY_CHECKIN_ADDON, ssrDetails: priority } as const) : [],
  ].flat();

  const switched = isOnTarlaMax(addons, place) === isOn ? [] : [switchMembership(place)];

  if (!isOn) {
    return [
      ...switched,
      ...parts.map(deleteSSR),
      ...dropPrevo(addons, place),
      ...dropAdjacentSeats(addons, place),
      ...restoreCombo(addons, place),
    ];
  }
  const [combo] = heldSsrs(addons, place, SEAT_MEAL_COMBO_SSR_KEY);
  return [
    ...switched,
    ...parts.map(addSSR),
    ...dropPrevo(addons, place),
    ...(combo
      ? [deleteSSR({ ...keysOf(place), ssrType: SEAT_MEAL_COMBO_SSR_KEY, ssrDetails: combo, ssrIndex: 0 })]
      : []),
  ];
}
