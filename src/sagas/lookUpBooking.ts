import type { Action } from 'redux';
import { call, put } from 'typed-redux-saga';
import { type OpenBooking, retrieveBooking } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { thisPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { BookingLookup, BookingRequest } from '#/types/bookingLookup';
import { ErrorItem, isRefusal, isUnanswered } from '#/utils/errorItem';
import { readName } from '#/utils/readEntry';
import { bookEarlierPayment } from './bookEarlierPayment';
import { forgetEarlierChoices } from './forgetEarlierChoices';
import { cancelledBooking, lookupFailure } from './lookupFailure';

const CHECKIN_NOTICE = 'checkin_trip_details';

/** How a feature looks up a booking. */
interface Steps {
  /** Names the notice that tells of a failure. */
  readonly notice: string;
  /** May refuse the booking by throwing the notice. */
  readonly retrieve: (lookup: BookingLookup) => Promise<OpenBooking>;
  readonly found: (booking: Booking) => Action;
  readonly missed: () => Action;
  readonly formAddress: string;
  /** The page of the address offers another attempt when no answer came. */
  readonly canTryAgain?: boolean;
}

/** By the last name as it was typed, or else as this app books it: "DSouza" for "D'Souza". */
async function find({ retrieve }: Steps, lookup: BookingLookup) {
  const { lastName = '' } = lookup;
  const bookedName = readName(lastName);
  try {
    return await retrieve(lookup);
  } catch (failure) {
    if (bookedName === lastName || failure instanceof ErrorItem || isUnanswered(failure)) throw failure;
    try {
      return await retrieve({ ...lookup, lastName: bookedName });
    } catch (other) {
      // A backend in trouble has not said that there is no trip by the typed name.
      throw other instanceof ErrorItem || isRefusal(failure) ? other : failure;
    }
  }
}

/**
 * The form goes on with `resolve`; whoever comes by an address goes on to the form when there is no booking. Neither
 * happens to those who have left meanwhile.
 */
export function* lookUpBooking(request: BookingRequest, steps: Steps) {
  const { notice, found, missed } = steps;
  const page = thisPage();
  yield* call(forgetEarlierChoices);
  try {
    const booking = yield* call(bookEarlierPayment, yield* call(find, steps, request));
    yield* put(found(booking));
    // An earlier attempt may have failed a moment ago.
    yield* put(deleteErrorItem({ id: notice }));
    if (page.shows()) request.resolve?.();
    return booking;
  } catch (failure) {
    yield* put(missed());
    yield* put(addError(lookupFailure(notice, failure)));
    if (!request.resolve && !(steps.canTryAgain && !isRefusal(failure))) page.replace(steps.formAddress);
    return undefined;
  }
}

/** Nobody checks in for a booking that has no flights left. */
export const checkinLookup = {
  notice: CHECKIN_NOTICE,
  formAddress: '/checkin',
  async retrieve(lookup: BookingLookup) {
    const booking = await retrieveBooking(lookup);
    if (booking.journeys.length === 0) throw cancelledBooking(CHECKIN_NOTICE);
    return booking;
  },
};
