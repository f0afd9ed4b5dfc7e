import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import { setModifyDrawerState } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { selectIsDrawerOpen } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { trackFirebaseEvent } from '#/utils/analytics/trackEvent';
import { makeSearchParams } from '#/utils/searchQuery';
import { useOnChange } from '#/utils/useOnChange';
import { trackPageLoad } from './analytics';
import type { FlightResultsPage, ResultsPageState } from './FlightResultsContext';
import * as actions from './model/actions';
import { searchedFlights } from './model/rules/searchedFlights';
import type { SearchFromUrl } from './model/searchFromUrl';
import {
  selectBookingPage,
  selectChosenBooking,
  selectFlights,
  selectIsUnanswered,
  selectLowfares,
} from './model/selectors';
import { requestFlights } from './requestFlights';

/**
 * Searches for the flights of the address. The modify drawer's editors are pages of their own: whoever comes back from
 * them finds the drawer open, over results that still stand if their booking was made and the days beside them came.
 */
function useFlightSearch(search: SearchFromUrl) {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const isDrawerOpen = useSelector(selectIsDrawerOpen);
  const answered = useRef<string>(undefined);
  const searched = searchedFlights(search);

  useOnChange([searched, isDrawerOpen], () => {
    const state = store.getState();
    const isDrawerOfThese = isDrawerOpen && state.search.searched === searched;
    if (isDrawerOfThese && selectFlights(state).trips) {
      if (selectChosenBooking(state) && selectLowfares(state).length > 0) answered.current = searched;
      return;
    }
    if (isDrawerOpen && !isDrawerOfThese) dispatch(setModifyDrawerState());
    if (answered.current === searched && !selectIsUnanswered(state)) return;
    if (search.isChanged) {
      navigation.replace(`/search?${makeSearchParams(search)}`);
      return;
    }
    answered.current = searched;
    requestFlights(store, search);
    const { onwardFare, returnFare }: ResultsPageState = navigation.location().state ?? {};
    const { onwardFlightKeys, returnFlightKeys } = store.getState().search;
    if (onwardFare?.journeyKey && !onwardFlightKeys.journeyKey) dispatch(actions.storeOnwardFlightKeys(onwardFare));
    if (returnFare?.journeyKey && !returnFlightKeys.journeyKey) dispatch(actions.storeReturnFlightKeys(returnFare));
  });
}

/** A change of the history draws the page anew: it must not hold up the tap that it follows. */
const TIME_TO_DRAW = 100;

/** Has each entry of the history keep the chosen fares, for a reload. */
function useKeptChoice() {
  const onwardFare = useSelector(({ search }: AppState) => search.onwardFlightKeys);
  const returnFare = useSelector(({ search }: AppState) => search.returnFlightKeys);
  const kept: ResultsPageState = useLocation().state ?? {};
  const isKept = kept.onwardFare === onwardFare && kept.returnFare === returnFare;

  useEffect(() => {
    if (isKept || !onwardFare.journeyKey) return;
    const chosen: ResultsPageState = { onwardFare, returnFare };
    const timer = setTimeout(() => navigation.replace(navigation.location(), chosen), TIME_TO_DRAW);
    return () => clearTimeout(timer);
  }, [isKept, onwardFare, returnFare]);
}

/** Closes the modify drawer, except for a traveller who is in one of its editors. */
function useLeaving() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();

  useEffect(
    () => () => {
      const { modifyDrawerState } = store.getState().app;
      if (modifyDrawerState && !navigation.location().hash) dispatch(setModifyDrawerState());
    },
    [],
  );
}

/** Opens the passengers' page once the booking for it has been made, unless the traveller turned away meanwhile. */
function useHandOver(isLastList: boolean) {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const { redirectTo } = useSelector(selectBookingPage);

  useOnChange([redirectTo], () => {
    if (!redirectTo) return;
    dispatch(actions.setBookingPageFlow({ redirectTo: false, flow: '' }));
    if (isLastList && !store.getState().app.modifyDrawerState) navigation.push('/booking');
  });
}

/** What the results page does from its opening to its closing. */
export function useResultsVisit({ search, isLastList }: FlightResultsPage) {
  const results = useSelector((state: AppState) => state.search.originalFlightsList);
  useFlightSearch(search);
  useKeptChoice();
  useHandOver(isLastList);
  useLeaving();

  useEffect(() => {
    trackFirebaseEvent('srp_screen');
  }, []);

  useOnChange([results], () => {
    if (results.trips) trackPageLoad(search, results);
  });
}
