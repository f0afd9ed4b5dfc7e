/*
 * Waits until both the booking and the add-ons are loaded, then dispatches what tidyUp asks for
 * and checks whether a seat map has to open. The callback reads the store itself, so it works on
 * the state of that moment.
 */
import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { useOnChange } from '#/utils/useOnChange';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { tidyUp } from '../model/backOnList';
import { chooseSeats } from '../model/rules/gap';
import { areMealsKnown } from '../model/rules/meals/mealMenu';
import { withoutAssistedSeat } from '../model/rules/specialAssistance';
import { selectLoadedAddons } from '../model/selectors';
import { areTarlaMaxSeatsDue } from '../model/tarlaMaxCard';
import { useAddonScreens } from '../useAddonScreens';

/** Puts the choices in order whenever the traveller comes to the list, and leads on at once to a seat that is due. */
export function useArrival() {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  const { loading } = useAddons();
  const isReady = !loading.booking && !loading.addons;
  const isMenuKnown = useSelector(({ app }: AppState) => areMealsKnown(app));
  const openScreen = useAddonScreens();
  const wasSeatMapOpened = useRef(false);

  // The menu is watched as well, since it may become known after the rest. A change of the menu
  // alone can therefore run this early, which is why isReady is tested again inside.
  useOnChange([isReady, isMenuKnown], () => {
    const addons = selectLoadedAddons(store.getState());
    if (!isReady || !addons) return;
    for (const action of tidyUp(addons, addonsFlow, store.getState().app)) store.dispatch(action);

    const assisted = withoutAssistedSeat(addons, addonsFlow);
    // Seats for assisted passengers take precedence; those of the bundle are looked at when none
    // of these is due.
    if (assisted.length > 0) openScreen(chooseSeats(assisted, 'chooseSeats'), navigation.replace);
    else if (!wasSeatMapOpened.current && areTarlaMaxSeatsDue(addons, addonsFlow)) {
      // A ref lasts across renders without causing one, so a traveller who comes back without
      // choosing is not sent to the bundle's seat map again while this hook stays mounted.
      wasSeatMapOpened.current = true;
      openScreen({ path: 'seatmap', subFlow: 'tarlaMax' });
    }
  });
}
