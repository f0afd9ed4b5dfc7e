import { call, put } from 'typed-redux-saga';
import { retrieveBooking } from '#/api/openBooking';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { withFlightsLeft } from '#/utils/booking/flightsLeft';
import { REBOOK } from '#/utils/booking/flow';
import { bookingOnTripPage } from '#/utils/bookingPageQuery';
import * as actions from '../model/actions';
import type { FlightSearch } from '../model/types';

/**
 * In a change of flight, the booking that it starts from. Without it the chosen flights would be sold as a new one. Its
 * cancelled flights bound nothing.
 */
export function* fetchEarlierBooking({ flow, redirectTo }: FlightSearch) {
  if (flow !== REBOOK) return undefined;
  yield* call(clearPartialPaymentState);
  try {
    const trip = withFlightsLeft(yield* call(retrieveBooking, bookingOnTripPage(redirectTo)));
    yield* put(actions.setCurrentBookingByPNR(trip));
    return trip;
  } catch {
    throw new Error('The booking to change could not be opened');
  }
}
