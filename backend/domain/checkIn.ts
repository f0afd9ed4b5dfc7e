import type { CheckinRequest } from '#/types/checkin';
import { Refusal } from '../refusal';
import { currentOf, keepReservation, type Visitor } from '../visitors';
import { addSsrs } from './addons';
import { isCheckinable, isCheckinOpen } from './checkinWindow';
import { commitCurrent } from './commitCurrent';
import { segmentKeyOf } from './flightRecords';
import { salesFor } from './offers';
import { passKeysFor } from './passKeys';

/** Gives passengers of a booking their boarding passes for a journey. */
export function checkIn(visitor: Visitor, { recordLocator, journeyKey, passengers }: CheckinRequest, now: Date) {
  const booked = visitor.reservations.get(recordLocator ?? '');
  const journey = booked?.journeys.find((candidate) => candidate.journeyKey === journeyKey);
  if (!booked || !journey) throw new Refusal(404, 'nsk-server:JourneyNotFound');
  if (!isCheckinOpen(booked, journey, now)) throw new Refusal(400, 'nsk-server:CheckinNotAllowed');

  const passengerKeys = passengers.map(({ passengerKey }) => passengerKey);
  const checkedIn = [...new Set([...(journey.checkedIn ?? []), ...passKeysFor(journey, passengerKeys)])];
  keepReservation(visitor, {
    ...booked,
    journeys: booked.journeys.map((present) => (present === journey ? { ...journey, checkedIn } : present)),
  });
}

/** Leaves a passenger's seats and boarding passes to the airline, wherever check-in is open. */
export function checkInAutomatically(visitor: Visitor, passengerKey: string, now: Date) {
  const reservation = currentOf(visitor);
  const openFlights = reservation.journeys
    .filter((journey) => isCheckinable(reservation, journey, now))
    .flatMap(({ flights }) => flights.map(segmentKeyOf));
  const orders = salesFor(reservation, now).filter(
    ({ sale }) =>
      sale.ssrCode === 'AUTC' &&
      sale.passengerKey === passengerKey &&
      sale.segmentKeys.every((segmentKey) => openFlights.includes(segmentKey)),
  );
  if (orders.length === 0) throw new Refusal(400, 'nsk-server:CheckinNotAllowed');
  visitor.current = addSsrs(reservation, orders, now);
  return commitCurrent(visitor, now);
}
