import type { Booking, Journey, Leg, Segment } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';
import { showMinutes } from '#/utils/durations';
import { minutesBetween, stationInstant } from '#/utils/stationTime';
import { operationsInfoOfSegment } from './estimatedTimes';
import { getFlightDuration } from './flight';
import { isCancelledByNow } from './flightsLeft';
import { OWN_CARRIER } from './ownJourneys';
import { segmentsOf } from './segments';

export type LegStatusWord = 'On Time' | 'Rescheduled' | 'Departed' | 'Arrived' | 'Cancelled';

/** How a leg's departure or arrival stands. Both times are the station's own. */
export interface LegStatusResult {
  /** Empty on flights of other carriers, of which we know nothing. */
  readonly status?: LegStatusWord | '';
  /** As far as is known by now. */
  readonly time: string;
  /** As it was booked. */
  readonly scheduled: string;
}

const minuteOf = (time: string) => time.slice(0, 'YYYY-MM-DDTHH:mm'.length);

/** Whether travellers read another time than the one that was booked; an estimate may name seconds. */
export const isMoved = ({ time, scheduled }: LegStatusResult) => minuteOf(time) !== minuteOf(scheduled);

type Offsets = Booking['stationCodeTimeZoneOffsets'];

/** Reasons for which the airline itself has moved a flight. */
const RESCHEDULED: readonly (number | undefined)[] = [1, 2];
const SHORTEST_CHANGE = 20;

const isOwn = ({ legDetails }: Leg) =>
  (legDetails?.operationDetails.identifier?.carrierCode ?? OWN_CARRIER) === OWN_CARRIER;

interface Course {
  readonly scheduled: string;
  /** What the status goes by: what has happened, or else is expected. */
  readonly reference: string;
  /** What travellers go by. */
  readonly time: string;
  readonly offset?: number;
  /** The word for what has happened. */
  readonly done?: LegStatusWord;
  /** Before that, nothing is said to have happened. */
  readonly earliest?: string;
}

function statusOf(leg: Leg, course: Course, now: Date): LegStatusResult {
  const { scheduled, reference, time, offset, done, earliest = reference } = course;
  if (isCancelledByNow(leg)) return { status: 'Cancelled', time: scheduled, scheduled };
  if (!isOwn(leg)) return { status: '', time, scheduled };
  const planned = minutesBetween(scheduled, reference) === 0 ? 'On Time' : 'Rescheduled';
  const isAhead = [reference, earliest].some((moment) => now < stationInstant(moment, offset));
  const isPast = now > stationInstant(reference, offset);
  return { status: isAhead ? planned : isPast ? (done ?? planned) : undefined, time, scheduled };
}

const operationTimesOf = ({ legDetails }: Leg) => legDetails?.operationDetails.tripOperationTimes;

function departureStatus(leg: Leg, offsets: Offsets, now = new Date()) {
  const { origin, departure: scheduled } = leg.designator;
  const { offBlockTime, departureTimes } = operationTimesOf(leg) ?? {};
  const expected = operationsInfoOfSegment({ leg }).estimatedDepartureDateAndTimeString || scheduled;
  const course: Course = {
    scheduled,
    reference: offBlockTime || departureTimes?.estimated || expected,
    time: departureTimes?.estimated || offBlockTime || expected,
    offset: offsets[origin],
    done: offBlockTime ? 'Departed' : undefined,
  };
  return statusOf(leg, course, now);
}

/** An early flight has arrived once the scheduled time has come. */
function arrivalStatus(leg: Leg, offsets: Offsets, now = new Date()) {
  const { destination, arrival: scheduled } = leg.designator;
  const { onBlockTimes, touchDownTimes, scheduledArrivalTime } = operationTimesOf(leg) ?? {};
  const actual = onBlockTimes?.actual;
  const estimate = touchDownTimes?.estimated || scheduledArrivalTime;
  const expected = operationsInfoOfSegment({ leg }).estimatedArrivalDateAndTimeString || scheduled;
  const course: Course = {
    scheduled,
    reference: actual || estimate || expected,
    time: estimate || actual || expected,
    offset: offsets[destination],
    done: actual ? 'Arrived' : undefined,
    earliest: scheduled,
  };
  return statusOf(leg, course, now);
}

