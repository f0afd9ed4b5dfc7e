/*
 * Finds out which passengers and segments have a bundle. Two bundles are recognised by a code the
 * passenger holds, TarlaMax by the product class of the journey or by the seats taken.
 */
import type { BundlePaxMap, TarlaMaxSeats } from '#/types/addons';
import type { Booking, Segment } from '#/types/booking';
import { isJourneyHasTarlaMaxProductClass } from './productClasses';
import { holdsSsr, segmentsOf } from './segments';
import { SEAT_MEAL_COMBO_SSR_KEY_BACKEND, TARLA_PLUS_SSR_KEY_BACKEND } from './ssrCodes';

/** Segments without passengers are left out. */
const passengersWho = (booking: Booking, isOne: (segment: Segment, passengerKey: string) => boolean): BundlePaxMap =>
  Object.fromEntries(
    segmentsOf(booking)
      .map(
        (segment) =>
          [
            segment.segmentKey,
            Object.keys(segment.passengerSegment).filter((passengerKey) => isOne(segment, passengerKey)),
          ] as const,
      )
      .filter(([, passengerKeys]) => passengerKeys.length > 0),
  );

export const getSeatMealComboData = (booking: Booking) =>
  passengersWho(booking, (segment, passengerKey) => holdsSsr(segment, passengerKey, SEAT_MEAL_COMBO_SSR_KEY_BACKEND));

export const getTarlaPlusComboData = (booking: Booking) =>
  passengersWho(booking, (segment, passengerKey) => holdsSsr(segment, passengerKey, TARLA_PLUS_SSR_KEY_BACKEND));

/** A segment without a list of TarlaMax seats counts as one in the bundle. */
export function extractTarlaMaxData(booking: Booking, tarlaMaxSeats: TarlaMaxSeats) {
  // Looks at a passenger's first seat only. No seat, or a segment without a list, means no.
  const sitsInMax = ({ segmentKey, passengerSegment }: Segment, passengerKey: string) => {
    const seat = passengerSegment[passengerKey]?.seats[0];
    return seat !== undefined && (tarlaMaxSeats[segmentKey]?.includes(seat.unitKey) ?? false);
  };
  // A single passenger in another seat is enough to rule the segment out.
  const isAllMax = (segment: Segment) =>
    tarlaMaxSeats[segment.segmentKey] === undefined ||
    Object.keys(segment.passengerSegment).every((passengerKey) => sitsInMax(segment, passengerKey));

  const tarlaMaxFareJourneys = booking.journeys
    .map(({ journeyKey }) => journeyKey)
    .filter((journeyKey) => isJourneyHasTarlaMaxProductClass(booking, journeyKey));
  // With the fare every segment of the journey counts, whatever the seats; otherwise each segment
  // is judged alone.
  const tarlaMaxAddonSegments = booking.journeys
    .flatMap(({ journeyKey, segments }) =>
      tarlaMaxFareJourneys.includes(journeyKey) ? segments : segments.filter(isAllMax),
    )
    .map(({ segmentKey }) => segmentKey);

  // The passengers go by seat alone, so a segment without a list can be among the segments and
  // still have no passengers here.
  return { tarlaMaxFareJourneys, tarlaMaxAddonSegments, tarlaMaxAddonPax: passengersWho(booking, sitsInMax) };
}
