import { call, takeLeading } from 'typed-redux-saga';
import { splitBooking } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import type { ShownPage } from '#/platform/navigation';
import { sendChange } from '#/sagas/sendChange';
import { tripChange } from '#/sagas/tripChange';
import type { Booking } from '#/types/booking';
import { lookupOf } from '#/utils/bookingPageQuery';
import { MINUTE } from '#/utils/durations';
import { errorFrom, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { SPLIT_BOOKING } from '../model/constants';
import type { SplitResult } from '../model/types';
import { PNR_UNKNOWN } from './splitRules';

const failed = {
  id: 'split_booking_failure',
  title: 'Split booking failed',
  description: 'Failed to split booking. Please try again.',
  duration: 5000,
};

const withPassengers = (booking: Booking, isMeant: (passengerKey: string) => boolean): Booking['passengers'] =>
  Object.fromEntries(Object.entries(booking.passengers).filter(([key]) => isMeant(key)));

function* split(trip: OpenBooking, newPaxList: readonly string[]) {
  const isMoved = (key: string) => newPaxList.includes(key);
  let result: SplitResult = { passengers: withPassengers(trip, isMoved) };
  yield* sendChange(
    trip,
    async () => {
      const { data } = await splitBooking(trip, newPaxList);
      result = { ...result, newTrip: lookupOf({ ...trip, ...data, ...result }) };
    },
    ({ passengers }) => !Object.keys(passengers).some(isMoved),
  );
  return result;
}

/** The next change must not hit those who are gone, even if the trip can't be read again now. */
function* readRest(trip: OpenBooking, { passengers }: SplitResult) {
  try {
    return yield* call(readChanged, trip);
  } catch {
    return { ...trip, passengers: withPassengers(trip, (key) => !(key in passengers)) };
  }
}

/** A traveller who has left the page needs the new PNR all the same. */
function tellResult(result: SplitResult, page: ShownPage) {
  if (page.shows()) {
    const { pathname, search } = page.location();
    page.replace(pathname + search, { split: result });
    return undefined;
  }
  const description = result.newTrip ? `Your new PNR is ${result.newTrip.pnr}` : `There is a new PNR. ${PNR_UNKNOWN}`;
  return addError(notice(failed.id, description, { status: 200, title: 'Split PNR successful!', duration: MINUTE }));
}

const splitTrip = tripChange({
  *make(trip, newPaxList: readonly string[], shown) {
    const isDone = !newPaxList.some((key) => key in trip.passengers);
    const result = isDone
      ? { passengers: withPassengers(shown, (key) => newPaxList.includes(key)) }
      : yield* split(trip, newPaxList);
    return { trip: yield* readRest(trip, result), tell: (page) => tellResult(result, page) };
  },
  failed: (failure) => addError(errorFrom(failure, failed)),
  done: actions.splitDone,
});

export function* splitsBookings() {
  yield* takeLeading(SPLIT_BOOKING, splitTrip);
}
