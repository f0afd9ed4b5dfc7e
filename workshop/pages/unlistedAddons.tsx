/*
 * Renders the same three add-on cards twice: over a store in which nothing is chosen, and over a
 * second store on which choices have been dispatched. Whenever the `booking` query parameter
 * changes, an effect opens that booking in both stores, reads the loaded add-ons back from the
 * second and dispatches the choices there. The samples wait until this effect has run once. For
 * the second sample a nested `Provider` puts `chosen` in front of the store given to `withApp`, so
 * the same components show the other state.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { Link, useSearchParams } from 'react-router-dom';
import { AddonsContext } from '#/features/Addons/AddonsContext';
import { AddonItem } from '#/features/Addons/AddonsList/AddonItem';
import { AddonsFooter } from '#/features/Addons/Footer';
import { addSSRHotMeals, toggleZeroCancellationTnC } from '#/features/Addons/model/actions';
import { addOnsReducer } from '#/features/Addons/model/reducer';
import { isDrink } from '#/features/Addons/model/rules/meals/drinks';
import { passengersOnBoard } from '#/features/Addons/model/rules/passengersOnBoard';
import { keysOf } from '#/features/Addons/model/rules/tapSteps';
import { selectLoadedAddons } from '#/features/Addons/model/selectors';
import { readTicks, tapTick } from '#/features/Addons/model/ticks';
import type { AddonsFlow, LoadedAddons } from '#/features/Addons/model/types';
import { configureStore } from '#/features/App/store';
import { openAddons, store } from '../openAddons';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const addonsFlow: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };

/** A cover for each way, and a drink on the first flight. */
function chooseAll({ dispatch }: typeof store, addons: LoadedAddons) {
  const [wayOut, wayBack] = addons.currentBooking.journeys;
  // Ticks one cover for one journey. An undefined `journey` takes the default, so a booking
  // without a way back gets both covers on the way out.
  const cover = (type: 'zeroCancellation' | 'tarlaCredit', journey = wayOut) => {
    const ticks = readTicks(addons, addonsFlow, type).flatMap((row) => row.ticks);
    for (const tick of ticks.filter(({ journeyKey }) => journeyKey === journey?.journeyKey)) {
      // A tick can take several actions. They are all worked out from the `addons` passed in, not
      // from the state left by earlier dispatches.
      for (const action of tapTick(addons, addonsFlow, type, tick)) dispatch(action);
    }
  };
  cover('zeroCancellation');
  cover('tarlaCredit', wayBack);
  dispatch(toggleZeroCancellationTnC(true));

  const [place] = passengersOnBoard(addons, addonsFlow);
  const currentLegKey = place?.segment.legs[0]?.legKey ?? '';
  // Meals are nested by segment and then by leg; a gap at any level gives undefined, and then no
  // drink is dispatched.
  const meals = addons.availableSSRs.meals?.[place?.segmentKey ?? '']?.legs?.[currentLegKey]?.ssrs;
  const ssrDetails = meals?.find(isDrink);
  if (place && ssrDetails) dispatch(addSSRHotMeals({ ...keysOf(place), currentLegKey, ssrType: 'meals', ssrDetails }));
}

const chosen = configureStore();
// The reducer is injected at module load, ahead of the effect that opens a booking in this store
// and selects its add-ons.
chosen.inject('addons', addOnsReducer);

function Cards() {
  // Holds the ids that are folded, so the empty list at the start means that all cards are open.
  const [folded, setFolded] = useState<readonly string[]>([]);
  const toggle = (id: string) =>
    setFolded(folded.includes(id) ? folded.filter((other) => other !== id) : [...folded, id]);
  return (['bar', 'zeroCancellation', 'tarlaCredit'] as const).map((id) => (
    <AddonItem key={id} id={id} isUnfolded={!folded.includes(id)} onToggle={() => toggle(id)} />
  ));
}

/** The add-ons that no list offers, for a trip within the country and for one abroad. */
function UnlistedAddons() {
  const [query] = useSearchParams();
  const recordLocator = query.get('booking') ?? 'RETURN';
  // Only tells whether the stores have been filled; it keeps its old value while another booking
  // is being opened, so the samples stay mounted.
  const [shown, setShown] = useState('');
  useEffect(() => {
    for (const page of [store, chosen]) openAddons({ recordLocator, flow: addonsFlow.flow, paid: '' }, page);
    // Has to follow `openAddons`, as the choices are made from the add-ons of the booking just
    // opened.
    const addons = selectLoadedAddons(chosen.getState());
    if (addons) chooseAll(chosen, addons);
    setShown(recordLocator);
  }, [recordLocator]);

  return (
    <AddonsContext value={{ ...addonsFlow, listPath: '/workshop' }}>
      <nav>
        {['RETURN', 'ABROAD'].map((locator) => (
          <Link key={locator} to={`?page=unlistedAddons&booking=${locator}`} style={{ marginRight: 12 }}>
            {locator}
          </Link>
        ))}
      </nav>
      {shown && (
        <Samples width={380}>
          <Sample title="Nothing chosen">
            <Cards />
            <AddonsFooter />
          </Sample>
          <Sample title="Chosen">
            <Provider store={chosen}>
              <Cards />
              <AddonsFooter />
            </Provider>
          </Sample>
        </Samples>
      )}
    </AddonsContext>
  );
}

export default withApp(store, UnlistedAddons);
