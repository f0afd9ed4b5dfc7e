import { toBooking } from '../../../../backend/domain/bookingRecord';
import type { Reservation } from '../../../../backend/domain/reservation';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';

export const now = new Date('2024-03-01T06:00:00Z');

export const samples = sampleReservations(now);

export function sampleOf(recordLocator: string) {
  const reservation = samples.find((sample) => sample.recordLocator === recordLocator);
  if (!reservation) throw new Error(`No sample ${recordLocator}`);
  return reservation;
}

export const read = (reservation: Reservation) => toBooking(reservation, now);
