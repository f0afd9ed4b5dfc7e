import type { Booking, Journey, Segment } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';
import { DAY, HOUR } from '#/utils/durations';
import { stationInstant } from '#/utils/stationTime';
import { equipmentData } from './equipmentData';
import { findJourney, passengerSegmentsOf } from './segments';
import { TARLA_CREDIT_SSR_KEY_BACKEND } from './ssrCodes';

/** TarlaCredit covers cancellations in a window of hours before the departure. */
const TARLA_CREDIT_HOURS = { domestic: 72, international: 96, earliest: 2160 };

export function getAircraftType(equipmentType: string | number, suffix?: string | number | null) {
  const equipment = suffix ? [`${equipmentType}`, `${suffix}`] : [`${equipmentType}`];
  const row = equipmentData.find(
    ({ equipments }) => equipments.length === equipment.length && equipments.every((part, i) => part === equipment[i]),
  );
  return row?.aircraft ?? '';
}

export const getCarrierStringForSegment = ({ identifier }: Pick<Segment, 'identifier'>) =>
  `${identifier.carrierCode} ${identifier.identifier}`;

/** "ZV 101 /205" */
export const getFlightCarrierString = ({ segments }: Pick<Journey, 'segments'>) =>
  `${segments[0]?.identifier.carrierCode} ${segments.map(({ identifier }) => identifier.identifier).join(' /')}`;

export const getDepartureInstant = ({ stationCodeTimeZoneOffsets }: Booking, { designator }: Journey) =>
  stationInstant(designator.departure, stationCodeTimeZoneOffsets[designator.origin]);

/** Whole hours until the departure. */
export const hoursToDeparture = (booking: Booking, journey: Journey, now: Date) =>
  dateUtils.differenceInHours(getDepartureInstant(booking, journey), now);

export function getFlightDuration(
  arrival: string,
  departure: string,
  arrivalOffset: number,
  departureOffset: number,
  areTimesUtc = false,
) {
  const start = areTimesUtc ? new Date(departure) : stationInstant(departure, departureOffset);
  const end = areTimesUtc ? new Date(arrival) : stationInstant(arrival, arrivalOffset);
  return `${dateUtils.getDurationHours(start, end)}h ${dateUtils.getDurationMinutes(start, end)}m`;
}

export const getFlightDurationInMinutes = (
  arrival: string,
  departure: string,
  arrivalOffset: number,
  departureOffset: number,
) =>
  `${dateUtils.differenceInMinutes(stationInstant(arrival, arrivalOffset), stationInstant(departure, departureOffset))}`;

/** Whether a flight leaves in a span of time; the span's end belongs to it no more. */
export const leavesWithin = (
  { designator: { departure } }: Pick<Segment, 'designator'>,
  span: { readonly from: string; readonly till: string } | undefined,
) =>
  span !== undefined &&
  dateUtils.compareAsc(span.from, departure) <= 0 &&
  dateUtils.compareAsc(departure, span.till) < 0;

/** The distance between two dates in days, a started one included, or in hours, rounded. */
export function daysCalculation(one: Date, other: Date, inHours = false) {
  const distance = Math.abs(one.getTime() - other.getTime());
  return inHours ? Math.round(distance / HOUR) : Math.ceil(distance / DAY);
}

/** Whether the journey holds TarlaCredit and a cancellation now would earn it. */
export function getTLCRAvailable(booking: Booking, journeyKey: string, now = new Date()) {
  const journey = findJourney(booking, journeyKey);
  if (!journey) return false;

  const hours = daysCalculation(getDepartureInstant(booking, journey), now, true);
  const { domestic, international, earliest } = TARLA_CREDIT_HOURS;
  const latest = booking.flags.isInternational.booking ? international : domestic;
  if (hours <= latest || hours >= earliest) return false;

  return passengerSegmentsOf(booking, journeyKey).some(({ ssrs }) =>
    ssrs.some(({ ssrCode }) => ssrCode === TARLA_CREDIT_SSR_KEY_BACKEND),
  );
}

export const getJourneyTypeLabel = ({ length }: readonly Journey[]) =>
  (length === 1 && 'One Way') || (length === 2 && 'Round Trip') || 'Cancelled Trip';
