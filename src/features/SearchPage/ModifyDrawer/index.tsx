/*
 * Shows the search form over the results, so that a search can be changed in place. The store
 * tells whether the window is open; desktops get BookingBlock and other widths get SearchForm.
 * Both hand their search to onSearch, which passes it to startSearch together with openResults,
 * the step that leads to the new results.
 */
import { Suspense, useContext, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { lazyPart } from '#/components/lazyScreen';
import { fetchStations, setModifyDrawerState } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { selectIsDrawerOpen } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { ModifySearchWindow } from '#/shared/ModifySearchWindow';
import { SearchForm } from '#/shared/SearchForm';
import { startSearch } from '#/shared/SearchForm/startSearch';
import type { SearchParams } from '#/types/search';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { useFlightResults } from '../FlightResultsContext';

/**
 * Stands outside the component, since a lazy part made anew on each drawing would lose its state.
 * Suspense has no fallback, so the window stays empty until the block has loaded.
 */
const BookingBlock = lazyPart(() => import('#/shared/BookingBlock'));

/** Changes the search without a way back to the home screen. */
export function ModifyDrawer() {
  const { closeModifyDrawer } = useFlightResults();
  const store = useStore<AppState>();
  const isOpen = useSelector(selectIsDrawerOpen);
  const { isDesktop } = useContext(ScreenDimsContext);

  // By an address straight to the results there is none yet.
  useEffect(() => {
    // Reads the store at the moment of opening instead of subscribing. If the list is still empty
    // at the next opening, it is fetched again.
    if (isOpen && !store.getState().app.stations.length) store.dispatch(fetchStations());
  }, [isOpen]);

  // The drawer's state lives in the store, not here, so it is set before the address changes.
  const openResults = (address: string) => {
    store.dispatch(setModifyDrawerState());
    navigation.push(address);
  };
  const onSearch = (search: SearchParams) => startSearch(store, search, openResults);
  return (
    <ModifySearchWindow isOpen={isOpen} close={closeModifyDrawer}>
      {isDesktop ? (
        <Suspense>
          <BookingBlock isSearchPage onSearch={onSearch} />
        </Suspense>
      ) : (
        <SearchForm keepsChildren passengersTitle="Travellers" onSearch={onSearch} />
      )}
    </ModifySearchWindow>
  );
}
