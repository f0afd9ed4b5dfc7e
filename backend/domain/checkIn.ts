import { Refusal } from '../refusal';
import { currentOf, type Visitor } from '../visitors';
import { isCheckinOpen } from './checkinWindow';

/** Gives passengers of the booking that the visitor works on their boarding passes for a journey. */
export function checkIn(visitor: Visitor, journeyKey: string, passengerKeys: readonly string[], now: Date) {
  const recordLocator = currentOf(visitor).recordLocator ?? '';
  const booked = visitor.reservations.get(recordLocator);
  const journey = booked?.journeys.find((candidate) => candidate.journeyKey === journeyKey);
  if (!booked || !journey) throw new Refusal(404, 'nsk-server:JourneyNotFound');
  if (!isCheckinOpen(booked, journey, now)) throw new Refusal(400, 'nsk-server:CheckinNotAllowed');

  const checkedIn = [...new Set([...(journey.checkedIn ?? []), ...passengerKeys])];
  visitor.current = {
    ...booked,
    journeys: booked.journeys.map((present) => (present === journey ? { ...journey, checkedIn } : present)),
  };
  visitor.reservations.set(recordLocator, visitor.current);
}
