import { call } from 'typed-redux-saga';
import { cancelHolds, chargeAdjacentSeats, dropAdjacentSeats, holdSeats } from '#/api/addons';
import type { OpenBooking } from '#/api/openBooking';
import type { AdjacentSeatFeeRequest, AdjacentSeatHold } from '#/types/addonRequests';
import { storageUtils } from '#/utils/storageUtils';
import { type AdjacentSeatChange, holdOrderOf, matchHolds } from '../model/sync/adjacentSeats';

type HeldSeats = ReturnType<typeof matchHolds>;

function* cancel(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const CancelPsuedoPNR = changes.flatMap(({ booked }) =>
    booked ? { TXNID: booked.TXNID ?? '', PseudoPNR: booked.PseudoPNR ?? '' } : [],
  );
  if (CancelPsuedoPNR.length === 0) return [];
  try {
    yield* call(cancelHolds, booking, CancelPsuedoPNR);
  } catch {
    // A hold that stays ends by itself.
  }
  return CancelPsuedoPNR;
}

function* hold(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const orders = changes.flatMap(({ chosen }) => (chosen ? holdOrderOf(chosen) : []));
  if (orders.length === 0) return [];
  try {
    return (yield* call(holdSeats, booking, orders)).CreateHoldBookingsResponse;
  } catch {
    return [];
  }
}

/** Blocks the chosen seats in bookings of their own, which the payment confirms. Those given up are let go. */
export function* holdAdjacentSeats(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const stored = yield* call(storageUtils.retrieveConfirmationBooking);
  const cancelled = yield* call(cancel, booking, changes);
  const held = matchHolds(changes, yield* call(hold, booking, changes));
  const isCancelled = ({ TXNID, PseudoPNR }: Pick<AdjacentSeatHold, 'TXNID' | 'PseudoPNR'>) =>
    cancelled.some((entry) => entry.TXNID === TXNID && entry.PseudoPNR === PseudoPNR);
  yield* call(storageUtils.storeDataToConfirmBooking, [
    ...stored.filter((entry) => !isCancelled(entry)),
    ...held.map((change) => change.hold),
  ]);
  return held;
}

/** Charges only for seats that are held. */
export function* settleAdjacentSeats(booking: OpenBooking, changes: readonly AdjacentSeatChange[], held: HeldSeats) {
  const paxKeys = changes.flatMap(({ booked, passengerKey, route }) => (booked ? { passengerKey, route } : []));
  if (paxKeys.length > 0) yield* call(dropAdjacentSeats, booking, paxKeys);
  if (held.length === 0) return;

  const passangerKeys: Record<string, AdjacentSeatFeeRequest['passangerKeys'][string]> = {};
  for (const { journeyKey, passengerKey, chosen } of held) {
    passangerKeys[journeyKey] = { ...passangerKeys[journeyKey], [passengerKey]: chosen };
  }
  yield* call(chargeAdjacentSeats, booking, {
    passangerKeys,
    origin: booking.journeys[0]?.designator.origin ?? '',
    collectedCurrencyCode: booking.currencyCode,
    VirtualPNR: held.map(({ hold, journeyKey }) => ({ ...hold, journeyKey })),
  });
}
