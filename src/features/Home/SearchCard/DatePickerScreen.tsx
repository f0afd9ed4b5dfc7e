/*
 * Shows the calendar for two tasks, told apart by the navigation state. With a flight change in
 * it, the picked dates start a new search at once. Without one, they go to the store and the
 * screen goes back.
 */
import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { Calendar } from '#/components/Calendar';
import { setDates } from '#/features/App/model/actions';
import { selectSearchParams } from '#/features/App/model/selectors';
import type { FlightChange } from '#/features/SearchPage/model/flightChange';
import { searchDateLimits } from '#/features/SearchPage/model/rules/searchDateLimits';
import { lastDayOfFare } from '#/features/SearchPage/model/rules/specialFares';
import { navigation } from '#/platform/navigation';
import { useSearchForm } from '#/shared/SearchForm/useSearchForm';
import type { TripDates } from '#/types/search';
import { MetaInfoContext } from '#/utils/appContexts';
import { ONE_WAY_TRIP, ONWARD_JOURNEY, TWO_WAY_TRIP } from '#/utils/tripTypes';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';
import { useSearchFlights } from './useSearchFlights';

/** Sets the dates of the search, or looks for another day of a booked flight at once. */
export default function DatePickerScreen() {
  // Null when the screen was opened without state, which is the plain case of editing the held
  // search.
  const change: FlightChange | null = useLocation().state;
  const dispatch = useDispatch();
  const held = useSelector(selectSearchParams);
  const search = change?.searchParams ?? held;
  const booking = change?.currentBookingByPNR;
  const { onChangeTravellerType } = useSearchForm({ trackClick: trackClickEventOnHomePage });
  const searchFlights = useSearchFlights();
  const endOfFare = lastDayOfFare(search.specialCategory, useContext(MetaInfoContext));
  const isRoundTrip = search.tripType === TWO_WAY_TRIP;

  const takeDates = (dates: TripDates) => {
    if (change) {
      // The new dates are spread last, so they replace those of the old search. Passing
      // `navigation.replace` lets the results take the calendar's place in the history.
      searchFlights({ ...search, ...dates }, navigation.replace);
    } else {
      dispatch(setDates({ dates }));
      navigation.goBack();
    }
  };

  // The booking limits the dates only if it has journeys, and the fare's last day only during a
  // change. The return date cannot be removed in a change, as the callback is then undefined.
  // One-way trips fix the tab to the onward journey.
  return (
    <Calendar
      {...searchDateLimits(search, booking?.journeys && booking, change ? endOfFare : undefined)}
      isRoundTrip={isRoundTrip}
      onWardDate={search.onWardDate}
      returnDate={search.returnDate}
      selectedTab={isRoundTrip ? held.highlightedDateType : ONWARD_JOURNEY}
      title={change ? 'Modify Dates' : 'Calendar'}
      setDates={takeDates}
      closeCalender={navigation.goBack}
      onRemoveReturnDate={change ? undefined : () => onChangeTravellerType(ONE_WAY_TRIP)}
      trackEvent={trackClickEventOnHomePage}
    />
  );
}
