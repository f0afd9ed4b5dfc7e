import type { Booking, Segment } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import type { Maybe } from '#/types/maybe';
import { HOUR } from '#/utils/durations';
import { getSSRType } from './addonCatalogue';
import { infantCode } from './codeLists';
import { findJourney, findSegment, holdsSsr, marketOf, passengerSegmentsOf, segmentsOf } from './segments';
import { UNACCOMPANIED_MINOR } from './specialFares';
import { AUTO_CHECKIN_SSR_KEY_BACKEND, CHECKIN_BAGGAGE_SSR_CODES } from './ssrCodes';
import { isSSRSold } from './ssrSold';

const hasAutoCheckIn = (segment: Segment | undefined, passengerKey: string) =>
  holdsSsr(segment, passengerKey, AUTO_CHECKIN_SSR_KEY_BACKEND);

/** Staff at the airport check in whoever leaves from abroad, and children who travel alone. */
export const checksInOnWeb = (booking: Booking) =>
  booking.journeys.some(
    ({ journeyKey }) =>
      booking.flags.DepartingIndia[journeyKey]?.origin &&
      !passengerSegmentsOf(booking, journeyKey).some(({ ssrs }) =>
        ssrs.some(({ ssrCode }) => ssrCode === UNACCOMPANIED_MINOR),
      ),
  );

/** Check-in opens 48 hours before the departure and ends 3 hours before it. */
export function isCheckinable(departure: Date, now = new Date()) {
  const hoursLeft = (departure.getTime() - now.getTime()) / HOUR;
  return hoursLeft >= 3 && hoursLeft < 48;
}

export const isCheckInBaggageSoldForJourney = (booking: Booking, selection: readonly CheckinSelection[]) =>
  selection.some(({ journeyKey, segments: [first] }) =>
    first?.passengers.some((passengerKey) => {
      const place = { journeyKey, segmentKey: first.segmentKey, passengerKey };
      return CHECKIN_BAGGAGE_SSR_CODES.some((code) => isSSRSold(booking, place, code));
    }),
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

export const isSeatsAutoAssignedForSegment = (segment: Segment, booking: Booking) =>
  Object.keys(booking.passengers).every((passengerKey) => hasAutoCheckIn(segment, passengerKey));

export const isSeatsAutoAssignedForJourney = (
  { segments }: { readonly segments: readonly Segment[] },
  booking: Booking,
) => segments.every((segment) => isSeatsAutoAssignedForSegment(segment, booking));

export function isAutoCheckInSsrAddedForJourney(
  booking: Booking,
  journeyKey: string,
  segmentKey: string,
  passengerKeys: readonly string[],
) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  return segment !== undefined && passengerKeys.every((passengerKey) => hasAutoCheckIn(segment, passengerKey));
}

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

/** Whether the booking holds something of the list; "INFT" and "CHD" stand for travelling infants and children. */
export function isRestrictedSsrAdded(booking: Maybe<Booking> | undefined, codes: readonly string[] = []) {
  if (!booking?.passengers || codes.length === 0) return false;
  const isRestricted = (code: string | null) => code !== null && codes.includes(code);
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

const addonCodes = (segments: readonly Segment[], passengerKeys: readonly string[]) =>
  segments.flatMap(({ passengerSegment }) =>
    passengerKeys
      .flatMap((passengerKey) => passengerSegment[passengerKey]?.ssrs ?? [])
      .filter((ssr) => getSSRType(ssr) !== null)
      .map(({ ssrCode }) => ssrCode),
  );

export const getSSRCodesFromBookingsInAddonsPage = (booking: Booking) =>
  addonCodes(segmentsOf(booking), Object.keys(booking.passengers));

export const getSSRCodesFromCheckingInAddonsPage = (booking: Booking, selection: readonly CheckinSelection[] = []) =>
  booking.journeys.flatMap(({ journeyKey, segments }) => {
    const chosen = selection.find((entry) => entry.journeyKey === journeyKey);
    return addonCodes(segments, chosen?.segments[0]?.passengers ?? []);
  });
