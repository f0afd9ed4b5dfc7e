/*
 * Decides where the traveller goes from the seat map, the meals and the wheelchair screen. Each
 * function first looks for what is missing on its own screen and refuses or opens the seat map for
 * it; otherwise it leads on to the meals or back to the list. Which bundle is checked depends on
 * the subFlow in the add-ons. The wheelchair screen hands over to the seat map with a query flag,
 * which nextFromSeatMap reads to check those seats again.
 */
import { isBusinessClass, isCardOpen } from '../cards';
import { checkSeatMealComboAddon } from '../rules/bundles/seatMealCombo';
import { checkTarlaMaxAddons } from '../rules/bundles/tarlaMax';
import { checkTarlaPlusComboAddon } from '../rules/bundles/tarlaPlus';
import { chooseMeals, chooseSeats } from '../rules/gap';
import type { Bundle } from '../rules/meals/includedMeals';
import { isBundleMealServed } from '../rules/meals/mealMenu';
import { hasSeat, isMember, passengersOnBoard } from '../rules/passengersOnBoard';
import { checkForWheelChairSeat, checkIsWheelChairAdded } from '../rules/wheelchair';
import type { LoadedAddons } from '../types';
import { askForAssistedSeats, type NextStep, type Situation, stop, toList } from './step';

/** Whether somebody has a meal to choose that comes with the bundle. */
function bringsMeal({ addons, addonsFlow, app, now }: Situation, bundle: Bundle) {
  // The tables of members are chosen by bundle. Belonging to one is not enough: a meal must also
  // be served to that passenger, so a flight without one does not lead to an empty screen.
  const members = {
    tarlaMax: addons.tarlaMaxAddonPax,
    seatMealCombo: addons.seatMealComboAddonSegments,
    tarlaPlus: addons.tarlaPlusComboAddonSegments,
  }[bundle];
  return passengersOnBoard(addons, addonsFlow).some(
    (passenger) => isMember(members, passenger) && isBundleMealServed(addons, addonsFlow, passenger, bundle, app, now),
  );
}

/**
 * 'chooseSeats' counts as well, so whoever was sent to the seat map for a missing seat passes the
 * TarlaMax checks too.
 */
const isTarlaMaxWay = ({ subFlow }: LoadedAddons) => subFlow === 'tarlaMax' || subFlow === 'chooseSeats';

export function nextFromSeatMap(situation: Situation): NextStep {
  const { addons, addonsFlow, app, query, now } = situation;
  const unseated = passengersOnBoard(addons, addonsFlow).filter((passenger) => !hasSeat(passenger));
  // In business class a seat is required of everyone on board, before any rule of a bundle is
  // looked at.
  if (isBusinessClass(addons) && unseated.length > 0) {
    return stop(
      'businessclass_seat_selection',
      'Please ensure you have selected Business Class seats for all passengers for all segments.',
      chooseSeats(unseated),
    );
  }
  // Without a subFlow here, unlike from the list, where one is given.
  const assistedSeats = askForAssistedSeats(situation);
  if (assistedSeats) return assistedSeats;
  if (addons.subFlow === 'seatMealCombo') {
    const { withoutSeat } = checkSeatMealComboAddon(addons, addonsFlow);
    if (withoutSeat.length > 0) {
      return stop(
        'seatMealCombo_seat_selection',
        'Please ensure you have selected seats for all passengers for Seat + Meal Combo.',
        chooseSeats(withoutSeat),
      );
    }
    // Seats are complete at this point. If the combo brings a meal to choose, control falls
    // through to the last line, which still depends on whether the meals card is open.
    if (!bringsMeal(situation, 'seatMealCombo')) return toList;
  }
  // No seat is demanded for TarlaPlus here; only the need for a meal decides.
  if (addons.subFlow === 'tarlaPlus' && !bringsMeal(situation, 'tarlaPlus')) return toList;

  if (isTarlaMaxWay(addons)) {
    const { withoutSeat } = checkTarlaMaxAddons(addons, addonsFlow, app, now);
    if (withoutSeat.length > 0) {
      return stop(
        'tarlamax_seat_selection',
        'You have not selected free seat(s) and meal(s) for your TarlaMax journey(s).',
        chooseSeats(withoutSeat),
      );
    }
    // Checked only if the traveller came from the wheelchair screen, which sets this flag in
    // nextFromWheelChair. Otherwise the list is empty and the step is passed.
    const inWheelChairs = query.fromWheelChairScreen ? checkForWheelChairSeat(addons, addonsFlow).withoutSeat : [];
    if (inWheelChairs.length > 0) {
      return stop(
        'checkin_seat_selection',
        'Please select seat(s) for all passengers with a wheelchair',
        chooseSeats(inWheelChairs),
      );
    }
    if (!bringsMeal(situation, 'tarlaMax')) return toList;
  }
  // Reached without a bundle's subFlow, or with one whose meal is still to be chosen.
  return isCardOpen(addons, addonsFlow, 'meals', now) ? { type: 'open', path: 'meals' } : toList;
}

