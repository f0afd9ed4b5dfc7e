import type { BookedSeat, Fare, PassengerSegment, Segment, SegmentSsr } from '#/types/booking';
import { isCheckinable, whyClosed } from './checkinWindow';
import { isInternational } from './fares';
import {
  designatorOf,
  flightReferenceOf,
  identifierOf,
  legRecordsOf,
  observedLegsOf,
  segmentKeyOf,
} from './flightRecords';
import { ssrNumberOf } from './passengerFees';
import { passKeyOf } from './passKeys';
import type { BookedJourney, Reservation, Sale, SoldSeat, SoldSsr, Traveller } from './reservation';
import type { Flight } from './timetable';

/** Sold to those who fly only if a seat is left. */
const STANDBY = 'Z';

/** A journey's fare is charged with its first flight; the flights after a change of planes carry it without a price. */
const withoutPrice = (fare: Fare): Fare => ({
  ...fare,
  passengerFares: fare.passengerFares.map((passengerFare) => ({
    ...passengerFare,
    fareAmount: 0,
    revenueFare: 0,
    serviceCharges: passengerFare.serviceCharges.slice(0, 1).map((charge) => ({ ...charge, amount: 0 })),
  })),
});

function ssrRecord(reservation: Reservation, flight: Flight, ssr: SoldSsr): SegmentSsr {
  const { ssrCode, ssrKey, feeCode, note = null, legKey, createdDate } = ssr;
  const leg = legRecordsOf(flight).find((record) => record.legKey === legKey);
  const { origin, destination } = leg?.designator ?? designatorOf([flight]);
  return {
    ssrCode,
    ssrKey,
    ssrNumber: ssrNumberOf(reservation, ssr),
    feeCode,
    note,
    market: { origin, destination },
    count: 1,
    isConfirmed: createdDate <= reservation.modifiedDate,
  };
}

const seatRecord = (
  { modifiedDate }: Reservation,
  { unitKey, unitDesignator, seatInformation, createdDate }: SoldSeat,
): BookedSeat => ({ unitKey, unitDesignator, seatInformation, isaddedInState: createdDate > modifiedDate });

function passengerSegment(
  reservation: Reservation,
  { checkedIn = [] }: BookedJourney,
  flight: Flight,
  { passengerKey, infant }: Traveller,
): PassengerSegment {
  const segmentKey = segmentKeyOf(flight);
  const isOwn = (sale: Sale) => sale.passengerKey === passengerKey;
  return {
    passengerKey,
    liftStatus: checkedIn.includes(passKeyOf(segmentKey, passengerKey)) ? 1 : 0,
    hasInfant: !!infant,
    seats: reservation.seats
      .filter((seat) => isOwn(seat) && seat.segmentKey === segmentKey)
      .map((seat) => seatRecord(reservation, seat)),
    ssrs: reservation.ssrs
      .filter((ssr) => isOwn(ssr) && ssr.segmentKeys.includes(segmentKey))
      .map((ssr) => ssrRecord(reservation, flight, ssr)),
  };
}

export function segmentRecord(reservation: Reservation, journey: BookedJourney, flight: Flight, now: Date): Segment {
  const isFirst = flight === journey.flights[0];
  const isOpen = isCheckinable(reservation, journey, now);
  const delay = journey.delays?.[journey.flights.indexOf(flight)];
  const legs = observedLegsOf(flight, reservation.category, now, delay);
  return {
    segmentKey: segmentKeyOf(flight),
    designator: designatorOf([flight]),
    identifier: identifierOf(flight),
    flightReference: flightReferenceOf(flight),
    international: isInternational({ ...journey, flights: [flight] }),
    isConfirming: !!journey.isConfirming,
    isStandby: journey.fare.classOfService === STANDBY,
    isCheckinable: isOpen,
    ...(!isOpen && { checkinableReason: whyClosed(reservation, journey) }),
    fares: [isFirst ? journey.fare : withoutPrice(journey.fare)],
    legs:
      journey.isCancelled || journey.cancelledFlight === flight.number
        ? legs.map((leg) => ({
            ...leg,
            legInfo: { ...leg.legInfo, status: 2 },
            operationsInfo: { operationalstatus: 'Cancelled' },
          }))
        : legs,
    passengerSegment: Object.fromEntries(
      reservation.travellers.map((traveller) => [
        traveller.passengerKey,
        passengerSegment(reservation, journey, flight, traveller),
      ]),
    ),
  };
}
