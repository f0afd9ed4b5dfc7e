import { useDispatch } from 'react-redux';
import { useLocation } from 'react-router';
import { navigation } from '#/platform/navigation';
import { lookupOf, readBookingPageQuery } from '#/utils/bookingPageQuery';
import { fetchBookingByPNR } from './model/actions';
import type { SaleStep } from './model/rules/saleSteps';
import { useOpenBooking } from './useOpenBooking';

/**
 * Leads to a page that sells something to the trip. It takes the booking that the backend's session has open, which
 * another tab may have changed: so the trip is opened anew first.
 */
export function useTripSale() {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const { key } = readBookingPageQuery(useLocation().search);
  const lookup = key ? { key, pnr: '' } : lookupOf(booking);
  return ({ to, state }: SaleStep) =>
    dispatch(fetchBookingByPNR({ ...lookup, resolve: () => navigation.push(to, state) }));
}
