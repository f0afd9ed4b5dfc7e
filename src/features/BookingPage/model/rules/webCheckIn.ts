import type { Booking } from '#/types/booking';
import { journeysToCheckIn } from '#/utils/booking/checkIn';

export const reasonForNotCheckinableBooking = (booking: Booking) =>
  journeysToCheckIn(booking)[0]?.segments[0]?.checkinableReason;

/** Web check-in of the booking in the name of its first passenger. */
export function webCheckInOf({ recordLocator, passengers, primaryPassengerKey }: Booking) {
  const passenger = passengers[primaryPassengerKey] ?? Object.values(passengers)[0];
  const { first = '', last = '' } = passenger?.name ?? {};
  return `/checkin/trip-details?pnr=${recordLocator}&first=${encodeURIComponent(first)}&last=${encodeURIComponent(last)}`;
}

export const canCheckIn = ({ flags, info }: Booking) => flags.isCheckinable && info.paidStatus > 0;
