import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { correctNames } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { thisPage } from '#/platform/navigation';
import { lookUpBooking } from '#/sagas/lookUpBooking';
import { changeInTurn, openTrip } from '#/sagas/openForChange';
import { sendChange } from '#/sagas/sendChange';
import type { Booking } from '#/types/booking';
import type { CorrectedPassenger } from '#/types/travellers';
import { errorFrom, notice } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';
import { correctedPassengers, holdsNames } from './model/rules/corrections';
import { selectNameCorrection } from './model/selectors';
import type { NameEntries } from './model/types';

const ID = 'name_correction';
const NOT_CORRECTED = 'Error on name update';

function* fetchBookingByPNR({ data }: ReturnType<typeof actions.fetchBookingByPNR>) {
  yield* lookUpBooking(data, {
    notice: 'travel_certificate',
    retrieve: openTrip,
    found: actions.setBookingByPNR,
    missed: actions.bookingByPNRFailed,
    formAddress: '/',
    canTryAgain: true,
  });
}

async function send(booking: OpenBooking, changed: readonly CorrectedPassenger[]) {
  const { data } = await correctNames(booking, changed, await storageUtils.retrieveUserDetails());
  if (data.success) return;
  throw notice(ID, data.message ?? NOT_CORRECTED, { status: 500 });
}

const hasLeft = notice(
  ID,
  'A traveller whose name you corrected has left this booking. Please check the names of the others.',
);

const correctedElsewhere = notice(
  ID,
  'A name that you corrected was changed meanwhile, perhaps on another device. Please look at the names as they are now.',
  { title: 'Your trip has changed' },
);

function* correct(open: OpenBooking, booking: Booking, entries: NameEntries) {
  const wanted = correctedPassengers(booking, entries);
  const changed = correctedPassengers(open, entries);
  if (changed.length < wanted.length) {
    yield* put(actions.setBookingByPNR(open));
    throw wanted.every(({ passengerKey }) => open.passengers[passengerKey]) ? correctedElsewhere : hasLeft;
  }
  yield* sendChange(
    open,
    () => send(open, changed),
    (current) => holdsNames(current, changed),
  );
  yield* call(readChanged, open);
}

/** The corrections are booked once they are paid for, be it with nothing. */
function* updatePassengerDetails({ data }: ReturnType<typeof actions.updatePassengerDetails>) {
  const page = thisPage();
  const { bookingByPNR } = yield* select(selectNameCorrection);
  if (!bookingByPNR.journeys) return;
  yield* put(deleteErrorItem({ id: ID }));
  try {
    yield* changeInTurn(bookingByPNR, (open) => correct(open, bookingByPNR, data));
    yield* put(actions.setLoadingFlag(false));
    const { pathname, search } = page.location();
    page.replace(pathname + search, { entries: data }); // for whoever comes back from the payment
    page.push('/booking/prepayment', { backUrl: pathname + search, tripDetailsFlow: true });
  } catch (failure) {
    yield* put(actions.setLoadingFlag(false));
    yield* put(addError(errorFrom(failure, { id: ID, description: NOT_CORRECTED })));
  }
}

export function* nameSaga() {
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNR);
  yield* takeLeading(types.UPDATE_PASSENGER_DETAILS, updatePassengerDetails);
}
