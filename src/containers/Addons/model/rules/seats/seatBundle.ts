import type { Place } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import { addCombo, type Combo, comboOf, paidComboRefusal, removeCombo } from '../bundles/comboToggles';
import { isOnTarlaMax, joinTarlaMax, leaveTarlaMax } from '../bundles/tarlaMaxToggle';
import type { Step } from '../playSteps';
import type { Cabin } from './cabin';
import { isTarlaMaxSeat } from './seatLegend';

/** The combo that an ordinary seat is chosen for. */
export const wantedCombo = ({ subFlow }: Cabin): Combo | undefined =>
  subFlow === 'seatMealCombo' || subFlow === 'tarlaPlus' ? subFlow : undefined;

/** Ends the bundles that the passenger has on the flight. A combo that is paid goes on with another seat. */
export const endBundles =
  (place: Place, wanted?: Combo): Step =>
  (addons) => {
    if (isOnTarlaMax(addons, place)) return leaveTarlaMax(addons, place);
    return comboOf(addons, place) === wanted || paidComboRefusal(addons, place) ? [] : removeCombo(addons, place);
  };

/** Leads from the bundle that the passenger has to the one that the seat brings. */
export function changeBundle(place: Place, cabin: Cabin, seat: SeatUnit): readonly Step[] {
  if (isTarlaMaxSeat(seat)) {
    return [(addons) => (isOnTarlaMax(addons, place) ? [] : joinTarlaMax(addons, place))];
  }
  const wanted = wantedCombo(cabin);
  return [endBundles(place, wanted), (addons) => (wanted ? addCombo(addons, place, wanted) : [])];
}
