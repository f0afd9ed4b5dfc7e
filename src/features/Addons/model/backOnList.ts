import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { RT_PCR_SSR_KEY } from '#/utils/booking/ssrCodes';
import { addSSR } from './actions';
import { paidComboRefusal, removeCombo } from './rules/bundles/comboToggles';
import { hasComboMeal } from './rules/bundles/seatMealCombo';
import { hasSeat, isMember, passengersOnBoard } from './rules/passengersOnBoard';
import { playSteps, type Step } from './rules/playSteps';
import { keysOf } from './rules/tapSteps';
import { endSubFlow } from './subFlows';
import type { AddonsFlow, LoadedAddons } from './types';

/** A combo without its seat or its meal is given up, where the traveller was about to choose combos. */
const dropIncompleteCombos = (addons: LoadedAddons, addonsFlow: AddonsFlow): readonly Step[] =>
  addons.subFlow !== 'seatMealCombo' || addonsFlow.flow === 'tripDetailsFlow'
    ? []
    : passengersOnBoard(addons, addonsFlow)
        .filter((passenger) => isMember(addons.seatMealComboAddonSegments, passenger))
        .filter((passenger) => !hasSeat(passenger) || !hasComboMeal(passenger))
        .filter((passenger) => !paidComboRefusal(addons, passenger))
        .map((passenger) => (current) => removeCombo(current, passenger));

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
export const tidyUp = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  playSteps(addons, [
    () => (addons.subFlow ? [endSubFlow(addons.subFlow)] : []),
    ...dropIncompleteCombos(addons, addonsFlow),
    addIncludedTests(addonsFlow),
  ]);
