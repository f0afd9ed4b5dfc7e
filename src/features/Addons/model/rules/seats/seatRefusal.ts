import type { Place } from '#/types/addons';
import type { SeatUnit } from '#/types/seatMap';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isComboMealGone } from '../bundles/comboMeal';
import { BUNDLE_NAMES, comboOf, isComboOffered, paidComboRefusal } from '../bundles/comboToggles';
import { isOnTarlaMax, isTarlaMaxOffered, paidTarlaMaxRefusal } from '../bundles/tarlaMaxToggle';
import { committedSeatPrice } from '../committed';
import { isAfterSale, isFarePaid } from '../flow';
import type { MealSettings } from '../meals/mealMenu';
import { refuseTap } from '../tapSteps';
import { type Cabin, cabinFor, findSeatFault, isOpen, lookOf, withOwnMaps } from './cabin';
import { wantedCombo } from './seatBundle';
import { isTarlaMaxSeat } from './seatLegend';
import { seatFeeOf } from './seatPrice';

const refuseSeat = (title: string, description: string) => refuseTap('special_seat_meal_selection', description, title);

const noService = refuseSeat('', 'No Service available for this passenger');

/** Why the passenger can't have the combo that the traveller came for. Whoever has it may change the seat. */
function findComboRefusal(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  cabin: Cabin,
  place: Place,
  settings: MealSettings,
  now: Date,
) {
  const combo = wantedCombo(cabin);
  if (!combo || comboOf(addons, place) === combo) return undefined;
  if (!isComboOffered(addons, place, combo)) return noService;
  if (isOnTarlaMax(addons, place)) {
    return combo === 'seatMealCombo'
      ? refuseSeat('Please select TarlaPlus seat', 'you are not be allowed to downgrade to S+M from here')
      : noService;
  }
  return isComboMealGone(addons, addonsFlow, place, combo, settings, now)
    ? refuseSeat(`${BUNDLE_NAMES[combo]} is sold out`, 'None of its meals is left on this flight.')
    : undefined;
}

/** A paid seat is not given up for a cheaper one, unless the passenger can't keep it. */
function findPriceRefusal(addons: LoadedAddons, cabin: Cabin, place: Place, seat: SeatUnit) {
  const own = addons.selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey];
  if (own && findSeatFault(cabin, own)) return undefined;
  const paid = committedSeatPrice(addons, place);
  const price = seatFeeOf(cabin.map, place.passengerKey, seat)?.serviceCharges[0]?.amount ?? 0;
  return paid !== undefined && paid > price ? refuseSeat('', 'You cannot downgrade to the lower price') : undefined;
}

/** Nobody pays for the seat of a bundle whose other parts can't be booked. A paid fare has paid for them, too. */
function findTarlaMaxRefusal(addons: LoadedAddons, addonsFlow: AddonsFlow, { isTarlaMaxFare }: Cabin, place: Place) {
  const isPaid = isTarlaMaxFare && isFarePaid(addons, addonsFlow);
  return isPaid || isOnTarlaMax(addons, place) || isTarlaMaxOffered(addons, place)
    ? undefined
    : refuseSeat('TarlaMax can’t be booked now', 'Please choose another seat, or go back and load the add-ons again.');
}

/** Only TarlaMax takes the place of a combo that is paid, and nothing that of TarlaMax. */
function findBundleRefusal(addons: LoadedAddons, cabin: Cabin, place: Place) {
  const wanted = wantedCombo(cabin);
  const isReplaced = wanted && comboOf(addons, place) !== wanted;
  return paidTarlaMaxRefusal(addons, place) ?? (isReplaced ? paidComboRefusal(addons, place) : undefined);
}

/** What to say to a passenger who can't have the seat, if there is a reason to tell. */
export const findSeatRefusal = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  cabin: Cabin,
  place: Place,
  seat: SeatUnit,
  settings: MealSettings,
  now: Date,
) =>
  findComboRefusal(addons, addonsFlow, cabin, place, settings, now) ??
  (isAfterSale(addonsFlow) ? findPriceRefusal(addons, cabin, place, seat) : undefined) ??
  (isTarlaMaxSeat(seat)
    ? findTarlaMaxRefusal(addons, addonsFlow, cabin, place)
    : findBundleRefusal(addons, cabin, place));

/** Whether the passenger may find another seat on the flight; without its map nobody can tell. */
export function hasOtherSeat(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  place: Place,
  settings: MealSettings,
  now: Date,
) {
  const cabin = cabinFor(withOwnMaps(addons, place), place);
  const seats = Object.values(cabin.map.rows ?? {}).flat();
  const isRefused = (seat: SeatUnit) => findSeatRefusal(addons, addonsFlow, cabin, place, seat, settings, now);
  return seats.length === 0 || seats.some((seat) => isOpen(lookOf(cabin, seat)) && !isRefused(seat));
}
