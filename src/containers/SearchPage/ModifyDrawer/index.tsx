/*
 * Shows the search form in a window over the results, so the search can be changed in place. The
 * store says whether the window is open, and the results' context supplies the way to close it. A
 * submitted search goes to startSearch together with the store and openResults, which leads to the
 * new results.
 */
import { useSelector, useStore } from 'react-redux';
import { ModifySearchWindow } from '#/AppComponents/ModifySearchWindow';
import { SearchForm } from '#/AppComponents/SearchForm';
import { startSearch } from '#/AppComponents/SearchForm/startSearch';
import { setModifyDrawerState } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { selectIsDrawerOpen, selectIsLoggedIn } from '#/containers/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { useFlightResults } from '../FlightResultsContext';

/** Changes the search without a way back to the home screen. */
export function ModifyDrawer() {
  const { closeModifyDrawer } = useFlightResults();
  const store = useStore<AppState>();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  // Pushes the address, so the results of the former search stay in the history.
  const openResults = (address: string) => {
    store.dispatch(setModifyDrawerState());
    navigation.push(address);
  };
  // The selector hook inside the JSX runs on each render; an early return above it would change
  // the order of hooks, which React forbids.
  return (
    <ModifySearchWindow isOpen={useSelector(selectIsDrawerOpen)} close={closeModifyDrawer}>
      <SearchForm
        keepsChildren
        passengersTitle="Travellers"
        isLoggedIn={isLoggedIn}
        onSearch={(search) => startSearch(store, search, openResults)}
      />
    </ModifySearchWindow>
  );
}
