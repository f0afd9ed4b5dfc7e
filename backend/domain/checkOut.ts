import type { CheckoutSegment } from '#/types/checkin';
import { Refusal } from '../refusal';
import { currentOf, keepReservation, type Visitor } from '../visitors';
import { passKeyOf } from './passKeys';

/** Takes passengers' boarding passes for one flight back. */
export function checkOut(visitor: Visitor, { segmentKey, passengers }: CheckoutSegment) {
  const booked = currentOf(visitor);
  const passes = passengers.map(({ passengerKey }) => passKeyOf(segmentKey, passengerKey));
  const isCheckedIn = (pass: string) => booked.journeys.some(({ checkedIn }) => checkedIn?.includes(pass));
  if (!passes.every(isCheckedIn)) throw new Refusal(400, 'nsk-server:NotCheckedIn');
  const journeys = booked.journeys.map((journey) => ({
    ...journey,
    checkedIn: journey.checkedIn?.filter((pass) => !passes.includes(pass)),
  }));
  keepReservation(visitor, { ...booked, journeys });
}
