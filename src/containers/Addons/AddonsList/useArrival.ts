/*
 * Waits until both the booking and the add-ons have loaded, then dispatches what `tidyUp` asks for
 * and checks whether a seat is due. A missing special assistance seat goes first; the TarlaMax
 * seats are looked at only if there is none.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '#/containers/App/model/appState';
import { navigation } from '#/platform/navigation';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { tidyUp } from '../model/backOnList';
import { isSpecialAssistanceSeatMissing } from '../model/next/specialAssistance';
import { selectLoadedAddons } from '../model/selectors';
import { beginSubFlow } from '../model/subFlows';
import { areTarlaMaxSeatsDue } from '../model/tarlaMaxCard';

/** Puts the choices in order whenever the traveller comes to the list, and leads on at once to a seat that is due. */
export function useArrival() {
  const store = useStore<AppState>();
  const road = useAddonsRoad();
  const { loading } = useAddons();
  const isReady = !loading.booking && !loading.addons;
  // The effect runs again whenever loading starts and ends anew. This keeps the TarlaMax seat map
  // from being pushed a second time while the list stays mounted.
  const wasSeatMapOpened = useRef(false);

  useEffect(() => {
    const addons = selectLoadedAddons(store.getState());
    if (!isReady || !addons) return;
    for (const action of tidyUp(addons, road)) store.dispatch(action);

    const seatMap = `${road.listPath}/seatmap`;
    if (isSpecialAssistanceSeatMissing(addons, road)) {
      store.dispatch(beginSubFlow('chooseSeats'));
      // Takes the place of the list, so that going back doesn't land on a page that would lead
      // here again.
      navigation.replace(seatMap);
    } else if (!wasSeatMapOpened.current && areTarlaMaxSeatsDue(addons, road)) {
      wasSeatMapOpened.current = true;
      store.dispatch(beginSubFlow('tarlaMax'));
      navigation.push(seatMap);
    }
  }, [isReady]);
}
