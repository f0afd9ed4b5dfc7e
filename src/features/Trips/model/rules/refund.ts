import type { Booking, JourneyFee } from '#/types/booking';
import { getExtrasAmountFeesJourneyWise, getExtrasAmountJourneyWise } from '#/utils/booking/extras';
import { getFaresAmountJourneyWise } from '#/utils/booking/fares';
import { getTLCRAvailable } from '#/utils/booking/flight';
import { getTotalNumberOfPassengers } from '#/utils/booking/passengers';
import { findJourney } from '#/utils/booking/segments';

export interface Refund {
  /** What was paid for the journey, without convenience fees. */
  readonly initialAmount: number;
  /** At most what the journey has cost. */
  readonly cancelAmount: number;
  /** TarlaCredit pays the charges, and the refund goes to the booking's credit shell. */
  readonly isTLCRAvailable: boolean;
  /** What TarlaCredit itself has cost. */
  readonly nonRefundAmount: number;
}

/**
 * What comes back for a cancelled journey. It costs nothing where the airline names a fee for others of the trip alone;
 * undefined where it names none.
 */
export function refundOf(
  booking: Booking,
  journeyKey: string,
  fees: readonly JourneyFee[],
  now = new Date(),
): Refund | undefined {
  if (!fees.some(({ journeykey }) => findJourney(booking, journeykey))) return undefined;
  const fee = fees.find(({ journeykey }) => journeykey === journeyKey)?.data.amount ?? 0;
  const fares = getFaresAmountJourneyWise(booking)[journeyKey] ?? 0;
  const extras = getExtrasAmountJourneyWise(booking)[journeyKey]?.totalAddonsAmount ?? 0;
  const nonRefundAmount = getExtrasAmountFeesJourneyWise(booking, journeyKey);
  const isTLCRAvailable = getTLCRAvailable(booking, journeyKey, now);
  const charges = Math.min(getTotalNumberOfPassengers(booking) * fee, fares + extras);
  return {
    initialAmount: fares + extras + nonRefundAmount,
    cancelAmount: isTLCRAvailable ? 0 : charges,
    isTLCRAvailable,
    nonRefundAmount,
  };
}