/** The meals of the bundle from whose card the screen was opened, and what is said where one is missing. */
function checkMeals({ addons, addonsFlow, app, now }: Situation) {
  // Follows the same test as the seat map, so 'chooseSeats' is held to the TarlaMax meals as well.
  if (isTarlaMaxWay(addons)) {
    return {
      bundle: 'tarlaMax',
      ...checkTarlaMaxAddons(addons, addonsFlow, app, now),
      id: 'tarlamax_meal_selection',
      message: 'Please ensure you have selected TarlaMax meals for all passengers for all segments.',
    } as const;
  }
  if (addons.subFlow === 'seatMealCombo') {
    return {
      bundle: 'seatMealCombo',
      ...checkSeatMealComboAddon(addons, addonsFlow),
      id: 'seatMealCombo_meal_selection',
      message: 'Please ensure you have selected meals for all passengers for Seat + Meal Combo.',
    } as const;
  }
  if (addons.subFlow === 'tarlaPlus') {
    return {
      bundle: 'tarlaPlus',
      ...checkTarlaPlusComboAddon(addons, addonsFlow, app, now),
      id: 'tarlaPlus_meal_selection',
      message: 'Please ensure you have selected meals for all passengers for TarlaPlus Combo.',
    } as const;
  }
  // Without a bundle no meal is required, and nextFromMeals leads to the list.
  return undefined;
}

/** Nobody is kept where there is nothing to choose. */
export function nextFromMeals(situation: Situation): NextStep {
  const { addons, addonsFlow, app, now } = situation;
  const check = checkMeals(situation);
  // Uses the same test as bringsMeal. If two passengers lack a meal and one of them is served
  // none, the refusal names the other alone; if neither is served, both may go on.
  const hungry = check?.withoutMeal.filter((passenger) =>
    isBundleMealServed(addons, addonsFlow, passenger, check.bundle, app, now),
  );
  return check && hungry?.length ? stop(check.id, check.message, chooseMeals(hungry)) : toList;
}

/** A wheelchair comes with the choice of a seat. */
export function nextFromWheelChair({ addons, addonsFlow }: Situation): NextStep {
  // The details of the wheelchair come before its seat: while they are incomplete, no seat is
  // asked for.
  const unexplained = checkIsWheelChairAdded(addons, addonsFlow);
  if (unexplained.length > 0) {
    return stop(
      'wheel_chair_paxList_collapse',
      'You have not chosen your Type or Reason or Category or Sub-Category for the selected passenger(s).',
      { ...chooseSeats(unexplained), path: 'wheelChair' },
    );
  }
  // A seat that is reported in atExit is treated like a missing one: the passenger is sent to
  // choose again.
  const { withoutSeat, atExit } = checkForWheelChairSeat(addons, addonsFlow);
  const unseated = [...withoutSeat, ...atExit];
  // Opens the seat map without a refusal. The subFlow 'chooseSeats' and the query belong together:
  // the seat map reads the flag only on the TarlaMax way, which this subFlow selects.
  return unseated.length > 0
    ? { type: 'open', ...chooseSeats(unseated, 'chooseSeats'), query: 'fromWheelChairScreen=true' }
    : toList;
}
