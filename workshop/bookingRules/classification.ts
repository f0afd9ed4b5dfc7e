/*
 * Sorts bookings by status, fees and departure times, and rounds amounts for display.
 */
import type { Booking } from '#/types/booking';
import { hasFee } from '#/utils/booking/classification';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { getDepartureInstant } from '#/utils/booking/flight';

/**
 * Without `info` a booking is neither saved nor new.
 */
export const isBookingSaved = (booking?: Partial<Booking>) =>
  booking?.info !== undefined && booking.info.status !== bookingInfoStatus.Default;

/**
 * Relies on the order of the status numbers: everything up to `Hold` is new.
 */
export const isNewBooking = (booking?: Partial<Booking>) =>
  booking?.info !== undefined && booking.info.status <= bookingInfoStatus.Hold;

export const isBookingInModifyFlow = ({ passengers }: Booking) => hasFee(passengers, 'CHG');

/**
 * One journey that leaves now or later is enough.
 */
export const hasUpcomingJourney = (booking: Booking, now = new Date()) =>
  booking.journeys.some((journey) => getDepartureInstant(booking, journey) >= now);

export function getConvertDecimal(currencyCode: string, amount: number) {
  const decimals = currencyCode === 'INR' ? 0 : 2;
  // Scaling first rounds at the last decimal kept: 10.126 dollars become 1013 cents, then "10.13".
  return (Math.round(amount * 10 ** decimals) / 10 ** decimals).toFixed(decimals);
}
