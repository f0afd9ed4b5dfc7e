import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { useOnOpening } from '#/utils/useOnOpening';
import { useCurrentBooking } from './useCurrentBooking';

export const TRAVELLERS_PAGE = 'Traveller Details Page';

export const trackTravellersPage = (adobeEvent: string) =>
  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent, pgPgInfoPageName: TRAVELLERS_PAGE });

/** Tells the analytics that a page was opened. */
export function usePageLoadEvent(pgPgInfoPageName: string) {
  const currentBooking = useCurrentBooking();

  useOnOpening(() => {
    trackAdobeEvent.updateDigitalDataWithParams({
      adobeEvent: 'Virtual_Global_Page_Load',
      pgPgInfoPageName,
      trpBkngRouteFlow: flowOfBookingSteps(currentBooking) === 'modificationFlow' ? 'MMB' : 'Booking',
      currentBooking,
    });
  });
}
