/*
 * Offers the cover as soon as one journey is insurable at `now`, so a booking without journeys
 * gets none.
 */
import { isInsurable } from '#/features/Addons/model/rules/cancellationCovers';
import type { Booking } from '#/types/booking';

export const isZeroCancellationAvailable = (booking: Booking, now = new Date()) =>
  booking.journeys.some((journey) => isInsurable(booking, journey, now));
