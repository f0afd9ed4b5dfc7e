import type { Booking, Journey } from '#/types/booking';
import type { BookingChange } from '#/types/club';
import { getDepartureInstant } from '#/utils/booking/flight';
import { HOUR } from '#/utils/durations';

/** Whether a flight leaves so soon that it stays as it is. A domestic one can be cancelled until it has left. */
export function isTooLateFor(purpose: BookingChange, booking: Booking, journey: Journey, now = new Date()) {
  const timeLeft = getDepartureInstant(booking, journey).getTime() - now.getTime();
  if (booking.flags.isInternational.booking) return timeLeft < 4 * HOUR;
  return timeLeft < (purpose === 'CHANGEBOOKING' ? 2 * HOUR : 0);
}
