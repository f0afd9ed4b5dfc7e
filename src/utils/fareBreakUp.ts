import type { Booking } from '#/types/booking';
import { getFaresAmountJourneyWise } from './booking/fares';

/** What the onward and the return journey of a booking cost; 0 where there is none. */
export function getFareBreakUp(booking: Booking) {
  const amounts = getFaresAmountJourneyWise(booking);
  const totalOf = (index: number) => ({ value: amounts[booking.journeys[index]?.journeyKey ?? ''] ?? 0 });
  return { journeyTotalAmount: [totalOf(0), totalOf(1)] as const };
}
