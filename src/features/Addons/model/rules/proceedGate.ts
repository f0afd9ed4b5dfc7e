import type { AddonType } from '#/types/addons';
import type { MetaInfo } from '#/types/config';
import { isGovtBooking } from '#/utils/booking/productClasses';
import { SEAT_MEAL_COMBO_SSR_KEY, TARLA_PLUS_SSR_KEY, WHEEL_CHAIR_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { type BundleCheck, isComplete } from './bundles/bundleCheck';
import { checkSeatMealComboAddon } from './bundles/seatMealCombo';
import { checkTarlaMaxAddons } from './bundles/tarlaMax';
import { checkTarlaPlusComboAddon } from './bundles/tarlaPlus';
import { passengersOnBoard } from './passengersOnBoard';
import { isBarredFromExits } from './seats/cabin';
import { AT_EXIT, isEmergencySeat } from './seats/exitRow';
import { isSeatOpen } from './seats/seatTabs';
import { checkGovtRequiredAddons } from './specialFares';
import { checkForWheelChairSeat, checkForWheelChairUnescorteldSSRSeat, checkIsWheelChairAdded } from './wheelchair';

/** What keeps the traveller from going on. */
interface ProceedGateResult {
  readonly errorMsg: string;
  /** The add-on concerned. */
  readonly type?: AddonType | 'tarlaMax';
  /** With TarlaMax: all seats are there, a meal is missing. */
  readonly isTarlaMaxSeatSelected?: boolean;
}

type Answer = ProceedGateResult | undefined;

function checkGovtFare(addons: LoadedAddons, addonsFlow: AddonsFlow, now: Date): Answer {
  const { currentBooking } = addons;
  if (!isGovtBooking(currentBooking)) return undefined;
  const { isMealSelected, isPaxSeatSelected } = checkGovtRequiredAddons(addons, addonsFlow, now);
  return isMealSelected && isPaxSeatSelected
    ? undefined
    : { errorMsg: 'You have not selected a free meal or seat for your Govt. Emp. fare.' };
}

function checkWheelChairs(addons: LoadedAddons, addonsFlow: AddonsFlow): Answer {
  const refuse = (errorMsg: string): Answer => ({ errorMsg, type: WHEEL_CHAIR_SSR_KEY });

  if (!checkIsWheelChairAdded(addons, addonsFlow)) {
    return refuse('You have not chosen your Type or Reason or Category or Sub-Category for the selected passenger(s).');
  }
  if (!checkForWheelChairSeat(addons, addonsFlow).hasSelectedSeats) {
    return refuse('You have not chosen seats for Wheel Chair user');
  }
  return checkForWheelChairUnescorteldSSRSeat(addons, addonsFlow).selectedUnEscortedSeat
    ? undefined
    : refuse('You have opted Unescorted allowed seat please change your seat ');
}

/** Whoever took the seat may have got an infant or a wheelchair after it. */
const checkExitSeats = (addons: LoadedAddons, addonsFlow: AddonsFlow): Answer =>
  passengersOnBoard(addons, addonsFlow)
    .filter(isSeatOpen)
    .some((passenger) => isEmergencySeat(passenger.seat) && isBarredFromExits(addons, passenger))
    ? { errorMsg: AT_EXIT }
    : undefined;

function describeGaps(
  { isSeatSelected, isMealSelected, unfullfilledSegments }: BundleCheck,
  product: string,
  free = '',
) {
  const missing = [isSeatSelected ? [] : 'seat(s)', isMealSelected ? [] : 'meal(s)'].flat().join(' and ');
  return `You have not selected ${free}${missing} for your ${product} journey(s): ${unfullfilledSegments.join(', ')}`;
}

function checkCombos(addons: LoadedAddons, addonsFlow: AddonsFlow, metaInfo: MetaInfo): Answer {
  const combo = checkSeatMealComboAddon(addons, addonsFlow);
  if (!isComplete(combo)) {
    return { errorMsg: describeGaps(combo, 'Seat + Meal Combo'), type: SEAT_MEAL_COMBO_SSR_KEY };
  }
  const tarlaPlus = checkTarlaPlusComboAddon(addons, addonsFlow, metaInfo);
  return isComplete(tarlaPlus)
    ? undefined
    : { errorMsg: describeGaps(tarlaPlus, 'TarlaPlus Combo'), type: TARLA_PLUS_SSR_KEY };
}

function checkTarlaMax(addons: LoadedAddons, addonsFlow: AddonsFlow, metaInfo: MetaInfo, now: Date): Answer {
  const bundle = checkTarlaMaxAddons(addons, addonsFlow, metaInfo, now);
  if (isComplete(bundle)) return undefined;
  return {
    errorMsg: describeGaps(bundle, 'TarlaMax', 'free '),
    type: 'tarlaMax',
    isTarlaMaxSeatSelected: bundle.isSeatSelected,
  };
}

/** The first thing that is missing before the traveller may go on to the payment; undefined when all is there. */
export const requiredInfoRemaining = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  metaInfo: MetaInfo,
  now = new Date(),
): Answer =>
  checkGovtFare(addons, addonsFlow, now) ??
  checkWheelChairs(addons, addonsFlow) ??
  checkExitSeats(addons, addonsFlow) ??
  checkCombos(addons, addonsFlow, metaInfo) ??
  checkTarlaMax(addons, addonsFlow, metaInfo, now);
