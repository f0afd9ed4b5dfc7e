import { isBusinessClass, isCardOpen } from '../cards';
import { checkSeatMealComboAddon } from '../rules/bundles/seatMealCombo';
import { checkIsTMAXFareJourney, checkTarlaMaxAddons } from '../rules/bundles/tarlaMax';
import { isTarlaMaxPaid } from '../rules/bundles/tarlaMaxSold';
import { isOnTarlaMax } from '../rules/bundles/tarlaMaxToggle';
import { checkTarlaPlusComboAddon } from '../rules/bundles/tarlaPlus';
import { isAfterSale } from '../rules/flow';
import { hasSeat, isMember, passengersOnBoard } from '../rules/passengersOnBoard';
import {
  checkForWheelChairSeat,
  checkForWheelChairUnescorteldSSRSeat,
  checkIsWheelChairAdded,
} from '../rules/wheelchair';
import type { AddonsFlow, LoadedAddons } from '../types';
import { isSpecialAssistanceSeatMissing } from './specialAssistance';
import { type NextStep, type Situation, stop, toList } from './step';

const somebodyIsIn = (addons: LoadedAddons, addonsFlow: AddonsFlow, members: LoadedAddons['tarlaMaxAddonPax']) =>
  passengersOnBoard(addons, addonsFlow).some((passenger) => isMember(members, passenger));

/** After the sale only a bundle that is new brings a meal to choose. */
function bringsTarlaMaxMeal(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const members = passengersOnBoard(addons, addonsFlow).filter((passenger) => isOnTarlaMax(addons, passenger));
  if (!isAfterSale(addonsFlow)) return members.length > 0;
  return members.some(
    (place) => !checkIsTMAXFareJourney(addons.currentBooking, place.journeyKey) && !isTarlaMaxPaid(addons, place),
  );
}

const isTarlaMaxWay = ({ subFlow }: LoadedAddons) => subFlow === 'tarlaMax' || subFlow === 'chooseSeats';

export function nextFromSeatMap({ addons, addonsFlow, app, query, now }: Situation): NextStep {
  const everybody = passengersOnBoard(addons, addonsFlow);
  if (isBusinessClass(addons) && !everybody.every(hasSeat)) {
    return stop(
      'businessclass_seat_selection',
      'Please ensure you have selected Business Class seats for all passengers for all segments.',
    );
  }
  if (isSpecialAssistanceSeatMissing(addons, addonsFlow)) {
    return stop(
      'visually_impaired_Selection',
      'You have not selected mandatory seat(s) for your special assistance journey(s).',
    );
  }
  if (addons.subFlow === 'seatMealCombo') {
    if (!checkSeatMealComboAddon(addons, addonsFlow).isSeatSelected) {
      return stop(
        'seatMealCombo_seat_selection',
        'Please ensure you have selected seats for all passengers for Seat + Meal Combo.',
      );
    }
    if (!somebodyIsIn(addons, addonsFlow, addons.seatMealComboAddonSegments)) return toList;
  }
  if (addons.subFlow === 'tarlaPlus' && !somebodyIsIn(addons, addonsFlow, addons.tarlaPlusComboAddonSegments))
    return toList;

  if (isTarlaMaxWay(addons)) {
    if (!checkTarlaMaxAddons(addons, addonsFlow, app.metaInfo, now).isSeatSelected) {
      return stop(
        'tarlamax_seat_selection',
        'You have not selected free seat(s) and meal(s) for your TarlaMax journey(s).',
      );
    }
    const onFirstJourney = everybody.filter(({ journeyKey }) => journeyKey === everybody[0]?.journeyKey);
    if (query.fromWheelChairScreen && !onFirstJourney.every(hasSeat)) {
      return stop('checkin_seat_selection', 'Please select seat(s) for all passengers');
    }
    if (!bringsTarlaMaxMeal(addons, addonsFlow)) return toList;
  }
  return isCardOpen(addons, addonsFlow, 'meals', now) ? { type: 'open', path: 'meals' } : toList;
}

export function nextFromMeals({ addons, addonsFlow, app, now }: Situation): NextStep {
  if (isTarlaMaxWay(addons) && !checkTarlaMaxAddons(addons, addonsFlow, app.metaInfo, now).isMealSelected) {
    return stop(
      'tarlamax_meal_selection',
      'Please ensure you have selected TarlaMax meals for all passengers for all segments.',
    );
  }
  if (addons.subFlow === 'seatMealCombo' && !checkSeatMealComboAddon(addons, addonsFlow).isMealSelected) {
    return stop(
      'seatMealCombo_meal_selection',
      'Please ensure you have selected meals for all passengers for Seat + Meal Combo.',
    );
  }
  if (addons.subFlow === 'tarlaPlus' && !checkTarlaPlusComboAddon(addons, addonsFlow, app.metaInfo).isMealSelected) {
    return stop(
      'tarlaPlus_meal_selection',
      'Please ensure you have selected meals for all passengers for TarlaPlus Combo.',
    );
  }
  return toList;
}

/** Whoever has a wheelchair chooses a seat with it. */
export function nextFromWheelChair({ addons, addonsFlow }: Situation): NextStep {
  if (!checkIsWheelChairAdded(addons, addonsFlow)) {
    return stop(
      'wheel_chair_paxList_collapse',
      'You have not chosen your Type or Reason or Category or Sub-Category for the selected passenger(s).',
    );
  }
  const { hasSelectedSeats, selectedNonEmergencySeats } = checkForWheelChairSeat(addons, addonsFlow);
  const { exitUnescortedSSR, selectedUnEscortedSeat } = checkForWheelChairUnescorteldSSRSeat(addons, addonsFlow);
  const isSeated = hasSelectedSeats && (exitUnescortedSSR ? selectedUnEscortedSeat : selectedNonEmergencySeats);
  return isSeated
    ? toList
    : { type: 'open', path: 'seatmap', subFlow: 'chooseSeats', query: 'fromWheelChairScreen=true' };
}
