import type { CheckinRequest } from '#/types/checkin';
import { Refusal } from '../refusal';
import type { Visitor } from '../visitors';
import { isCheckinOpen } from './checkinWindow';

/** Gives passengers of a booking their boarding passes for a journey. */
export function checkIn(visitor: Visitor, { recordLocator, journeyKey, passengers }: CheckinRequest, now: Date) {
  const booked = visitor.reservations.get(recordLocator ?? '');
  const journey = booked?.journeys.find((candidate) => candidate.journeyKey === journeyKey);
  if (!booked || !journey) throw new Refusal(404, 'nsk-server:JourneyNotFound');
  if (!isCheckinOpen(booked, journey, now)) throw new Refusal(400, 'nsk-server:CheckinNotAllowed');

  const passengerKeys = passengers.map(({ passengerKey }) => passengerKey);
  const checkedIn = [...new Set([...(journey.checkedIn ?? []), ...passengerKeys])];
  visitor.current = {
    ...booked,
    journeys: booked.journeys.map((present) => (present === journey ? { ...journey, checkedIn } : present)),
  };
  visitor.reservations.set(recordLocator ?? '', visitor.current);
}
