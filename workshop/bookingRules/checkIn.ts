/*
 * Answers what check-in needs to know about a booking: whether the time is right, who is or will
 * be checked in, and which bags and add-ons the chosen passengers have. Selections are read
 * through the first segment of a journey, whose passengers stand for the whole journey. SSR
 * lookups are left to the shared booking helpers.
 */
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { addonCodes, hasAutoCheckIn } from '#/utils/booking/checkIn';
import { marketOf, passengerSegmentsOf, segmentsOf } from '#/utils/booking/segments';
import { AUTO_CHECKIN_SSR_KEY_BACKEND, CHECKIN_BAGGAGE_SSR_CODES } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { HOUR } from '#/utils/durations';

/** Check-in opens 48 hours before the departure and ends 3 hours before it. */
export function isCheckinable(departure: Date, now = new Date()) {
  // A fraction of hours, not rounded: 2 hours and 59 minutes gives about 2.98 and is too late.
  const hoursLeft = (departure.getTime() - now.getTime()) / HOUR;
  // Exactly 3 hours is still in time, exactly 48 is too early.
  return hoursLeft >= 3 && hoursLeft < 48;
}

/**
 * One chosen passenger with one baggage code on the first segment is enough. An empty selection,
 * or a journey without segments in it, gives false.
 */
export const isCheckInBaggageSoldForJourney = (booking: Booking, selection: readonly CheckinSelection[]) =>
  selection.some(({ journeyKey, segments: [first] }) =>
    first?.passengers.some((passengerKey) => {
      const place = { journeyKey, segmentKey: first.segmentKey, passengerKey };
      return CHECKIN_BAGGAGE_SSR_CODES.some((code) => isSSRSold(booking, place, code));
    }),
  );

/**
 * Yields one entry for each matching SSR, so a passenger with automatic check-in on two flights
 * comes twice.
 */
const autoCheckInSsrs = (booking: Booking, journeyKey?: string) =>
  passengerSegmentsOf(booking, journeyKey).flatMap(({ passengerKey, ssrs }) =>
    ssrs
      .filter(({ ssrCode }) => ssrCode === AUTO_CHECKIN_SSR_KEY_BACKEND)
      .map(({ ssrKey }) => ({ passengerKey, ssrKey })),
  );

/** Who has a boarding pass or will be checked in automatically. */
export const getWebCheckinPassengers = (booking: Booking, journeyKey?: string) => [
  ...new Set(
    segmentsOf(booking, journeyKey).flatMap((segment) =>
      Object.values(segment.passengerSegment)
        .filter(({ liftStatus, passengerKey }) => liftStatus === 1 || hasAutoCheckIn(segment, passengerKey))
        .map(({ passengerKey }) => passengerKey),
    ),
  ),
];

/** By the journey's stations ("DEL_BOM"); a passenger is listed once for each segment with automatic check-in. */
export const getWebCheckinBack = (booking: Booking, journeyKey?: string): Readonly<Record<string, readonly string[]>> =>
  Object.fromEntries(
    booking.journeys
      .filter((journey) => journeyKey === undefined || journey.journeyKey === journeyKey)
      .map((journey) => [
        marketOf(journey, '_'),
        autoCheckInSsrs(booking, journey.journeyKey).map(({ passengerKey }) => passengerKey),
      ]),
  );

/**
 * The codes come from all segments of a journey and are not made unique: a wheelchair on two
 * flights gives `WCHR` twice.
 */
export const getSSRCodesFromCheckingInAddonsPage = (booking: Booking, selection: readonly CheckinSelection[] = []) =>
  booking.journeys.flatMap(({ journeyKey, segments }) => {
    // A journey that isn't in the selection is read with an empty list of passengers.
    const chosen = selection.find((entry) => entry.journeyKey === journeyKey);
    return addonCodes(segments, chosen?.segments[0]?.passengers ?? []);
  });
