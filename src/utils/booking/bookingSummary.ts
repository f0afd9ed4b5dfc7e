import type { Booking } from '#/types/booking';
import { getPassengerLabel } from './passengers';
import { getPassengersInfoSegmentWise, type PassengerSegmentInfo } from './segmentPassengers';
import { nameOf } from './travellerNames';

/** `legInfo.status` of a flight that doesn't leave. */
const CANCELLED = 2;

type PassengerLine = Pick<
  PassengerSegmentInfo,
  'fullName' | 'typeLabel' | 'seat' | 'specialServices' | 'paxKey' | 'adjacentSeats' | 'passengerTypeCode'
>;

/** Who flies on a flight, with seats and services. */
export interface SegmentSummary {
  /** "DEL - BOM"; empty for a booking without flights. */
  readonly segmentShortNameString: string;
  readonly origin: string;
  readonly destination: string;
  readonly isJourneyCancelled: boolean;
  readonly passengersInfo: readonly PassengerLine[];
}

export const getReviewBookingDetails = ({ journeys, passengers }: Booking): readonly SegmentSummary[] =>
  journeys.flatMap(({ segments }) => {
    const isJourneyCancelled = segments.some(({ legs }) => legs.some(({ legInfo }) => legInfo.status === CANCELLED));
    return segments.map((segment) => {
      const { origin, destination } = segment.designator;
      return {
        segmentShortNameString: `${origin} - ${destination}`,
        origin,
        destination,
        isJourneyCancelled,
        passengersInfo: getPassengersInfoSegmentWise(passengers, segment, segments.length === 1),
      };
    });
  });

/** Of a booking without flights there are only the names to show. */
function getBasicPassengerDetails({ passengers }: Booking): readonly SegmentSummary[] {
  const passengersInfo = Object.values(passengers).flatMap((passenger): PassengerLine[] => {
    const { name, passengerKey, passengerTypeCode } = passenger;
    if (!name) return [];
    return [
      {
        fullName: nameOf(passenger),
        typeLabel: getPassengerLabel(passenger),
        seat: '-',
        specialServices: '-',
        paxKey: passengerKey,
        adjacentSeats: [],
        passengerTypeCode,
      },
    ];
  });
  return [{ segmentShortNameString: '', origin: '', destination: '', isJourneyCancelled: false, passengersInfo }];
}

export const summarizeTravellers = (booking: Booking) =>
  booking.journeys.length > 0 ? getReviewBookingDetails(booking) : getBasicPassengerDetails(booking);
