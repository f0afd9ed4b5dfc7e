/*
 * Shows the flight search form and, once it is mounted, clears what an earlier search left in the
 * store. The selected flights are reset in any case, and a search still in the rebooking flow is
 * turned back into an ordinary one.
 */
import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { SearchForm } from '#/AppComponents/SearchForm';
import { setSearchParams } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { defaultSearchParams } from '#/containers/App/model/initialState';
import { resetSelectedFlights } from '#/containers/SearchPage/model/actions';
import { REBOOK } from '#/containers/SearchPage/model/constants';
import { trip } from '#/utils/trip';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';
import { useSearchFlights } from './useSearchFlights';

/** What is searched for from here is a new trip, never a change of a booked one, and has no fares yet. */
function useOrdinarySearch() {
  // The store is read directly and not through a selector: the search is needed once, on mount,
  // and later changes to it need not render the card.
  const store = useStore<AppState>();
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(resetSelectedFlights());
    const { searchParams } = store.getState().app;
    if (searchParams.flow !== REBOOK) return;
    const { pax, flow, category, specialCategory, redirectTo } = defaultSearchParams;
    // These six fields replace their counterparts, and the rest of searchParams is kept by the
    // spread before them. The departure date is asked for anew instead of being taken over from
    // the rebooking.
    const ordinary = { pax, flow, category, specialCategory, redirectTo, onWardDate: trip.getDepartureDate() };
    dispatch(setSearchParams({ ...searchParams, ...ordinary }));
  }, []);
}

export function SearchCard() {
  useOrdinarySearch();
  return <SearchForm onSearch={useSearchFlights()} trackClick={trackClickEventOnHomePage} />;
}
