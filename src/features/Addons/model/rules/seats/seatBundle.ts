import type { Place } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import type { LoadedAddons } from '../../types';
import { addCombo, type Combo, comboOf, paidComboRefusal, removeCombo } from '../bundles/comboToggles';
import { isOnTarlaMax, joinTarlaMax, leaveTarlaMax } from '../bundles/tarlaMaxToggle';
import { bringBackBundle } from '../committed';
import type { Step } from '../playSteps';
import type { Cabin } from './cabin';
import { isTarlaMaxSeat } from './seatLegend';

/** The combo that an ordinary seat is chosen for. */
export const wantedCombo = ({ subFlow }: Cabin): Combo | undefined =>
  subFlow === 'seatMealCombo' || subFlow === 'tarlaPlus' ? subFlow : undefined;

/** Ends the bundle that the passenger has on the flight. A combo that is paid goes on with another seat. */
export function endBundle(addons: LoadedAddons, place: Place, wanted?: Combo): readonly Step[] {
  const isOnMax = isOnTarlaMax(addons, place);
  const combo = comboOf(addons, place);
  if (!isOnMax && (!combo || combo === wanted || paidComboRefusal(addons, place))) return [];
  return [
    (state) => (isOnMax ? leaveTarlaMax(state, place) : removeCombo(state, place)),
    (state) => bringBackBundle(state, place),
  ];
}

/** Leads from the bundle that the passenger has to the one that the seat brings. */
export function changeBundle(addons: LoadedAddons, place: Place, cabin: Cabin, seat: SeatUnit): readonly Step[] {
  if (isTarlaMaxSeat(seat)) {
    return isOnTarlaMax(addons, place) ? [] : [(state) => joinTarlaMax(state, place)];
  }
  const wanted = wantedCombo(cabin);
  return [...endBundle(addons, place, wanted), (state) => (wanted ? addCombo(state, place, wanted) : [])];
}
