import { isGovtBooking } from '#/utils/booking/productClasses';
import { SEAT_MEAL_COMBO_SSR_KEY, TARLA_PLUS_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import type { BundleCheck } from './bundles/bundleCheck';
import { BUNDLE_NAMES } from './bundles/comboToggles';
import { checkSeatMealComboAddon } from './bundles/seatMealCombo';
import { checkTarlaMaxAddons } from './bundles/tarlaMax';
import { paidSeat } from './bundles/tarlaMaxSold';
import { checkTarlaPlusComboAddon } from './bundles/tarlaPlus';
import { chooseMeals, chooseSeats, type Gap } from './gap';
import type { Bundle } from './meals/includedMeals';
import type { MealSettings } from './meals/mealMenu';
import { flightLabels, hasSeat, type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';
import { cabinFor, findSeatFault, withOwnMaps } from './seats/cabin';
import { hasOtherSeat } from './seats/seatRefusal';
import { isSeatOpen } from './seats/seatTabs';
import { checkGovtRequiredAddons } from './specialFares';
import { checkForWheelChairSeat, checkIsWheelChairAdded } from './wheelchair';

type Passengers = readonly PassengerOnBoard[];

function describe(
  addons: LoadedAddons,
  errorMsg: string,
  concerned: Passengers,
  remedy: Gap['remedy'],
): Gap | undefined {
  if (concerned.length === 0) return undefined;
  return { errorMsg: `${errorMsg}: ${flightLabels(addons, concerned).join(', ')}`, remedy };
}

function checkGovtFare(addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings, now: Date) {
  if (!isGovtBooking(addons.currentBooking)) return undefined;
  const { withoutSeat, withoutMeal } = checkGovtRequiredAddons(addons, addonsFlow, settings, now);
  return describe(
    addons,
    'You have not selected a free meal or seat for your Govt. Emp. fare',
    [...withoutSeat, ...withoutMeal],
    withoutSeat.length > 0 ? chooseSeats(withoutSeat, 'chooseSeats') : chooseMeals(withoutMeal, 'hotMeals'),
  );
}

function checkWheelChairs(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const unexplained = checkIsWheelChairAdded(addons, addonsFlow);
  const { withoutSeat } = checkForWheelChairSeat(addons, addonsFlow);
  return (
    describe(
      addons,
      'You have not chosen your Type or Reason or Category or Sub-Category for the selected passenger(s)',
      unexplained,
      { ...chooseSeats(unexplained), path: 'wheelChair' },
    ) ??
    describe(
      addons,
      'You have not chosen seats for Wheel Chair user',
      withoutSeat,
      chooseSeats(withoutSeat, 'chooseSeats'),
    )
  );
}

const CALL_US = 'You have an emergency seat for this journey. Kindly contact Reservation Helpline.';

/** An infant or a wheelchair may have come after the seat. */
function checkSeatsTaken(addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings, now: Date) {
  const seated = passengersOnBoard(addons, addonsFlow).filter(isSeatOpen).filter(hasSeat);
  const faults = seated.map((passenger) =>
    findSeatFault(cabinFor(withOwnMaps(addons, passenger), passenger), passenger.seat),
  );
  const fault = faults.find((found) => found !== undefined);
  if (!fault) return undefined;
  const concerned = seated.filter((_, index) => faults[index] === fault);
  const isStuck = (passenger: PassengerOnBoard) =>
    paidSeat(addons, passenger)?.unitKey === passenger.seat.unitKey &&
    !hasOtherSeat(addons, addonsFlow, passenger, settings, now);
  const stuck = concerned.filter(isStuck);
  return stuck.length > 0
    ? { errorMsg: `${flightLabels(addons, stuck).join(', ')}: ${CALL_US}` }
    : describe(addons, fault, concerned, chooseSeats(concerned, 'chooseSeats'));
}

function checkBundleOf(addons: LoadedAddons, bundle: Bundle, { withoutSeat, withoutMeal }: BundleCheck) {
  const missing = [withoutSeat.length > 0 ? 'seat(s)' : [], withoutMeal.length > 0 ? 'meal(s)' : []].flat();
  const free = bundle === 'tarlaMax' ? 'free ' : '';
  return describe(
    addons,
    `You have not selected ${free}${missing.join(' and ')} for your ${BUNDLE_NAMES[bundle]} journey(s)`,
    [...withoutSeat, ...withoutMeal],
    withoutSeat.length > 0 ? chooseSeats(withoutSeat, bundle) : chooseMeals(withoutMeal, bundle),
  );
}

/** The first thing that is missing before the traveller may go on to the payment; undefined when all is there. */
export const requiredInfoRemaining = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now = new Date(),
): Gap | undefined =>
  checkGovtFare(addons, addonsFlow, settings, now) ??
  checkWheelChairs(addons, addonsFlow) ??
  checkSeatsTaken(addons, addonsFlow, settings, now) ??
  checkBundleOf(addons, SEAT_MEAL_COMBO_SSR_KEY, checkSeatMealComboAddon(addons, addonsFlow)) ??
  checkBundleOf(addons, TARLA_PLUS_SSR_KEY, checkTarlaPlusComboAddon(addons, addonsFlow, settings, now)) ??
  checkBundleOf(addons, 'tarlaMax', checkTarlaMaxAddons(addons, addonsFlow, settings, now));
