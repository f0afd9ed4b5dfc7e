import { call, put, select, takeLeading } from 'typed-redux-saga';
import { addInfant, commitInfants, removeInfant } from '#/api/bookings';
import { type OpenBooking, openShown } from '#/api/openBooking';
import { AT_EXIT, isEmergencySeat } from '#/features/Addons/model/rules/seats/exitRow';
import { refundNotice } from '#/features/Addons/model/texts';
import { addError } from '#/features/App/model/actions';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { openForChange } from '#/sagas/openForChange';
import { sendChange } from '#/sagas/sendChange';
import { showAgain, showChanged } from '#/sagas/showChanged';
import type { Booking } from '#/types/booking';
import { isMoneyBack } from '#/utils/booking/refunds';
import { segmentsOf } from '#/utils/booking/segments';
import { errorFrom, errorRecord, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { ADD_UPDATE_INFANT } from '../model/constants';
import { selectBookingByPNR } from '../model/selectors';
import type { InfantChanges } from '../model/types';
import { isOnBooking, newInfantRequest } from './infantEntries';

const removalNotice = (isPaidBack: boolean) =>
  notice('infants_removed', isPaidBack ? `Infant removed. ${refundNotice}` : 'Infant removed', {
    status: 200,
    duration: 10_000,
  });

function refusalNotice(failure: unknown) {
  const hasNoSeat = errorRecord(failure).statusText === 'nsk:Exceptions:CreateFailed';
  return errorFrom(failure, {
    id: 'infant_field_validation',
    title: 'Infant Add Error',
    description: hasNoSeat ? 'Infant seat not available' : 'Please try again after sometime',
    duration: 7000,
  });
}

const sitsAtExit = (trip: Booking, passengerKey: string) =>
  segmentsOf(trip).some((segment) => segment.passengerSegment[passengerKey]?.seats.some(isEmergencySeat));

const atExit = notice('infant_field_validation', AT_EXIT, { title: 'Infant Add Error', duration: 7000 });

/** What an earlier request has booked already, whose answer got lost, is not asked for again. */
const changesLeft = (trip: Booking, { added, removed }: InfantChanges): InfantChanges => ({
  removed: removed.filter((key) => trip.passengers[key]?.infant),
  added: added.filter((infant) => removed.includes(infant.assignedTo) || !isOnBooking(trip, infant)),
});

/** All of them or none: what was saved before a refusal is dropped when the booking is opened again. */
function* save(trip: OpenBooking, data: InfantChanges) {
  const changes = changesLeft(trip, data);
  for (const key of changes.removed) {
    yield* sendChange(
      trip,
      () => removeInfant(trip, key),
      ({ passengers }) => !passengers[key]?.infant,
    );
  }
  for (const infant of changes.added) {
    yield* sendChange(
      trip,
      () => addInfant(trip, infant.assignedTo, newInfantRequest(infant)),
      (current) => isOnBooking(current, infant),
    );
  }
  const { clubInfo } = yield* select(selectCurrentUserInfo);
  yield* sendChange(
    trip,
    () => commitInfants(trip, clubInfo ? 'TarlaClub' : 'Guest'),
    ({ info }) => info.modifiedDate !== trip.info.modifiedDate,
  );
  return yield* call(openShown, trip);
}

function* leadOn(trip: Booking, booking: Booking, { added, removed }: InfantChanges, page: ShownPage) {
  const { pathname, search } = page.location();
  const isDue = booking.breakdown.balanceDue > 0;
  if (!isDue && added.length === 0 && removed.length > 0)
    yield* put(addError(removalNotice(isMoneyBack(trip, booking))));
  if (isDue) {
    page.push('/booking/prepayment', { backUrl: pathname + search, tripDetailsFlow: true });
  } else if (added.length > 0) {
    page.push('/booking/confirmation', { tripDetailsFlow: true });
  } else {
    page.backTo(`/trips/details${search}`);
  }
}

function* addUpdateInfantList({ data }: ReturnType<typeof actions.addUpdateInfantList>) {
  const page = thisPage();
  const shown = yield* select(selectBookingByPNR);
  if (!shown.journeys) return;
  try {
    const trip = yield* call(openForChange, shown);
    if (data.added.some(({ assignedTo }) => sitsAtExit(trip, assignedTo))) throw atExit;
    const isChanged = data.added.length > 0 || data.removed.length > 0;
    const booking = isChanged ? yield* call(save, trip, data) : trip;
    yield* showChanged(booking);
    yield* put(actions.setInfantLoader(false));
    yield* leadOn(trip, booking, data, page);
  } catch (failure) {
    yield* put(addError(refusalNotice(failure), true));
    yield* showAgain(shown);
    yield* put(actions.setInfantLoader(false));
  }
}

export function* changesInfants() {
  yield* takeLeading(ADD_UPDATE_INFANT, addUpdateInfantList);
}
