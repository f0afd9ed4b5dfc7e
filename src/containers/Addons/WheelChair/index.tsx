import { useStore } from 'react-redux';
import type { AppState } from '#/containers/App/model/appState';
import type { Place } from '#/types/addons';
import { AddonScreen } from '../AddonScreen';
import { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { placeOf } from '../model/paxStrip';
import { wheelChairTabs } from '../model/rules/wheelchairChoice';
import { isLoaded, selectLoadedAddons } from '../model/selectors';
import type { LoadedAddons } from '../model/types';
import { usePageLoadEvent } from '../usePageLoadEvent';
import { WheelChairForm } from './WheelChairForm';

const WIDE_TEXTS = { title: 'Wheel Chair', subTitle: 'Select a passenger to add a wheelchair', add: 'Add' };

/** A wheelchair at the airport for each passenger, journey by journey. */
export default function WheelChair() {
  const store = useStore<AppState>();
  const road = useAddonsRoad();
  const { currencyCode } = useAddons().currentBooking;
  const strip = usePaxStrip((state) => (isLoaded(state) ? wheelChairTabs(state, road) : []));
  usePageLoadEvent('Wheel Chair Page');

  const change = (decide: (addons: LoadedAddons, place: Place) => readonly { readonly type: string }[]) => {
    const addons = selectLoadedAddons(store.getState());
    const selected = strip.readSelected();
    if (!addons || !selected) return;
    for (const action of decide(addons, placeOf(selected))) store.dispatch(action);
  };

  return (
    <AddonScreen
      strip={strip}
      title="Please select sector, passengers below and their wheel chair"
      wide={WIDE_TEXTS}
      currencyCode={currencyCode}
    >
      {strip.selected && <WheelChairForm place={placeOf(strip.selected)} change={change} />}
    </AddonScreen>
  );
}
