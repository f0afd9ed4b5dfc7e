import type { Booking, Journey, Segment } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { isBookingInternational } from '#/utils/booking/classification';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { flightsLeft, isCancelledByNow } from '#/utils/booking/flightsLeft';
import { getPassengersInfoSegmentWise, type PassengerSegmentInfo } from '#/utils/booking/segmentPassengers';
import { segmentsOf } from '#/utils/booking/segments';

/** Here `isBoardingPassGenerated` means: for all flights of the journey. */
export interface JourneyPassenger extends PassengerSegmentInfo {
  readonly hasAnyPass: boolean;
}

/** A journey with those on board, as check-in sees it. */
export interface JourneyRows {
  readonly journey: Journey;
  readonly passengers: readonly JourneyPassenger[];
  /** For flights from abroad, passengers check in at the airport. */
  readonly isFromIndia: boolean;
  /** Nobody checks in on the web for it. */
  readonly isBarred: boolean;
  /** All on board have their boarding passes. */
  readonly isCheckedIn: boolean;
  readonly isOpen: boolean;
  /** Passengers without a boarding pass can be ticked. */
  readonly isTickable: boolean;
}

export const isFlownAsBooked = (...segments: readonly Segment[]) => flightsLeft(segments, isCancelledByNow) === 'all';

/** Of longer journeys only the first flight counts. */
const flightsThatCount = ({ segments }: Journey) => (segments.length === 2 ? segments : segments.slice(0, 1));

const rowsOf = ({ passengers }: Booking, { segments }: Journey, segment: Segment) =>
  getPassengersInfoSegmentWise(passengers, segment, segments.length === 1);

/** Those on board, with their seats on all flights: "12A/14C". */
function passengersOf(booking: Booking, journey: Journey) {
  const [first = [], ...others] = journey.segments.map((segment) => rowsOf(booking, journey, segment));
  return first.map((passenger, index): JourneyPassenger => {
    const flights = [passenger, ...others.flatMap((rows) => rows[index] ?? [])];
    return {
      ...passenger,
      seat: flights.map(({ seat }) => seat).join('/'),
      isBoardingPassGenerated: flights.every(({ isBoardingPassGenerated }) => isBoardingPassGenerated),
      hasAnyPass: flights.some(({ isBoardingPassGenerated }) => isBoardingPassGenerated),
    };
  });
}

const isDepartingIndia = ({ flags }: Booking, { journeyKey }: Journey) =>
  flags.DepartingIndia[journeyKey]?.origin ?? false;

function isBarred(booking: Booking, journey: Journey, { isCheckInAllowedInternational }: MetaInfo) {
  if (!isCheckInAllowedInternational) return journey.segments.some(({ international }) => international);
  return booking.flags.isInternational.booking && !isDepartingIndia(booking, journey);
}

export const journeyRows = (booking: Booking, metaInfo: MetaInfo): readonly JourneyRows[] =>
  booking.journeys.map((journey) => {
    const [first] = journey.segments;
    const passengers = passengersOf(booking, journey);
    const isCheckedIn = passengers.every(({ isBoardingPassGenerated }) => isBoardingPassGenerated);
    const barred = isBarred(booking, journey, metaInfo);
    const isOpen = Boolean(first?.isCheckinable) && !isCheckedIn && !barred;
    return {
      journey,
      passengers,
      isFromIndia: isDepartingIndia(booking, journey),
      isBarred: barred,
      isCheckedIn,
      isOpen,
      isTickable: isOpen && isFlownAsBooked(...flightsThatCount(journey)),
    };
  });

/** The only traveller of a one-way trip needs no choice. */
export function onlyTraveller(booking: Booking, metaInfo: MetaInfo) {
  const [row, ...others] = journeyRows(booking, metaInfo);
  const [passenger] = row?.passengers ?? [];
  const isOnly = others.length === 0 && Object.keys(booking.passengers).length === 1;
  return row?.isTickable && isOnly && passenger ? { journey: row.journey, paxKey: passenger.paxKey } : undefined;
}

/** A booking with a trip abroad keeps the button also while nobody can be ticked. */
export function isCheckinOffered(booking: Booking, rows: readonly JourneyRows[]) {
  const segments = segmentsOf(booking);
  const isAbroad = isBookingInternational(booking);
  if (isFareLockBookingOnly(booking)) return false;
  if (isAbroad) return rows.some(({ isFromIndia }) => isFromIndia);
  const isAlone = rows.length === 1 && rows[0]?.passengers.length === 1;
  if (isAlone && flightsLeft(segments, isCancelledByNow) === 'none') return false;
  return segments.some(({ isCheckinable }) => isCheckinable);
}
