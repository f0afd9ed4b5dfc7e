import { call, put, select, takeLeading } from 'typed-redux-saga';
import { splitBooking } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { openForChange } from '#/sagas/openForChange';
import { sendChange } from '#/sagas/sendChange';
import { showAgain, showChanged } from '#/sagas/showChanged';
import { toTheEnd } from '#/sagas/toTheEnd';
import type { Booking } from '#/types/booking';
import { lookupOf } from '#/utils/bookingPageQuery';
import { MINUTE } from '#/utils/durations';
import { ErrorItem, errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { SPLIT_BOOKING } from '../model/constants';
import { selectBookingByPNR } from '../model/selectors';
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
      const { data: booking } = await splitBooking(trip, newPaxList);
      result = { newTrip: lookupOf(booking), passengers: booking.passengers };
    },
    ({ passengers }) => !Object.keys(passengers).some(isMoved),
  );
  return result;
}

/** The next change must not hit those who are gone, even if the trip can't be read again now. */
function* showRest(trip: OpenBooking, { passengers }: SplitResult) {
  try {
    yield* showChanged(yield* call(readChanged, trip));
  } catch {
    yield* showChanged({ ...trip, passengers: withPassengers(trip, (key) => !(key in passengers)) });
  }
}

/** Whoever has left the page meanwhile needs the new PNR all the same. */
function* tellResult(result: SplitResult, page: ShownPage) {
  if (page.shows()) {
    const { pathname, search } = page.location();
    page.replace(pathname + search, { split: result });
  } else {
    const title = 'Split PNR successful!';
    const description = result.newTrip ? `Your new PNR is ${result.newTrip.pnr}` : `There is a new PNR. ${PNR_UNKNOWN}`;
    yield* put(addError(new ErrorItem({ status: 200, title, description, action: 'DISMISS', duration: MINUTE })));
  }
}

function* splitTrip({ data }: ReturnType<typeof actions.splitBooking>) {
  const page = thisPage();
  const shown = yield* select(selectBookingByPNR);
  if (!shown.journeys) return;
  try {
    const trip = yield* call(openForChange, shown);
    const isDone = !data.some((key) => key in trip.passengers); // by an earlier request, whose answer got lost
    const result = isDone
      ? { passengers: withPassengers(shown, (key) => data.includes(key)) }
      : yield* split(trip, data);
    yield* showRest(trip, result);
    yield* tellResult(result, page);
  } catch (failure) {
    yield* put(addError(errorFrom(failure, failed)));
    yield* showAgain(shown);
  }
  yield* put(actions.splitDone());
}

export function* splitsBookings() {
  yield* takeLeading(SPLIT_BOOKING, toTheEnd(splitTrip));
}
