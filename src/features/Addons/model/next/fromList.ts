/*
 * Decides what happens when the traveller leaves the list of add-ons. nextFromList asks the rules
 * one after another and returns the first step that one of them gives: a refusal, a question or a
 * screen to open. If all are silent, the choices can be booked. The rules keep no state; what was
 * answered before comes in with the situation, and each call starts again from the first rule. An
 * answered question therefore stays quiet only because its rule looks at the answers.
 */
import { getAddonsInsuranceTotal, getInsuranceTotal } from '#/utils/booking/insurance';
import { isAnyPassengerHasSelectedSeatinCheckInFlow } from '#/utils/booking/seats';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { checkPromocode } from '#/utils/booking/vouchers';
import { notice } from '#/utils/errorItem';
import { autoCheckInOption } from '../autoCheckIn';
import { isAutoCheckInChosen, isCardChosen, isCardOpen } from '../cards';
import { comboOf, paidComboRefusal } from '../rules/bundles/comboToggles';
import { hasComboMeal } from '../rules/bundles/seatMealCombo';
import { isTarlaMaxPaid } from '../rules/bundles/tarlaMaxSold';
import { isOnTarlaMax } from '../rules/bundles/tarlaMaxToggle';
import { chooseMeals, chooseSeats } from '../rules/gap';
import { areMealsKnown } from '../rules/meals/mealMenu';
import { hasOffers } from '../rules/offers';
import { flightLabels, hasSeat, type PassengerOnBoard, passengersOnBoard } from '../rules/passengersOnBoard';
import { requiredInfoRemaining } from '../rules/proceedGate';
import { checkTarlaFlexMeals } from '../rules/specialFares';
import { askForAssistedSeats, type NextStep, type Situation, stop } from './step';

/**
 * Undefined means that the rule has no objection and the next one is asked.
 */
type Rule = (situation: Situation) => NextStep | undefined;

const flexMeals: Rule = ({ addons, addonsFlow, app, now }) => {
  // The passengers still owed a meal serve twice: their flights are named in the message, and the
  // remedy leads to the meals of these same passengers.
  const hungry = checkTarlaFlexMeals(addons, addonsFlow, app, now);
  const flights = flightLabels(addons, hungry).join(', ');
  return hungry.length > 0
    ? stop(
        'special_seat_meal_selection',
        `You have not selected free meal(s) for your TarlaFlex journey(s): ${flights}`,
        chooseMeals(hungry, 'hotMeals'),
      )
    : undefined;
};

/**
 * The seat map asks the same without a subFlow; from the list, 'chooseSeats' is passed, which the
 * seat map treats like the way of TarlaMax.
 */
const assistedSeats: Rule = (situation) => askForAssistedSeats(situation, 'chooseSeats');

/**
 * Only the airline's settings tell which meals belong to a bundle, and only its offers which of them are left: without
 * them it would be sold without one.
 */
const bundleMeals: Rule = ({ addons, addonsFlow, app }) => {
  // Read once, since it holds for all passengers alike.
  const isMenuKnown = areMealsKnown(app);
  const isMealUnknown = (place: PassengerOnBoard) => {
    // A combo that is already paid is not held up: paidComboRefusal then returns something, and
    // hasCombo is false.
    const hasCombo = comboOf(addons, place) && !paidComboRefusal(addons, place);
    const hasMax = isOnTarlaMax(addons, place) && !isTarlaMaxPaid(addons, place);
    // A passenger who has the meal passes. Otherwise an unpaid combo needs both the menu and the
    // offers, while TarlaMax needs the menu alone. With a known menu but no offers, the combo is
    // stopped and TarlaMax goes on.
    return !hasComboMeal(place) && ((hasCombo && !(isMenuKnown && hasOffers(addons))) || (hasMax && !isMenuKnown));
  };
  return passengersOnBoard(addons, addonsFlow).some(isMealUnknown)
    ? stop('bundle_meals_missing', 'The meals of your bundle could not be loaded yet. Please try again in a moment.')
    : undefined;
};

/** Bundles, wheelchairs and fares that ask for a choice. Whoever has the seat of TarlaMax goes on to its meal. */
const gate: Rule = ({ addons, addonsFlow, app, now }) => {
  // Runs after bundleMeals, so a menu that is not loaded is reported as such before a choice of
  // meal is demanded.
  const gap = requiredInfoRemaining(addons, addonsFlow, app, now);
  if (!gap) return undefined;
  const { errorMsg, remedy } = gap;
  // The one gap that is not refused is a missing TarlaMax meal: its screen opens at once, without
  // a message. The other gaps give their message, with the remedy if there is one.
  return remedy?.path === 'meals' && remedy.subFlow === 'tarlaMax'
    ? { type: 'open', ...remedy }
    : stop('special_seat_meal_selection', errorMsg, remedy);
};

