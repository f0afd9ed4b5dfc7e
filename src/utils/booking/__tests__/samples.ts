import { toBooking } from '../../../../backend/domain/bookingRecord';
import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import type { Reservation } from '../../../../backend/domain/reservation';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';
import { commit, sellSsrs } from '../../../../backend/domain/selling';

export const now = new Date('2024-03-01T06:00:00Z');

export const samples = sampleReservations(now);

export function sampleOf(recordLocator: string) {
  const reservation = samples.find((sample) => sample.recordLocator === recordLocator);
  if (!reservation) throw new Error(`No sample ${recordLocator}`);
  return reservation;
}

export const read = (reservation: Reservation) => toBooking(reservation, now);

/** A second meal and a drink for a passenger of EXTRAS: chosen, and then committed. */
export function sellMealAndDrink() {
  const extras = sampleOf('EXTRAS');
  const [journey] = extras.journeys;
  const segmentKeys = journey?.flights.map(segmentKeyOf) ?? [];
  const sell = (reservation: Reservation, ssrCode: string) =>
    sellSsrs(reservation, [{ passengerKey: 'passenger1', ssrCode, segmentKeys, amount: 400 }], now);
  const chosen = sell(sell(extras, 'VGML'), 'BEER');
  const place = { journeyKey: journey?.journeyKey ?? '', segmentKey: segmentKeys[0] ?? '', passengerKey: 'passenger1' };
  return { place, chosen, committed: commit(chosen, 'EXTRAS', now) };
}
