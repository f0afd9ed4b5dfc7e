import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { RT_PCR_SSR_KEY } from '#/utils/booking/ssrCodes';
import { addSSR } from './actions';
import { paidComboRefusal, removeCombo } from './rules/bundles/comboToggles';
import { checkSeatMealComboAddon } from './rules/bundles/seatMealCombo';
import type { MealSettings } from './rules/meals/mealMenu';
import { passengersOnBoard } from './rules/passengersOnBoard';
import { playSteps, type Step } from './rules/playSteps';
import { keysOf } from './rules/tapSteps';
import { endSubFlow } from './subFlows';
import type { AddonsFlow, LoadedAddons } from './types';

/** A combo without its seat or its meal is given up, where the traveller was about to choose combos. */
function dropIncompleteCombos(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  settings: MealSettings,
  now: Date,
): readonly Step[] {
  if (addons.subFlow !== 'seatMealCombo' || addonsFlow.flow === 'tripDetailsFlow') return [];
  const { withoutSeat, withoutMeal } = checkSeatMealComboAddon(addons, addonsFlow, settings, now);
  return [...withoutSeat, ...withoutMeal]
    .filter((passenger) => !paidComboRefusal(addons, passenger))
    .map((passenger) => (current) => removeCombo(current, passenger));
}

/** TarlaFlex fares include a virus test. */
const addIncludedTests =
  (addonsFlow: AddonsFlow): Step =>
  (addons) =>
    passengersOnBoard(addons, addonsFlow)
      .filter(({ journey, segment }) => segment === journey.segments[0])
      .filter(({ journeyKey }) =>
        extractTarlaFlexData(addons.currentBooking).tarlaFlexFareJourneys.includes(journeyKey),
      )
      .filter(({ ssrs }) => !ssrs[RT_PCR_SSR_KEY]?.length)
      .flatMap((place) => {
        const offer = addons.availableSSRs.coronaTest?.[place.journeyKey]?.ssrs[0];
        return offer ? addSSR({ ...keysOf(place), ssrType: RT_PCR_SSR_KEY, ssrDetails: offer }) : [];
      });

/** What changes whenever the traveller is on the list of add-ons again. */
export const tidyUp = (addons: LoadedAddons, addonsFlow: AddonsFlow, settings: MealSettings, now = new Date()) =>
  playSteps(addons, [
    () => (addons.subFlow ? [endSubFlow(addons.subFlow)] : []),
    ...dropIncompleteCombos(addons, addonsFlow, settings, now),
    addIncludedTests(addonsFlow),
  ]);
