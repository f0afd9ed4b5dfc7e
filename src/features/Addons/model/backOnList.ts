/*
 * Puts the traveller's choices in order on the return to the list of add-ons, by building steps
 * and handing them to `playSteps`. An open sub-flow ends first, then combos go that lost their
 * meals or lack a part, and last comes the test that TarlaFlex fares include. Which combos go is
 * decided while the list is built, from the addons given to `tidyUp`; what a step does is worked
 * out when it runs, from the addons it is handed.
 */
import type { Place } from '#/types/addons';
import { getDepartureInstant } from '#/utils/booking/flight';
import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { RT_PCR_SSR_KEY } from '#/utils/booking/ssrCodes';
import { HOUR } from '#/utils/durations';
import { addSSR } from './actions';
import { isComboMealGone } from './rules/bundles/comboMeal';
import { comboOf, paidComboRefusal } from './rules/bundles/comboToggles';
import { checkSeatMealComboAddon } from './rules/bundles/seatMealCombo';
import { checkTarlaPlusComboAddon } from './rules/bundles/tarlaPlus';
import { areMealsKnown, type MealSettings } from './rules/meals/mealMenu';
import { hasOffers } from './rules/offers';
import { flightLabels, passengersOnBoard } from './rules/passengersOnBoard';
import { playSteps, type Step } from './rules/playSteps';
import { giveUpCombo } from './rules/seats/seatTap';
import { keysOf, refuseTap } from './rules/tapSteps';
import { endSubFlow } from './subFlows';
import type { AddonsFlow, LoadedAddons } from './types';

/**
 * One step per holder, so `giveUpCombo` works on the addons handed to that step and not on those
 * the holders were picked from.
 */
const giveUpCombos = (addonsFlow: AddonsFlow, holders: readonly Place[]) =>
  holders.map(
    (holder): Step =>
      (addons) =>
        giveUpCombo(addons, addonsFlow, holder),
  );

/** Nobody pays for a combo whose meals are sold out. */
function dropCombosWithoutMeals(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now: Date,
): readonly Step[] {
  const withoutMeal = [
    ...checkSeatMealComboAddon(addons, addonsFlow).withoutMeal,
    ...checkTarlaPlusComboAddon(addons, addonsFlow, settings, now).withoutMeal,
  ];
  // Lacking a meal isn't enough here: the combo must exist and `isComboMealGone` must confirm it.
  // The others may still choose one.
  const concerned = withoutMeal.filter((passenger) => {
    const combo = comboOf(addons, passenger);
    return combo && isComboMealGone(addons, addonsFlow, passenger, combo, settings, now);
  });
  // The notice below doesn't depend on there being holders, so without this return it would appear
  // with an empty list of flights.
  if (concerned.length === 0) return [];
  const flights = flightLabels(addons, concerned).join(', ');
  return [
    ...giveUpCombos(addonsFlow, concerned),
    () => [refuseTap('combo_sold_out', `None of its meals is left: ${flights}`, 'Your combo was taken off')],
  ];
}

/**
 * A combo without its seat or its meal is given up, where the traveller was about to choose combos. While the offers
 * or the airline's menu are missing there was no meal to choose.
 */
function dropIncompleteCombos(addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings): readonly Step[] {
  // Read while the steps are built: within a step the sub-flow could be over already, because
  // `tidyUp` puts `endSubFlow` first.
  if (addons.subFlow !== 'seatMealCombo' || addonsFlow.flow === 'tripDetailsFlow') return [];
  const { withoutSeat, withoutMeal } = checkSeatMealComboAddon(addons, addonsFlow);
  const incomplete = hasOffers(addons) && areMealsKnown(settings) ? [...withoutSeat, ...withoutMeal] : withoutSeat;
  // Whoever `paidComboRefusal` returns something for keeps the combo, incomplete or not.
  return giveUpCombos(
    addonsFlow,
    incomplete.filter((passenger) => !paidComboRefusal(addons, passenger)),
  );
}

/** Nobody gets the result of a later one in time. */
const LAST_TEST = 7 * HOUR;

/** TarlaFlex fares include a virus test. */
const addIncludedTests =
  (addonsFlow: AddonsFlow, now: Date): Step =>
  (addons) =>
    passengersOnBoard(addons, addonsFlow)
      .filter(({ journey, segment }) => segment === journey.segments[0])
      .filter(({ journeyKey }) =>
        extractTarlaFlexData(addons.currentBooking).tarlaFlexFareJourneys.includes(journeyKey),
      )
      .filter(({ ssrs }) => !ssrs[RT_PCR_SSR_KEY]?.length)
      .filter(
        ({ journey }) => getDepartureInstant(addons.currentBooking, journey).getTime() - now.getTime() >= LAST_TEST,
      )
      .flatMap((place) => {
        // Just the journey's first offer counts, and without one nothing is added. The filters
        // above let through passengers of the first segment who hold no test yet, so a journey of
        // two flights gets one test each. A departure exactly seven hours away still qualifies.
        const offer = addons.availableSSRs.coronaTest?.[place.journeyKey]?.ssrs[0];
        return offer ? addSSR({ ...keysOf(place), ssrType: RT_PCR_SSR_KEY, ssrDetails: offer }) : [];
      });

/** What changes whenever the traveller is on the list of add-ons again. */
export const tidyUp = (addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings, now = new Date()) =>
  playSteps(addons, [
    () => (addons.subFlow ? [endSubFlow(addons.subFlow)] : []),
    ...dropCombosWithoutMeals(addons, addonsFlow, settings, now),
    ...dropIncompleteCombos(addons, addonsFlow, settings),
    addIncludedTests(addonsFlow, now),
  ]);
