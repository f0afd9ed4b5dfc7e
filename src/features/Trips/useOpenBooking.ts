import { useSelector } from 'react-redux';
import { resolvePath, useLocation } from 'react-router';
import { bookingPageQuery, lookupOf, readBookingPageQuery } from '#/utils/bookingPageQuery';
import { selectBookingByPNR } from './model/selectors';

/** The trip that is open, for its page and the screens behind it. */
export function useOpenBooking() {
  const booking = useSelector(selectBookingByPNR);
  const { search } = useLocation();
  if (!booking.journeys) throw new Error('The screens of a trip show once it is there.');

  const { pnr } = readBookingPageQuery(search);
  const query = pnr ? search : `?${bookingPageQuery(lookupOf(booking))}`;
  return {
    booking,
    /** Of a screen behind the trip's page ("cancel"), of the page itself, or elsewhere ("/nameCorrection"). */
    addressOf: (screen = '') => `${resolvePath(screen, '/trips/details').pathname}${query}`,
  };
}
