import { call, put } from 'typed-redux-saga';
import { commitBooking } from '#/api/bookings';
import { checkIn } from '#/api/checkin';
import { type OpenBooking, retrieveBooking } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { boardingPassPage } from '#/features/WebCheckIn/model/boardingPassPage';
import { checkinRequest, isAutomatic } from '#/features/WebCheckIn/model/checkinRequest';
import { notCheckedIn } from '#/features/WebCheckIn/model/notices';
import { missingPassengers } from '#/features/WebCheckIn/model/rules/missingPassengers';
import { thisPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { CheckinRequest, CheckinSelection } from '#/types/checkin';
import { checkinDetailsOf } from '#/utils/booking/checkinHandover';
import { getDepartureInstant } from '#/utils/booking/flight';
import { findJourney, marketOf } from '#/utils/booking/segments';
import { lookupOf } from '#/utils/bookingPageQuery';
import { MINUTE } from '#/utils/durations';
import { isOutdated, isRefusal, notice } from '#/utils/errorItem';
import { ignoringFailure } from './ignoringFailure';

/** Where those go whom the airline checks in by itself. How soon they fly tells when their boarding passes come. */
export function checkedInPage(booking: Booking, [first]: readonly CheckinSelection[]) {
  const journey = first && findJourney(booking, first.journeyKey);
  return {
    url: '/checkin/checked-in-sucess',
    state: { departure: journey && getDepartureInstant(booking, journey).getTime() },
  };
}

/** Leads back to the choice of passengers. */
const checkInAgain = (booking: Booking, selections: readonly CheckinSelection[]) =>
  notice('webcheckin-booking_already_modified', 'Please retry and checkin again', {
    title: 'Booking was modified in another session',
    action: 'RETRY',
    callback: () => thisPage().push(checkinDetailsOf(booking, selections)),
    duration: MINUTE,
  });

interface Failure {
  readonly selection: CheckinSelection;
  readonly reason: unknown;
}

/** A request may have been carried out although its answer got lost: the booking tells. */
function* findMissing(booking: Booking, failures: readonly Failure[]) {
  try {
    const current = yield* call(retrieveBooking, lookupOf(booking));
    return failures.filter(({ selection }) => missingPassengers(current, selection).length > 0);
  } catch {
    return failures.filter(({ reason }) => isRefusal(reason));
  }
}

function* tellOf(failures: readonly Failure[], booking: Booking) {
  if (failures.some(({ reason }) => isOutdated(reason))) {
    const selections = failures.map(({ selection }) => selection);
    yield* put(addError(checkInAgain(booking, selections)));
    return;
  }
  const missing = yield* call(findMissing, booking, failures);
  const routes = missing.flatMap(({ selection }) => findJourney(booking, selection.journeyKey) ?? []);
  if (routes.length > 0)
    yield* put(addError(notCheckedIn(routes.map((journey) => marketOf(journey, ' - ')).join(', '))));
}

interface Details {
  /** Committed once more before each later journey, which can do without that. */
  readonly open?: OpenBooking;
  /** Who asks for those who fly standby. */
  readonly credentials?: CheckinRequest['credentials'];
}

/** Checks in whoever was chosen, and tells which page shows it: the boarding passes also after a refusal. */
export function* checkPassengersIn(
  booking: Booking,
  selections: readonly CheckinSelection[],
  { open, credentials }: Details = {},
) {
  const asked = selections.filter((selection) => !isAutomatic(booking, selection));
  const failures: Failure[] = [];
  for (const selection of asked) {
    if (open && selection !== asked[0]) yield* call(ignoringFailure, commitBooking, open);
    try {
      yield* call(checkIn, checkinRequest(booking, selection, credentials));
    } catch (reason) {
      failures.push({ selection, reason });
    }
  }
  if (failures.length > 0) yield* call(tellOf, failures, booking);
  return asked.length > 0
    ? { url: boardingPassPage(booking, asked), state: { isNewBoardingPass: true } }
    : checkedInPage(booking, selections);
}
