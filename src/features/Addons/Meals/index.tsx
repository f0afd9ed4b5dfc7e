/*
 * Runs the meal selection screen: the passenger strip chooses a place, MealList shows its meals,
 * and a tap returns here to be turned into store actions. mealTap decides what a tap means and
 * whether the selection should move on, while this component carries that out. If the bundles that
 * allowed the meals disappear, it goes back to the addons list.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import type { SsrOffer } from '#/types/addons';
import { useOnChange } from '#/utils/useOnChange';
import { AddonScreen } from '../AddonScreen';
import { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { placeOf, type SelectedPassenger } from '../model/paxStrip';
import { areMealsForLegs, type MealPlace } from '../model/rules/meals/heldMeals';
import { mealTabs } from '../model/rules/meals/mealTabs';
import { type MealStep, mealTap } from '../model/rules/meals/mealTap';
import { isLoaded, selectLoadedAddons } from '../model/selectors';
import { usePageLoadEvent } from '../usePageLoadEvent';
import { MealList } from './MealList';

const WIDE_TEXTS = {
  title: 'Select Meals',
  subTitle: 'You can add multiple meals per passenger.',
  add: 'Select Meal',
};

/**
 * The legKey is undefined for a meal that comes with a bundle, and MealList relies on that to
 * choose the toggle.
 */
const mealPlaceOf = (selected: SelectedPassenger): MealPlace => ({
  ...placeOf(selected),
  legKey: selected.currentLegKey,
});

/** Meals and drinks for each passenger, leg by leg, or the one meal that comes with a bundle. */
export default function Meals() {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  const addons = useAddons();
  // Before the addons are loaded there are no tabs, as mealTabs needs the loaded state.
  const strip = usePaxStrip((state) => (isLoaded(state) ? mealTabs(state, addonsFlow) : []));
  // Kept here because MealList is mounted anew for each place; the VEG choice therefore carries
  // over to the next passenger.
  const [isVeg, setIsVeg] = useState(false);
  usePageLoadEvent('Hot Meals Page');

  // A reload takes back the seats that were not booked yet, and the bundles with them.
  const isBundleGone = strip.tabs.length === 0 && !areMealsForLegs(addons);

  // An empty strip alone isn't enough: where meals are sold by leg, the screen stays open without
  // tabs.
  useOnChange([isBundleGone], () => {
    if (isBundleGone) navigation.backTo(addonsFlow.listPath);
  });

  const onMealTap = (offer: SsrOffer, step?: MealStep) => {
    // Both the addons and the selection are read at the time of the tap, so quick taps in a row
    // each build on the result of the one before.
    const current = selectLoadedAddons(store.getState());
    const selected = strip.readSelected();
    if (!selected || !current) return;
    const { actions, moveAfter } = mealTap(current, addonsFlow, mealPlaceOf(selected), offer, step);
    // The actions go out in the order mealTap gives them, and the selection moves afterwards, so
    // the meal is stored before the strip turns to the next passenger.
    for (const action of actions) store.dispatch(action);
    if (moveAfter) strip.moveSelectionToNextPassenger(moveAfter);
  };

  // The joined values of the place form the list's key, so a change of passenger, journey or leg
  // starts a new MealList with its category reset.
  const place = strip.selected && mealPlaceOf(strip.selected);
  return (
    <AddonScreen
      strip={strip}
      title="Please select meals for the passengers."
      wide={WIDE_TEXTS}
      currencyCode={addons.currentBooking.currencyCode}
    >
      {place && (
        <MealList
          key={Object.values(place).join()}
          place={place}
          isVeg={isVeg}
          onVegToggle={setIsVeg}
          onMealTap={onMealTap}
        />
      )}
    </AddonScreen>
  );
}
