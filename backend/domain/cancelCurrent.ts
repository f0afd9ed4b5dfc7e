import type { Cancellation } from '#/api/tripChanges';
import { getTLCRAvailable } from '#/utils/booking/flight';
import { Refusal } from '../refusal';
import { currentOf, type Visitor } from '../visitors';
import { giveCredit } from './benefits';
import { toBooking } from './bookingRecord';
import { cancelJourney } from './cancelling';
import { commitCurrent } from './commitCurrent';
import { sum } from './money';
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
  const isCredited = !isFree && getTLCRAvailable(toBooking(current, now), journeyKey, now);
  const cancelled = cancelJourney(current, journeyKey, isFree, now);
  visitor.current = isFree ? { ...cancelled, cancellationVoucher: undefined } : cancelled;
  const booking = commitCurrent(visitor, now);
  if (isCredited && current.recordLocator) {
    const refunds = cancelled.payments.slice(current.payments.length);
    giveCredit(visitor, current.recordLocator, -sum(refunds.map(({ amounts }) => amounts.amount)));
  }
  return booking;
}
