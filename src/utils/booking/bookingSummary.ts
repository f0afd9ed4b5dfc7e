/*
 * Lists who flies on which flight, with seats and services, one entry for each segment. A booking
 * without journeys gets a single entry with names only, so both cases can be shown in the same
 * way.
 */
import type { Booking } from '#/types/booking';
import { flightsLeft } from './flightsLeft';
import { getPassengerLabel } from './passengers';
import { getPassengersInfoSegmentWise, type PassengerSegmentInfo } from './segmentPassengers';
import { marketOf } from './segments';
import { nameOf } from './travellerNames';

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
  /**
   * Set for the whole journey: one cancelled flight of two marks both segments, even the one that
   * is still flown.
   */
  readonly isJourneyCancelled: boolean;
  readonly passengersInfo: readonly PassengerLine[];
}

/**
 * Segments of all journeys come in one flat list: two journeys with two flights each give four
 * entries.
 */
export const getReviewBookingDetails = ({ journeys, passengers }: Booking): readonly SegmentSummary[] =>
  journeys.flatMap((journey) =>
    journey.segments.map((segment) => ({
      segmentShortNameString: marketOf(segment, ' - '),
      origin: segment.designator.origin,
      destination: segment.designator.destination,
      isJourneyCancelled: flightsLeft(journey.segments) !== 'all',
      passengersInfo: getPassengersInfoSegmentWise(passengers, segment, journey.segments.length === 1),
    })),
  );

/** Of a booking without flights there are only the names to show. */
function getBasicPassengerDetails({ passengers }: Booking): readonly SegmentSummary[] {
  const passengersInfo = Object.values(passengers).flatMap((passenger): PassengerLine[] => {
    const { name, passengerKey, passengerTypeCode } = passenger;
    // Travellers whose names aren't entered yet are skipped.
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
  // One entry even if nobody has a name; its list of passengers is empty then.
  return [{ segmentShortNameString: '', origin: '', destination: '', isJourneyCancelled: false, passengersInfo }];
}

export const summarizeTravellers = (booking: Booking) =>
  booking.journeys.length > 0 ? getReviewBookingDetails(booking) : getBasicPassengerDetails(booking);
