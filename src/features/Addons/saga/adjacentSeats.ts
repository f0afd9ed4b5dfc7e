import { call } from 'typed-redux-saga';
import { cancelHolds, chargeAdjacentSeats, dropAdjacentSeats, holdSeats } from '#/api/addons';
import type { OpenBooking } from '#/api/openBooking';
import type { AdjacentSeatFeeRequest, CancelHoldRequest } from '#/types/addonRequests';
import { type AdjacentSeatChange, holdOrderOf, matchHolds } from '../model/sync/adjacentSeats';
import { takenEmptySeats } from '../model/sync/refusals';
import type { LoadedAddons } from '../model/types';
import { isNotToBeHad } from './attempt';

type HeldSeats = ReturnType<typeof matchHolds>;

/** Releases seats that were given up. What was paid for them is lost. */
function* cancel(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const CancelPsuedoPNR = changes.flatMap(({ booked }) =>
    booked ? { TXNID: booked.TXNID ?? '', PseudoPNR: booked.PseudoPNR ?? '' } : [],
  );
  if (CancelPsuedoPNR.length === 0) return;
  yield* call(release, booking, CancelPsuedoPNR);
  const paxKeys = changes
    .filter(({ booked }) => booked && !booked.isPaid)
    .map(({ passengerKey, route }) => ({ passengerKey, route }));
  if (paxKeys.length > 0) yield* call(dropAdjacentSeats, booking, paxKeys);
}

function* release(booking: OpenBooking, holds: CancelHoldRequest['CancelPsuedoPNR']) {
  try {
    yield* call(cancelHolds, booking, holds);
  } catch {
    // A hold that stays ends by itself.
  }
}

function* hold(booking: OpenBooking, changes: readonly AdjacentSeatChange[]) {
  const orders = changes.flatMap(({ chosen }) => (chosen ? holdOrderOf(chosen) : []));
  if (orders.length === 0) return [];
  try {
    return (yield* call(holdSeats, booking, orders)).CreateHoldBookingsResponse;
  } catch (failure) {
    if (!isNotToBeHad(failure)) throw failure;
    return [];
  }
}

/** Some of the seats are kept: they can't be held as long as the old hold lasts. */
const isExtended = ({ booked, chosen }: AdjacentSeatChange) =>
  chosen?.seats.some((seat) => booked?.seats.includes(seat)) ?? false;

/** Blocks the chosen seats in bookings of their own. The payment confirms those that the booking has by then. */
export function* holdAdjacentSeats(booking: OpenBooking, addons: LoadedAddons, changes: readonly AdjacentSeatChange[]) {
  yield* call(cancel, booking, changes.filter(isExtended));
  const held = matchHolds(changes, yield* call(hold, booking, changes));
  const holds = held.map((change) => change.hold);
  const taken = changes.filter(({ chosen }) => chosen && !held.some((change) => change.chosen === chosen));
  if (taken.length > 0) {
    // The next attempt asks for all of them again.
    if (holds.length > 0) yield* call(release, booking, holds);
    throw takenEmptySeats(addons, taken);
  }
  return held;
}

/** Gives up the old seats once all the rest is accepted, and charges for the new ones. */
export function* settleAdjacentSeats(booking: OpenBooking, changes: readonly AdjacentSeatChange[], held: HeldSeats) {
  yield* call(
    cancel,
    booking,
    changes.filter((change) => !isExtended(change)),
  );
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
