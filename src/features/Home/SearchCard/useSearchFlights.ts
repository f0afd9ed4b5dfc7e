/*
 * Records a search and then starts it. The returned function sends the analytics first and then
 * hands the same search, with the optional opener, to startSearch, whatever the tracking made of
 * it.
 */
import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { startSearch } from '#/shared/SearchForm/startSearch';
import type { SearchParams } from '#/types/search';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackFirebaseEvent } from '#/utils/analytics/trackEvent';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';

function trackSearch(search: SearchParams) {
  const { origin, destination } = search;
  // DEL to BOM passes; DEL to DEL, or a side without a station code, reaches only the Adobe
  // tracking below.
  if (origin.stationCode && destination.stationCode && origin.stationCode !== destination.stationCode) {
    trackClickEventOnHomePage('Search');
    trackFirebaseEvent('home_screen_search');
  }
  trackAdobeEvent.updateDigitalData({ pgSrchFlights: search });
  trackAdobeEvent.trackEvent('Search_Flights_Clicks');
}

/** Each attempt counts, also one that the search's check refuses. */
export function useSearchFlights() {
  const store = useStore<AppState>();
  return (search: SearchParams, open?: (address: string) => void) => {
    trackSearch(search);
    startSearch(store, search, open);
  };
}