/** A flight that leaves on its new time is still not the one that was booked. */
function asBooked(result: LegStatusResult, segment: Segment, oldTime?: string): LegStatusResult {
  if (result.status === 'Cancelled') return result;
  const isRescheduled = oldTime !== undefined || RESCHEDULED.includes(segment.changeReasonCode);
  return {
    ...result,
    status: isRescheduled && result.status === 'On Time' ? 'Rescheduled' : result.status,
    scheduled: oldTime ?? result.scheduled,
  };
}

/**
 * When a leg was to leave and land before the airline moved it. The booking names only the station that such a leg
 * leaves from: of a way out and a way back through there, the one next to the old time is meant.
 */
function oldTimesOf(booking: Booking, { designator: { origin, departure } }: Leg) {
  const change = booking.changeHistories[origin];
  if (!change) return undefined;
  const distance = (time: string) => Math.abs(dateUtils.differenceInMinutes(time, change.oldSTD));
  const isNearest = segmentsOf(booking)
    .flatMap(({ legs }) => legs)
    .every(({ designator }) => designator.origin !== origin || distance(designator.departure) >= distance(departure));
  return isNearest ? change : undefined;
}

export type JourneyKind = 'Direct' | 'Via' | 'Connecting';

export function kindOf({ segments }: Journey): JourneyKind {
  if (segments.length > 1) return 'Connecting';
  return (segments[0]?.legs.length ?? 0) > 1 ? 'Via' : 'Direct';
}

interface Layover {
  readonly text: string;
  /** Too short to change planes. */
  readonly isMissed: boolean;
}

function layoverOf(minutes: number, kind: JourneyKind, station = ''): Layover | undefined {
  if (kind === 'Connecting' && minutes < SHORTEST_CHANGE)
    return { text: 'Misconnecting flight. Please contact customer care.', isMissed: true };
  if (minutes <= 0) return undefined;
  const stay = kind === 'Connecting' ? 'connection' : 'stop';
  return { text: `${showMinutes(minutes)} ${stay} at ${station}`, isMissed: false };
}

export interface LegReport {
  readonly leg: Leg;
  readonly segment: Segment;
  readonly departure: LegStatusResult;
  readonly arrival: LegStatusResult;
  /** Between the leg before and this one. */
  readonly layover?: Layover;
}

/** The legs of a journey as they stand now. */
export function reportLegs(booking: Booking, journey: Journey, now = new Date()): readonly LegReport[] {
  const { stationCodeTimeZoneOffsets: offsets, stationsFullName } = booking;
  const kind = kindOf(journey);
  const legs = journey.segments.flatMap((segment) =>
    segment.legs.map((leg) => {
      const { oldSTD, oldSTA } = oldTimesOf(booking, leg) ?? {};
      return {
        leg,
        segment,
        departure: asBooked(departureStatus(leg, offsets, now), segment, oldSTD),
        arrival: asBooked(arrivalStatus(leg, offsets, now), segment, oldSTA),
      };
    }),
  );
  return legs.map((report, index) => {
    const before = legs[index - 1];
    if (!before) return report;
    const { origin } = report.leg.designator;
    const minutes = minutesBetween(before.arrival.time, report.departure.time);
    return { ...report, layover: layoverOf(minutes, kind, stationsFullName[origin]) };
  });
}

/** A journey as it stands now. Only that of a single leg has a status of its own. */
export function reportJourney(booking: Booking, journey: Journey, now?: Date) {
  const legs = reportLegs(booking, journey, now);
  const [departure, arrival] = [legs[0]?.departure, legs.at(-1)?.arrival];
  if (!departure || !arrival) return undefined;
  const { origin, destination } = journey.designator;
  const { stationCodeTimeZoneOffsets: offsets } = booking;
  const kind = kindOf(journey);
  return {
    legs,
    departure,
    arrival,
    kind,
    status: kind === 'Direct' ? (arrival.status === 'Arrived' ? arrival.status : departure.status) : undefined,
    duration: getFlightDuration(arrival.time, departure.time, offsets[destination] ?? 0, offsets[origin] ?? 0),
  };
}
