/*
 * Applies a voucher to the shown trip or takes it off. The trip is opened if need be, the request
 * is sent, the changed booking is shown, and a status is put at the end. A failure at any of these
 * steps ends in an error status, because the status is also what lowers isChangingVoucher.
 */
import { call, put, select, takeLeading } from 'typed-redux-saga';
import * as api from '#/api/benefits';
import { findOpenBooking, type OpenBooking, readChanged } from '#/api/openBooking';
import { hasOtherBenefits } from '#/features/PrePayment/model/benefits/rules/benefits';
import { selectBookingByPNR } from '#/features/Trips/model/selectors';
import { openForChange } from '#/sagas/openForChange';
import { sendChange } from '#/sagas/sendChange';
import { showTrip } from '#/sagas/showChanged';
import type { Booking } from '#/types/booking';
import { ErrorItem, errorFrom } from '#/utils/errorItem';
import * as actions from './state';
import { APPLY_VOUCHER, DELETE_VOUCHER } from './state';

type VoucherAction = ReturnType<typeof actions.applyVoucher | typeof actions.deleteVoucher>;

/** Opened anew, a trip would lose the voucher that is not booked yet. */
function* openUnlessOpen(trip: Booking) {
  return (yield* call(findOpenBooking, trip)) ?? (yield* call(openForChange, trip));
}

const send = (trip: OpenBooking, action: VoucherAction) =>
  action.type === APPLY_VOUCHER
    ? api.applyVoucher(trip, action.data.referenceCode)
    : api.deleteVoucher(trip, action.data);

function* changeVoucher(action: VoucherAction) {
  // Only applying has something to tell. A removal leaves the text empty, and with it the type
  // below.
  const text = action.type === APPLY_VOUCHER ? 'Voucher applied successfully!' : '';
  try {
    const shown = yield* select(selectBookingByPNR);
    if (!shown.journeys) throw new ErrorItem({ description: 'Please open a trip first.' });
    const trip = yield* call(openUnlessOpen, shown);
    // Stays undefined when the answer is lost, and then the booking is read again below.
    let changed: Booking | undefined;
    yield* sendChange(
      trip,
      async () => {
        changed = (await send(trip, action)).data;
      },
      (current) => hasOtherBenefits(trip, current),
    );
    // Comes before the status, so the new balance is in place by the time isChangingVoucher goes
    // down.
    yield* showTrip(changed ?? (yield* call(readChanged, trip)));
    yield* put(actions.voucherApplicationStatus({ text, type: text ? 'success' : '' }));
  } catch (failure) {
    const { description = '' } = errorFrom(failure);
    yield* put(actions.voucherApplicationStatus({ text: description, type: 'error' }));
  }
}

/** One at a time: a voucher pays once. */
export function* redeemsVouchers() {
  // Both types share one watcher, so a removal pressed while a voucher is being applied is dropped
  // too, not queued.
  yield* takeLeading([APPLY_VOUCHER, DELETE_VOUCHER], changeVoucher);
}
