import { call } from 'typed-redux-saga';
import { cancelHolds, chargeAdjacentSeats, dropAdjacentSeats, holdSeats } from '#/api/addons';
import type { OpenBooking } from '#/api/openBooking';
import type { AdjacentSeatFeeRequest } from '#/types/addonRequests';
import { isRefusal } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { type AdjacentSeatChange, holdOrderOf, matchHolds } from '../model/sync/adjacentSeats';

type HeldSeats = ReturnType<typeof matchHolds>;

/** Releases seats that were given up. What was paid for them is lost. */
function* cancel(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const CancelPsuedoPNR = changes.flatMap(({ booked }) =>
    booked ? { TXNID: booked.TXNID ?? '', PseudoPNR: booked.PseudoPNR ?? '' } : [],
  );
  if (CancelPsuedoPNR.length === 0) return;
  try {
    yield* call(cancelHolds, booking, CancelPsuedoPNR);
  } catch {
    // A hold that stays ends by itself.
  }
  const paxKeys = changes
    .filter(({ booked }) => booked && !booked.isPaid)
    .map(({ passengerKey, route }) => ({ passengerKey, route }));
  if (paxKeys.length > 0) yield* call(dropAdjacentSeats, booking, paxKeys);
}

function* hold(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const orders = changes.flatMap(({ chosen }) => (chosen ? holdOrderOf(chosen) : []));
  if (orders.length === 0) return [];
  try {
    return (yield* call(holdSeats, booking, orders)).CreateHoldBookingsResponse;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return [];
  }
}

/** Blocks the chosen seats in bookings of their own. The payment confirms those that the booking has by then. */
export function* holdAdjacentSeats(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  yield* call(cancel, booking, changes);
  const held = matchHolds(changes, yield* call(hold, booking, changes));
  if (held.length === 0) return held;
  const holds = held.map((change) => change.hold);
  const stored = yield* call(storageUtils.retrieveConfirmationBooking);
  const others = stored.filter(({ PseudoPNR }) => !holds.some((entry) => entry.PseudoPNR === PseudoPNR));
  yield* call(storageUtils.storeDataToConfirmBooking, [...others, ...holds]);
  return held;
}

/** Charges only for seats that are held. */
export function* settleAdjacentSeats(booking: OpenBooking, held: HeldSeats) {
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
