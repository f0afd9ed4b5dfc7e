/*
 * Finds journeys and segments by the product classes of their fares.
 */
import type { Booking } from '#/types/booking';
import { CORPORATE_CLASSES, hasFareOf, keysOf } from '#/utils/booking/productClasses';
import { findSegment } from '#/utils/booking/segments';

/**
 * Gives the keys of the journeys, not the journeys themselves.
 */
export const extractCorporateFareData = ({ journeys }: Booking) => ({
  corporateFareJourneys: keysOf(journeys.filter((journey) => hasFareOf(journey.segments, CORPORATE_CLASSES))),
});

/**
 * Looks at one segment and all its fares; a segment that isn't found gives false.
 */
export const isProductExist = (
  booking: Booking,
  journeyKey: string,
  segmentKey: string,
  productClasses: readonly string[],
) =>
  findSegment(booking, journeyKey, segmentKey)?.fares.some(({ productClass }) =>
    productClasses.includes(productClass),
  ) ?? false;
