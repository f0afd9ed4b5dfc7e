/*
 * Gives the handler for a press on a day of the fare strip. It ends in one of three ways: nothing
 * for the day already shown, an error for a day that is refused, or a new search with that day for
 * the current trip.
 */
import { useDispatch, useSelector } from 'react-redux';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { LowFareMarket } from '#/types/availability';
import { adobeAnalyticsHelper, trackClickEventOnSearchPage } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { lowFareViewSegregation } from '../model/rules/lowFares';
import { refuseDay } from '../model/rules/refuseDay';
import { makeCurrentBookingByPNR } from '../model/selectors';

/**
 * Made once for the module: a selector created inside the hook would be a new one on each render
 * and lose whatever it remembers.
 */
const selectChangedBooking = makeCurrentBookingByPNR();

/** Searches again for another day, or tells why the trip can't be flown then. */
export function useDayChoice() {
  const { search, tripIndex } = useFlightResults();
  const changedBooking = useSelector(selectChangedBooking);
  const dispatch = useDispatch();
  return (day: LowFareMarket) => {
    if (day.isCurrentDate) return;
    // Asked before the tracking calls, so a refused day is not counted as a click.
    const refusal = refuseDay(day.departureDate, search, tripIndex, changedBooking);
    if (refusal) {
      dispatch(addError(refusal));
      return;
    }
    trackClickEventOnSearchPage('Lowfare Carousel');
    adobeAnalyticsHelper('Flight_Date_Clicks');
    const { params } = lowFareViewSegregation({ lowfareMarket: day, searchParams: search, tripIndex });
    // Pushing keeps the former results in the history, one step back.
    navigation.push(`/search?${params}`);
  };
}
