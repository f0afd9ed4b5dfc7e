import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { setModifyDrawerState, setSearchParams, toggleContinueAsGuest } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import type { FlightKeys } from '#/types/availability';
import { REBOOK } from '#/utils/booking/flow';
import { tripPageAddress } from '#/utils/bookingPageQuery';
import { trackFareChoice } from './analytics';
import type { FlightResultsPage, ResultsPageState } from './FlightResultsContext';
import { RETURN_URL_STRING_IDENTIFIER } from './model/constants';
import type { FlightChange } from './model/flightChange';
import { chooseFare } from './model/rules/chooseFare';
import { continueBooking } from './model/rules/continueBooking';
import { takeOverSearch } from './model/rules/takeOverSearch';
import type { SearchFromUrl } from './model/searchFromUrl';
import type { TripIndex } from './model/types';
import { useTravelNotice } from './useTravelNotice';

/** The search and the taps of the results page, for its parts to share. */
export function useResultsPage(search: SearchFromUrl, tripIndex: TripIndex): FlightResultsPage {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const [showCompareFares, setShowCompareFares] = useState(false);
  const [isModalForWarningOpen, setIsModalForWarningOpen] = useTravelNotice(search);
  const isRoundTrip = search.returnDate !== '';
  const isLastList = !isRoundTrip || tripIndex === 1;

  function onFlightSelect(fare: FlightKeys) {
    for (const action of chooseFare(store.getState(), tripIndex, fare)) dispatch(action);
    trackFareChoice(isRoundTrip, tripIndex === 1);
    if (isLastList) return;
    const returnList = { pathname: `/search/${RETURN_URL_STRING_IDENTIFIER}`, search: navigation.location().search };
    navigation.push(returnList, { onwardFare: fare } satisfies ResultsPageState);
  }

  function createBookingMobile(fareLockCode?: string) {
    for (const action of continueBooking(store.getState(), fareLockCode)) dispatch(action);
  }

  function modifySearch() {
    const { app, search: held } = store.getState();
    const { searchParams } = app;
    if (searchParams.flow === REBOOK) {
      const change: FlightChange = { searchParams, currentBookingByPNR: held.currentBookingByPNR };
      navigation.push('/#date-picker', change);
    } else {
      dispatch(setModifyDrawerState());
    }
  }

  function gobackTohome() {
    if (search.flow === REBOOK && search.redirectTo) {
      navigation.backTo(tripPageAddress(search.redirectTo));
      return;
    }
    dispatch(toggleContinueAsGuest()); // whoever searches again wants the form, not the greeting
    navigation.backTo('/');
  }

  function closeModifyDrawer() {
    const { app, search: held } = store.getState();
    const { origin, destination } = held.flightsList.searchParams ?? app.searchParams;
    dispatch(setSearchParams(takeOverSearch(search, app.searchParams, [...app.stations, origin, destination])));
    dispatch(setModifyDrawerState());
  }

  return {
    search,
    isRoundTrip,
    tripIndex,
    isLastList,
    onFlightSelect,
    createBookingMobile,
    closeModifyDrawer,
    gobackTohome,
    modifySearch,
    showCompareFares,
    openCompareFares: () => setShowCompareFares(true),
    hideCompareFares: () => setShowCompareFares(false),
    isModalForWarningOpen,
    setIsModalForWarningOpen,
  };
}