/** At check-in each passenger chooses a seat, or lets the airline choose one. */
const checkinSeats: Rule = ({ addons, addonsFlow, app, answers, now }) => {
  if (addonsFlow.flow !== 'webCheckInFlow' || isSodOrEltBooking(addons.currentBooking)) return undefined;
  const isAuto = isAutoCheckInChosen(addons, addonsFlow);
  // A passenger is settled by a seat or by automatic check-in on that journey, so one person can
  // be open on one journey and settled on another.
  const unseated = passengersOnBoard(addons, addonsFlow).filter(
    (passenger) => !hasSeat(passenger) && !addons.isAutoCheckInOptionSelected[passenger.journeyKey],
  );
  const hasAnySeat = isAnyPassengerHasSelectedSeatinCheckInFlow(addonsFlow.checkinJourneys, addons.selectedSeats);
  // The question comes up when automatic check-in is chosen, even if everyone has a seat, or when
  // nobody has one. With one seat among three passengers and no automatic check-in, it is skipped
  // and the other two are sent to the seat map below.
  if (!answers.isSeatPromptAnswered && (isAuto || !hasAnySeat)) {
    if (isAuto) return { type: 'ask', question: 'seatDespiteAutoCheckin' };
    const autoCheckIn = autoCheckInOption(addons, addonsFlow, app.metaInfo, now);
    // Automatic check-in is suggested only while it is open; otherwise a question would offer a
    // way that does not exist, so the traveller must choose seats.
    return autoCheckIn && !autoCheckIn.isClosed
      ? { type: 'ask', question: 'seat' }
      : stop(
          'checkin_seat_selection',
          'Please select your seat(s) here: they can’t be assigned automatically.',
          chooseSeats(unseated, 'chooseSeats'),
        );
  }
  // Answering the question does not waive this check: it still holds back those with neither a
  // seat nor automatic check-in.
  return unseated.length === 0
    ? undefined
    : stop('checkin_seat_selection', 'Please select your seat(s)', chooseSeats(unseated, 'chooseSeats'));
};

/** In a new booking the terms are accepted with the insurance, and not without it. */
const zeroCancellationTerms: Rule = ({ addons, addonsFlow }) => {
  const isChosen = isCardChosen(addons, addonsFlow, 'zeroCancellation');
  // The two flags must agree. Chosen without accepted terms gives the first message below,
  // accepted terms without a passenger the second; both or neither pass. Other flows are not
  // checked.
  if (addonsFlow.flow !== 'bookingFlow' || isChosen === addons.isZeroCancellationTnCChecked) return undefined;
  const title = 'Zero Cancellation Error';
  const reason = isChosen
    ? {
        id: 'zero_cancellation_tnc_not_checked',
        description: 'Please accept the Terms & Conditions of Zero cancellation before proceeding',
      }
    : {
        id: 'zero_cancellation_no_user_selected',
        description: 'Please select at least one passenger before proceeding with Zero Cancellation',
      };
  return { type: 'refuse', reason: notice(reason.id, reason.description, { title, duration: 7000 }) };
};

const insuredBirthDates: Rule = ({ addons, app: { featureConfig } }) => {
  // International and domestic trips have switches of their own, and the general one turns off
  // both. Where insurance is off, birth dates are not asked for, even if it is still marked as
  // chosen.
  const isInsuranceOff = addons.currentBooking.flags.isInternational.booking
    ? featureConfig.disableInternationalInsurance
    : featureConfig.disableDomesticInsurance;
  const isAsked = !featureConfig.disableInsurance && !isInsuranceOff && addons.insurance.opt;
  // One traveller with a null date is enough to stop, whoever it is.
  return isAsked && addons.travellersDobList.some(({ dob }) => dob === null)
    ? stop(
        'travel_insurence_dob_validations',
        'Please fill the Date of births for all travellers in case you want to opt Travel Insurance.',
      )
    : undefined;
};

/** The total would leave it out. */
const insurancePrice: Rule = ({ addons: { currentBooking, insurance } }) => {
  const isAbroad = currentBooking.flags.isInternational.booking;
  // A price in the booking or one among the add-ons will do. With 0 in both, the insurance counts
  // as unpriced.
  const isKnown =
    getInsuranceTotal(currentBooking) > 0 || getAddonsInsuranceTotal(currentBooking, isAbroad, insurance) > 0;
  // With no eligible passenger there is nothing to price, and the rule stays silent.
  return insurance.opt && insurance.eligiblePax > 0 && !isKnown
    ? stop(
        'travel_insurance_price',
        'The price of your travel insurance could not be loaded. Please choose it again, or go on without it.',
      )
    : undefined;
};

const modification: Rule = ({ addonsFlow, answers }) =>
  addonsFlow.flow === 'modificationFlow' && !answers.isModificationConfirmed
    ? { type: 'ask', question: 'modification' }
    : undefined;

/** Once in a new booking, guests and members without a club are offered TarlaMax. */
const campaign: Rule = ({ addons, addonsFlow, app, answers, now }) => {
  const seated = passengersOnBoard(addons, addonsFlow).filter(hasSeat);
  // The length is tested because every() is true for an empty list: without it, a booking with no
  // seats would count as having TarlaMax throughout.
  const hasTarlaMax = seated.length > 0 && seated.every((place) => isOnTarlaMax(addons, place));
  // The count must be exactly 0. While it is undefined, the campaign is not shown.
  const isOffered =
    answers.campaignCount === 0 &&
    addonsFlow.flow === 'bookingFlow' &&
    !hasTarlaMax &&
    isCardOpen(addons, addonsFlow, 'tarlaMax', now) &&
    !app.currentUserInfo.clubInfo?.clubName &&
    !checkPromocode(addons.currentBooking);
  return isOffered ? { type: 'ask', question: 'campaign' } : undefined;
};

/**
 * The order is the precedence. Gaps and errors come before the two questions at the end, so nobody
 * confirms a modification or sees the campaign while something is still missing. Moving a rule
 * changes which message is seen first.
 */
const RULES = [
  flexMeals,
  assistedSeats,
  bundleMeals,
  gate,
  checkinSeats,
  zeroCancellationTerms,
  insuredBirthDates,
  insurancePrice,
  modification,
  campaign,
];

/** The first thing that is missing or to be asked; the booking when there is none. */
export function nextFromList(situation: Situation): NextStep {
  // Stops at the first step, so later rules are not evaluated and a traveller meets one demand at
  // a time.
  for (const rule of RULES) {
    const step = rule(situation);
    if (step) return step;
  }
  return { type: 'book' };
}
