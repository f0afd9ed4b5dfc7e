import { call, select, takeLeading } from 'typed-redux-saga';
import { addInfant, changeInfant, commitInfants, removeInfant } from '#/api/bookings';
import { handOverConfirmed, type OpenBooking, openShown } from '#/api/openBooking';
import { AT_EXIT, INFANTS_IN_A_ROW, isEmergencySeat, rowOf } from '#/features/Addons/model/rules/seats/exitRow';
import { addError } from '#/features/App/model/actions';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import type { ShownPage } from '#/platform/navigation';
import { sendChange } from '#/sagas/sendChange';
import { tripChange } from '#/sagas/tripChange';
import type { BookedSeat, Booking } from '#/types/booking';
import { isMoneyBack, refundNotice } from '#/utils/booking/refunds';
import { segmentsOf } from '#/utils/booking/segments';
import { errorFrom, errorRecord, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { ADD_UPDATE_INFANT } from '../model/constants';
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

/** Why the adults can't take these infants along in the seats that are booked. */
function findSeatFault(trip: Booking, { added, removed }: InfantChanges) {
  const newcomers = added.map(({ assignedTo }) => assignedTo);
  const staying = Object.keys(trip.passengers).filter((key) => trip.passengers[key]?.infant && !removed.includes(key));
  const seats = segmentsOf(trip).flatMap(({ passengerSegment }) => {
    const seatsOf = (key: string) => passengerSegment[key]?.seats ?? [];
    return newcomers.flatMap((key) => {
      const others = [...staying, ...newcomers].filter((other) => other !== key).flatMap(seatsOf);
      return seatsOf(key).map((own) => ({ own, others }));
    });
  });
  if (seats.some(({ own }) => isEmergencySeat(own))) return AT_EXIT;
  const isInRowOf = (one: BookedSeat, other: BookedSeat) => rowOf(one.unitDesignator) === rowOf(other.unitDesignator);
  return seats.some(({ own, others }) => others.some((other) => isInRowOf(own, other))) ? INFANTS_IN_A_ROW : undefined;
}

const firstNameOf = ({ passengers }: Booking, adult: string) => passengers[adult]?.infant?.name?.first;

/** Whether somebody else has meanwhile given an infant to one of the adults whose infants change here. */
function hasOtherInfant(trip: Booking, shown: Booking, { added, removed }: InfantChanges) {
  const missing = added.filter((infant) => !isOnBooking(trip, infant)).map(({ assignedTo }) => assignedTo);
  const leaving = removed.filter((adult) => !added.some(({ assignedTo }) => assignedTo === adult));
  return [...missing, ...leaving].some((adult) => {
    const name = firstNameOf(trip, adult);
    return name !== undefined && name !== firstNameOf(shown, adult);
  });
}

const OTHER_INFANT =
  'One of the adults has another infant by now, perhaps added on another device. Please look at your infants as they are now.';

/** What an earlier request has booked already, whose answer got lost, is not asked for again. */
const changesLeft = (trip: Booking, { added, removed }: InfantChanges): InfantChanges => ({
  removed: removed.filter((key) => trip.passengers[key]?.infant && !added.some(({ assignedTo }) => assignedTo === key)),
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
    // One who was booked without a name, or whom another one replaces, has a place already.
    const send = trip.passengers[infant.assignedTo]?.infant ? changeInfant : addInfant;
    yield* sendChange(
      trip,
      () => send(trip, infant.assignedTo, newInfantRequest(infant)),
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

/** To the payment or the confirmation; of a removal alone there is only a word to say. */
function leadOn(trip: Booking, changed: Booking, { added, removed }: InfantChanges, page: ShownPage) {
  const { pathname, search } = page.location();
  if (changed.breakdown.balanceDue > 0) {
    page.push('/booking/prepayment', { backUrl: pathname + search, tripDetailsFlow: true });
  } else if (added.length > 0) {
    handOverConfirmed(changed);
    page.push('/booking/confirmation');
  } else {
    page.backTo(`/trips/details${search}`);
    if (removed.length > 0) return addError(removalNotice(isMoneyBack(trip, changed)));
  }
  return undefined;
}

const addUpdateInfantList = tripChange({
  *make(trip, data: InfantChanges, shown) {
    const fault = hasOtherInfant(trip, shown, data) ? OTHER_INFANT : findSeatFault(trip, data);
    if (fault) throw notice('infant_field_validation', fault, { title: 'Infant Add Error', duration: 7000 });
    const isChanged = data.added.length > 0 || data.removed.length > 0;
    const changed = isChanged ? yield* call(save, trip, data) : trip;
    return { trip: changed, tell: (page) => leadOn(trip, changed, data, page) };
  },
  failed: (failure) => addError(refusalNotice(failure), true),
  done: () => actions.setInfantLoader(false),
});

export function* changesInfants() {
  yield* takeLeading(ADD_UPDATE_INFANT, addUpdateInfantList);
}
