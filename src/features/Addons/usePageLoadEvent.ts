import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import type { TripFlow } from '#/types/flow';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { useAddonsFlow } from './AddonsContext';
import { selectLoadedAddons } from './model/selectors';

const ROUTE_FLOWS: Partial<Readonly<Record<TripFlow, string>>> = {
  webCheckInFlow: 'Web Check-in',
  modificationFlow: 'MMB',
};

/** Tells the analytics that an add-on screen was opened. */
export function usePageLoadEvent(pgPgInfoPageName: string) {
  const store = useStore<AppState>();
  const { flow } = useAddonsFlow();

  useEffect(() => {
    const addons = selectLoadedAddons(store.getState());
    trackAdobeEvent.updateDigitalDataWithParams({
      adobeEvent: 'Virtual_Global_Page_Load',
      pgPgInfoPageName,
      trpBkngRouteFlow: ROUTE_FLOWS[flow] ?? 'Booking',
      currentBooking: addons?.currentBooking,
      tarlaMaxSeats: addons?.tarlaMaxSeats,
    });
  }, [store, flow, pgPgInfoPageName]);
}
