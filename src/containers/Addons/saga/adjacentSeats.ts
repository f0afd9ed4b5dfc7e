import { call } from 'typed-redux-saga';
import { cancelHolds, chargeAdjacentSeats, dropAdjacentSeats, holdSeats } from '#/api/addons';
import type { AdjacentSeatFeeRequest, AdjacentSeatHold } from '#/types/addonRequests';
import { storageUtils } from '#/utils/storageUtils';
import { type AdjacentSeatChange, holdOrderOf, matchHolds } from '../model/sync/adjacentSeats';
import type { LoadedAddons } from '../model/types';

type HeldSeats = ReturnType<typeof matchHolds>;

function* cancel({ currentBooking: { passengers, info } }: LoadedAddons, changes: readonly AdjacentSeatChange[]) {
  const CancelPsuedoPNR = changes.flatMap(({ booked }) =>
    booked ? { TXNID: booked.TXNID ?? '', PseudoPNR: booked.PseudoPNR ?? '' } : [],
  );
  if (CancelPsuedoPNR.length === 0) return [];
  try {
    yield* call(cancelHolds, { CancelPsuedoPNR, passengers, info });
  } catch {
    // A hold that stays ends by itself.
  }
  return CancelPsuedoPNR;
}

function* hold(changes: readonly AdjacentSeatChange[]) {
  const orders = changes.flatMap(({ chosen }) => (chosen ? holdOrderOf(chosen) : []));
  if (orders.length === 0) return [];
  try {
    return (yield* call(holdSeats, orders)).CreateHoldBookingsResponse;
  } catch {
    return [];
  }
}

/** Blocks the chosen seats in bookings of their own, which the payment confirms. Those given up are let go. */
export function* holdAdjacentSeats(addons: LoadedAddons, changes: readonly AdjacentSeatChange[]) {
  const stored = yield* call(storageUtils.retrieveConfirmationBooking);
  const cancelled = yield* call(cancel, addons, changes);
  const held = matchHolds(changes, yield* call(hold, changes));
  const isCancelled = ({ TXNID, PseudoPNR }: Pick<AdjacentSeatHold, 'TXNID' | 'PseudoPNR'>) =>
    cancelled.some((entry) => entry.TXNID === TXNID && entry.PseudoPNR === PseudoPNR);
  yield* call(storageUtils.storeDataToConfirmBooking, [
    ...stored.filter((entry) => !isCancelled(entry)),
    ...held.map((change) => change.hold),
  ]);
  return held;
}

/** Charges only for seats that are held. */
export function* settleAdjacentSeats(
  { currentBooking }: LoadedAddons,
  changes: readonly AdjacentSeatChange[],
  held: HeldSeats,
) {
  const { passengers, info, journeys, currencyCode } = currentBooking;
  const paxKeys = changes.flatMap(({ booked, passengerKey, route }) => (booked ? { passengerKey, route } : []));
  if (paxKeys.length > 0) yield* call(dropAdjacentSeats, { paxKeys, passengers, info });
  if (held.length === 0) return;

  const passangerKeys: Record<string, AdjacentSeatFeeRequest['passangerKeys'][string]> = {};
  for (const { journeyKey, passengerKey, chosen } of held) {
    passangerKeys[journeyKey] = { ...passangerKeys[journeyKey], [passengerKey]: chosen };
  }
  yield* call(chargeAdjacentSeats, {
    passangerKeys,
    origin: journeys[0]?.designator.origin ?? '',
    collectedCurrencyCode: currencyCode,
    VirtualPNR: held.map(({ hold, journeyKey }) => ({ ...hold, journeyKey })),
  });
}
