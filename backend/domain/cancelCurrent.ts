import type { Cancellation } from '#/api/tripChanges';
import { Refusal } from '../refusal';
import { currentOf, type Visitor } from '../visitors';
import { cancelJourney } from './cancelling';
import { commitCurrent } from './commitCurrent';
import { journeysAhead } from './offers';
import { isVerified } from './oneTimeCodes';

/** Cancels a flight of what the visitor works on, and books whatever else was changed there. */
export function cancelCurrent(visitor: Visitor, { journeyKey, voucherNumber }: Cancellation, now: Date) {
  const current = currentOf(visitor);
  const { agent, changeRefusal, cancellationVoucher } = current;
  if (changeRefusal) throw new Refusal(500, changeRefusal);
  if (agent && !isVerified(visitor, 'CANCELBOOKING')) throw new Refusal(403, 'nsk-server:OtpNotVerified');
  if (!journeysAhead(current, now).some((journey) => journey.journeyKey === journeyKey)) {
    throw new Refusal(500, 'nsk-server:JourneyNotFound');
  }
  const isFree = !!voucherNumber && voucherNumber === cancellationVoucher;
  const cancelled = cancelJourney(current, journeyKey, isFree, now);
  visitor.current = isFree ? { ...cancelled, cancellationVoucher: undefined } : cancelled;
  return commitCurrent(visitor, now);
}
