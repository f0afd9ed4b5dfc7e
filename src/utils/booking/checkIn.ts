/*
 * Answers check-in and add-on questions by walking a booking's journeys, segments and passenger
 * segments, without changing any of them. The check-in tests build on each other: the journeys
 * still to check in are found first, and the web test then looks for one among them that leaves
 * from India without an unaccompanied minor. The auto check-in tests come down to one lookup per
 * passenger and segment, and the add-on helpers gather service codes from the same passenger
 * segments.
 */
import type { Booking, Segment } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { Maybe } from '#/types/maybe';
import { getSSRType } from './addonCatalogue';
import { infantCode } from './codeLists';
import { getDepartureInstant } from './flight';
import { journeysLeft, segmentsLeft } from './flightsLeft';
import { findJourney, findSegment, holdsSsr, passengerSegmentsOf, segmentsOf } from './segments';
import { UNACCOMPANIED_MINOR } from './specialFares';
import { AUTO_CHECKIN_SSR_KEY_BACKEND } from './ssrCodes';

export const GATES_CLOSE = 'Boarding gates close 25 minutes before departure for all flights.';

export const hasAutoCheckIn = (segment: Segment | undefined, passengerKey: string) =>
  holdsSsr(segment, passengerKey, AUTO_CHECKIN_SSR_KEY_BACKEND);

/** The journeys ahead for which somebody isn't checked in. */
export const journeysToCheckIn = (booking: Booking, now = new Date()) =>
  journeysLeft(booking).filter(
    (journey) =>
      now < getDepartureInstant(booking, journey) &&
      segmentsLeft(journey).some(({ passengerSegment }) =>
        Object.values(passengerSegment).some(({ liftStatus }) => liftStatus === 0),
      ),
  );

/** Staff at the airport check in whoever leaves from abroad, and children who travel alone. */
export const checksInOnWeb = (booking: Booking, now?: Date) =>
  journeysToCheckIn(booking, now).some(
    ({ journeyKey }) =>
      booking.flags.DepartingIndia[journeyKey]?.origin &&
      !passengerSegmentsOf(booking, journeyKey).some(({ ssrs }) =>
        ssrs.some(({ ssrCode }) => ssrCode === UNACCOMPANIED_MINOR),
      ),
  );

/** By journey, whether all who were chosen for check-in have it. */
export const getAutoCheckInData = (
  booking: Booking,
  selection: readonly CheckinSelection[] = [],
): Readonly<Record<string, boolean>> =>
  Object.fromEntries(
    selection.flatMap(({ journeyKey, segments: [first] }) =>
      first && findJourney(booking, journeyKey)
        ? [[journeyKey, isAutoCheckInSsrAddedForJourney(booking, journeyKey, first.segmentKey, first.passengers)]]
        : [],
    ),
  );

/**
 * Asks for every passenger on the booking, not just those chosen for check-in, so one traveller
 * without the service makes it false.
 */
export const isSeatsAutoAssignedForSegment = (segment: Segment, booking: Booking) =>
  Object.keys(booking.passengers).every((passengerKey) => hasAutoCheckIn(segment, passengerKey));

export const isSeatsAutoAssignedForJourney = (
  { segments }: { readonly segments: readonly Segment[] },
  booking: Booking,
) => segments.every((segment) => isSeatsAutoAssignedForSegment(segment, booking));

/**
 * Unlike the segment test above, this one looks only at the passengers it is given; an empty list
 * counts as fulfilled once the segment is found.
 */
export function isAutoCheckInSsrAddedForJourney(
  booking: Booking,
  journeyKey: string,
  segmentKey: string,
  passengerKeys: readonly string[],
) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  // The segment is tested first because a key that matches nothing must give false, even when the
  // passenger list is empty.
  return segment !== undefined && passengerKeys.every((passengerKey) => hasAutoCheckIn(segment, passengerKey));
}

/** Whether the booking holds something of the list; "INFT" and "CHD" stand for travelling infants and children. */
export function isRestrictedSsrAdded(booking: Maybe<Booking> | undefined, codes: readonly string[] = []) {
  if (!booking?.passengers || codes.length === 0) return false;
  const isRestricted = (code: string | null) => code !== null && codes.includes(code);
  // Service codes and infants sit on passenger segments, fees and passenger types on the
  // passengers, so both are searched. With codes ['INFT'], a passenger segment with an infant is
  // enough, even if no service there carries that code.
  return (
    passengerSegmentsOf(booking).some(
      ({ ssrs, hasInfant }) =>
        ssrs.some(({ ssrCode }) => isRestricted(ssrCode)) || (hasInfant && isRestricted(infantCode)),
    ) ||
    Object.values(booking.passengers).some(
      ({ fees, passengerTypeCode }) =>
        fees.some(({ code }) => isRestricted(code)) || (passengerTypeCode === 'CHD' && isRestricted('CHD')),
    )
  );
}

/**
 * Keeps duplicates, in order of segment and then passenger: two passengers with the same meal on
 * two segments give four entries. Services without an add-on type are dropped, and a passenger
 * missing from a segment adds nothing.
 */
export const addonCodes = (segments: readonly Segment[], passengerKeys: readonly string[]) =>
  segments.flatMap(({ passengerSegment }) =>
    passengerKeys
      .flatMap((passengerKey) => passengerSegment[passengerKey]?.ssrs ?? [])
      .filter((ssr) => getSSRType(ssr) !== null)
      .map(({ ssrCode }) => ssrCode),
  );

export const getSSRCodesFromBookingsInAddonsPage = (booking: Booking) =>
  addonCodes(segmentsOf(booking), Object.keys(booking.passengers));
