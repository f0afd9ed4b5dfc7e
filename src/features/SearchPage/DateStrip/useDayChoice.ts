import { useContext } from 'react';
import { useSelector, useStore } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import type { LowFareMarket } from '#/types/availability';
import { MetaInfoContext } from '#/utils/appContexts';
import { adobeAnalyticsHelper, trackClickEventOnSearchPage } from '../analytics';
import { type ResultsPageState, useFlightResults } from '../FlightResultsContext';
import { lowFareViewSegregation } from '../model/rules/lowFares';
import { refuseDay } from '../model/rules/refuseDay';
import { selectChangedBooking } from '../model/selectors';

/** Searches again for another day, or tells why the trip can't be flown then. */
export function useDayChoice() {
  const { search, tripIndex } = useFlightResults();
  const changedBooking = useSelector(selectChangedBooking);
  const metaInfo = useContext(MetaInfoContext);
  const store = useStore<AppState>();
  return (day: LowFareMarket) => {
    if (day.isCurrentDate) return;
    const refusal = refuseDay(day.departureDate, search, tripIndex, changedBooking, metaInfo);
    if (refusal) {
      store.dispatch(addError(refusal));
      return;
    }
    trackClickEventOnSearchPage('Lowfare Carousel');
    adobeAnalyticsHelper('Flight_Date_Clicks');
    const { params } = lowFareViewSegregation({ lowfareMarket: day, searchParams: search, tripIndex });
    const kept: ResultsPageState = tripIndex === 1 ? { onwardFare: store.getState().search.onwardFlightKeys } : {};
    navigation.push(`/search?${params}`, kept);
  };
}
