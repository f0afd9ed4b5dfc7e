import type { ByPlace } from '#/types/addons';
import type { Booking, Designator, Journey, PassengerFee, Segment } from '#/types/booking';
import { mapValues } from '#/utils/mapValues';
import { EXTRA_SEAT_SSR_CODES } from './ssrCodes';

/** The origin and destination codes, "DELBOM" or with a separator "DEL-BOM". */
export const marketOf = ({ designator }: { readonly designator: Designator }, separator = '') =>
  designator.origin + separator + designator.destination;

export const findJourney = (booking: Booking, journeyKey: string) =>
  booking.journeys.find((journey) => journey.journeyKey === journeyKey);

export const findSegment = (booking: Booking, journeyKey: string, segmentKey: string) =>
  findJourney(booking, journeyKey)?.segments.find((segment) => segment.segmentKey === segmentKey);

/** The segments of a booking, or of one of its journeys. */
export const segmentsOf = (booking: Booking, journeyKey?: string) =>
  booking.journeys
    .filter((journey) => journeyKey === undefined || journey.journeyKey === journeyKey)
    .flatMap(({ segments }) => segments);

/** What each passenger holds on each of those segments. */
export const passengerSegmentsOf = (booking: Booking, journeyKey?: string) =>
  segmentsOf(booking, journeyKey).flatMap(({ passengerSegment }) => Object.values(passengerSegment));

/** A fee is for a whole segment or for one of its legs. */
export function isFeeOn(segment: Segment, { flightReference }: PassengerFee) {
  const market = flightReference?.slice(-6);
  return marketOf(segment) === market || segment.legs.some((leg) => marketOf(leg) === market);
}

export const holdsSsr = (segment: Segment | undefined, passengerKey: string, ssrCode: string) =>
  segment?.passengerSegment[passengerKey]?.ssrs.some((ssr) => ssr.ssrCode === ssrCode) ?? false;

/** Whether seats stay empty beside the passenger. The fee for them may outlive them. */
export const keepsSeatsEmpty = (segment: Segment | undefined, passengerKey: string) =>
  EXTRA_SEAT_SSR_CODES.some((code) => holdsSsr(segment, passengerKey, code));

/** A table by journey and segment. */
export const tabulateSegments = <T>(booking: Booking, read: (segment: Segment, journey: Journey) => T) =>
  Object.fromEntries(
    booking.journeys.map((journey) => [
      journey.journeyKey,
      Object.fromEntries(journey.segments.map((segment) => [segment.segmentKey, read(segment, journey)])),
    ]),
  );

/** A table by journey, segment and passenger. */
export const tabulate = <T>(
  booking: Booking,
  read: (passengerKey: string, segment: Segment, journey: Journey) => T,
): ByPlace<T> =>
  tabulateSegments(booking, (segment, journey) =>
    mapValues(booking.passengers, (_, passengerKey) => read(passengerKey, segment, journey)),
  );
