/*
 * Hosts the wheelchair form and the country list as two routes that share one passenger strip and
 * one change function. The strip gives the place to draw, while change reads the store and the
 * selection anew, lets a rule decide and dispatches the resulting actions. As the strip lives
 * above the routes, both work on the same selection.
 */
import { useStore } from 'react-redux';
import { Route, Routes } from 'react-router';
import type { AppState } from '#/features/App/model/appState';
import { AddonScreen } from '../AddonScreen';
import { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { placeOf } from '../model/paxStrip';
import { type Change, wheelChairTabs } from '../model/rules/wheelchairChoice';
import { isLoaded, selectLoadedAddons } from '../model/selectors';
import { usePageLoadEvent } from '../usePageLoadEvent';
import { ContactCountry } from './ContactCountry';
import { WheelChairForm } from './WheelChairForm';

const WIDE_TEXTS = { title: 'Wheel Chair', subTitle: 'Select a passenger to add a wheelchair', add: 'Add' };

/** A wheelchair at the airport for each passenger, journey by journey. */
export default function WheelChair() {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  const { currencyCode } = useAddons().currentBooking;
  const strip = usePaxStrip((state) => (isLoaded(state) ? wheelChairTabs(state, addonsFlow) : []));
  usePageLoadEvent('Wheel Chair Page');

  // The rule runs once on a single reading of the add-ons, before the first action is dispatched.
  // If nobody is selected or nothing is loaded, the input is dropped.
  const change: Change = (decide) => {
    const addons = selectLoadedAddons(store.getState());
    const selected = strip.readSelected();
    if (!addons || !selected) return;
    for (const action of decide(addons, placeOf(selected))) store.dispatch(action);
  };

  const place = strip.selected && placeOf(strip.selected);
  const screen = (
    <AddonScreen
      strip={strip}
      title="Please select sector, passengers below and their wheel chair"
      wide={WIDE_TEXTS}
      currencyCode={currencyCode}
    >
      {place && <WheelChairForm place={place} change={change} />}
    </AddonScreen>
  );
  // The router ranks the fixed path above "*", whatever their order. Without a selected place the
  // country route does not exist, and its address shows the screen instead.
  return (
    <Routes>
      {place && <Route path="countrySelection" element={<ContactCountry place={place} change={change} />} />}
      <Route path="*" element={screen} />
    </Routes>
  );
}
