/*
 * Turns the user's answers into insurance actions and holds the one piece of local state, whether
 * the eligibility question is open. On opening it records a decline unless the insurance is
 * already opted. Adding first refreshes the travellers, then either opts in at once or opens the
 * question, whose two answers both end in the same helper.
 */
import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { useOnChange } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { optInsurance, setTravellersDobInsurance } from '../model/actions';
import { readTravellers } from '../model/rules/insurance/insuredTravellers';
import { selectLoadedAddons } from '../model/selectors';

/**
 * The ids are the option numbers that the card compares with activeOptionId.
 */
const ADDED = { opt: true, id: 1 };
export const DECLINED = { opt: false, id: 2 };

/** Adds the insurance or declines it, and asks first where it would leave somebody out. */
export function useInsuranceChoice() {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const { currentBooking, insurance, travellersDobList } = useAddons();
  const addonsFlow = useAddonsFlow();
  const [isAsking, setAsking] = useState(false);

  useOnOpening(() => {
    if (!insurance.opt) dispatch(optInsurance(DECLINED));
  });

  // The price depends on the travellers' ages, which are not kept with the choice.
  const lacksTravellers = insurance.opt && insurance.totalPax === 0;

  // Fills the travellers in again when the insurance is opted but counts nobody, for instance when
  // the card opens with a choice made earlier.
  useOnChange([lacksTravellers], () => {
    if (lacksTravellers)
      dispatch(setTravellersDobInsurance(readTravellers(currentBooking, addonsFlow, travellersDobList)));
  });

  // Works from the store's current state and does nothing while the addons aren't loaded.
  const add = () => {
    const addons = selectLoadedAddons(store.getState());
    if (!addons) return;
    const { eligiblePax, totalPax, isInfantLessThanEligibleAge } = addons.insurance;
    const isAgeDecisive = addons.currentBooking.flags.isInternational.booking || isInfantLessThanEligibleAge;
    dispatch(setTravellersDobInsurance(readTravellers(addons.currentBooking, addonsFlow, addons.travellersDobList)));
    // On an international trip with 4 travellers of whom 3 are eligible, the question opens. On a
    // domestic trip with the same counts it opens only if isInfantLessThanEligibleAge is set;
    // otherwise the insurance is added directly.
    if (isAgeDecisive && totalPax !== eligiblePax) setAsking(true);
    else dispatch(optInsurance(ADDED));
  };

  // Closes the question before the choice is stored, for YES and NO alike.
  const answer = (choice: typeof ADDED) => {
    setAsking(false);
    dispatch(optInsurance(choice));
  };

  return {
    isAsking,
    add,
    decline: () => dispatch(optInsurance(DECLINED)),
    confirm: () => answer(ADDED),
    refuse: () => answer(DECLINED),
  };
}
