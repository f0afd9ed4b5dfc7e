import { call } from 'typed-redux-saga';
import { confirmHolds } from '#/api/addons';
import type { Booking } from '#/types/booking';
import { getAdjSeatDataFromBooking } from '#/utils/booking/soldSeats';

/** The empty seats beside passengers are only held until their booking is paid. It names each hold in its fees. */
export function* confirmEmptySeats(booking: Booking) {
  const { recordLocator: BookingPNR } = booking;
  if (!BookingPNR || booking.breakdown.balanceDue > 0) return;
  const holds = Object.values(getAdjSeatDataFromBooking(booking))
    .flatMap((seats) => Object.values(seats))
    .flatMap(({ TXNID, PseudoPNR }) => (TXNID && PseudoPNR ? { TXNID, PseudoPNR, BookingPNR } : []));
  if (holds.length === 0) return;
  try {
    yield* call(confirmHolds, holds);
  } catch {
    // The airline confirms them by hand.
  }
}
