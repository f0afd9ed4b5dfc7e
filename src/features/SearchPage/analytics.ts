/*
 * Reports what happens on the results page to the analytics services: single clicks, the choice of
 * a fare, and the load of a page with its flights. The smaller functions add the page's fixed
 * names to what the caller passes. The page load builds its lists from one list of directions, so
 * entries at the same position describe the same flight.
 */
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackEvent, trackFirebaseEvent } from '#/utils/analytics/trackEvent';
import { REBOOK } from '#/utils/booking/flow';
import { dateUtils } from '#/utils/dateUtils';
import type { SearchFromUrl } from './model/searchFromUrl';
import type { FlightResults } from './model/types';

const PAGE = 'Flight Listing Page';

export const trackClickEventOnSearchPage = (clickLabel: string, clickValue = '') =>
  trackEvent('msiteClick', { clickCategory: 'Search Page', clickAction: 'Click', clickLabel, clickValue });

export const adobeAnalyticsHelper = (adobeEvent: string) =>
  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent, pgPgInfoPageName: PAGE });

/**
 * A one-way trip is settled first, whatever isReturnFlight says; only a round trip tells its two
 * lists apart. The same choice goes out twice, as a click and as a Firebase event.
 */
export function trackFareChoice(isRoundTrip: boolean, isReturnFlight: boolean) {
  const [click, event] =
    (!isRoundTrip && ['Choose-A-Fare', 'srp_screen_chooseafare']) ||
    (isReturnFlight
      ? ['Choose Return Fare', 'srp_screen_returnfare']
      : ['Choose Onward Fare', 'srp_screen_onwardfare']);
  trackClickEventOnSearchPage(click);
  trackFirebaseEvent(event);
}

export function trackPageLoad(search: SearchFromUrl, { trips }: FlightResults) {
  const { pax, onWardDate, returnDate, flow } = search;
  // DEL to BOM with a return gives DEL-BOM and BOM-DEL; an empty return date leaves the first
  // alone.
  const ways = [
    [search.origin.stationCode, search.destination.stationCode],
    ...(returnDate ? [[search.destination.stationCode, search.origin.stationCode]] : []),
  ];
  // The passengers are repeated for each direction: two adults, a child and an infant on a round
  // trip give "4" twice. A direction without a trip in the results is reported with 0 flights.
  trackAdobeEvent.updateDigitalData({
    trpBkngRouteOption: returnDate ? 'Round Trip' : 'One Way',
    trpBkngRouteFlow: flow === REBOOK ? 'MMB' : 'Booking',
    pgPgInfoPageName: PAGE,
    flghtBkngRoute: ways.map((way) => way.join('-')),
    flghtBkngOrigin: ways.map(([origin = '']) => origin),
    flghtBkngDestination: ways.map(([, destination = '']) => destination),
    flghtBkngDepartureDate: dateUtils.format(onWardDate, 'YYYY-MM-DD'),
    flghtBkngArrivalDate: returnDate ? dateUtils.format(returnDate, 'YYYY-MM-DD') : undefined,
    flghtBkngNoOfPassengers: ways.map(() => String(pax.adult + pax.child + pax.infant)),
    flghtSearchResults: ways.map((way, index) => `${way.join('-')}|${trips[index]?.journeysAvailable.length ?? 0}`),
  });
  // Sent last, so that the data is in place when the event goes out.
  trackAdobeEvent.trackEvent('Virtual_Global_Page_Load');
}
