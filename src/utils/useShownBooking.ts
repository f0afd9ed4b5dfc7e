import { useEffect } from 'react';
import { useLocation } from 'react-router';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import { shownBooking } from './booking/shownBooking';
import { shownInHistory } from './booking/shownInHistory';

/** Has this step of the history remember the booking that its page shows; forms and seat maps are steps of their own. */
export function useShownBooking(booking: Maybe<Booking>, isConfirmed = false) {
  const { key } = useLocation();
  useEffect(() => {
    if (booking.journeys) shownInHistory.keep({ ...shownBooking(booking), isConfirmed });
  }, [key, booking, isConfirmed]);
}
