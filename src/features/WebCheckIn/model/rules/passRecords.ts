import type { BoardingPass, JourneyPasses } from '#/types/boardingPass';
import type { Booking, Segment, SegmentSsr } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { formatTerminal } from '#/utils/booking/classification';
import { codesToExclude, infantCode } from '#/utils/booking/codeLists';
import { operationsInfoOfSegment } from '#/utils/booking/estimatedTimes';
import { getCarrierStringForSegment, getFlightDuration } from '#/utils/booking/flight';
import { getOperatingFlightDetails } from '#/utils/booking/partnerFlights';
import { calculateAge, isInfantsPass } from '#/utils/booking/passengers';
import { findJourney, marketOf } from '#/utils/booking/segments';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { infantNameFormat, nameOf } from '#/utils/booking/travellerNames';
import { settings } from '#/utils/settings';
import { stringFormatting } from '#/utils/stringFormatting';

const NONE = 'NA';
/** Up to this age a child's pass names no services. */
const SMALL_CHILD = 3;

/** One end of a flight: the time is the expected one. */
export interface PassEnd {
  readonly code: string;
  readonly name?: string;
  readonly terminal?: string | number | null;
  readonly time: string;
}

const countOf = (codes: readonly string[], code: string) => codes.filter((other) => other === code).length;

const isCharged = ({ feeCode }: SegmentSsr) => feeCode !== null;

/** Those on the pass first, then what was sold and is missing there. */
function serviceCodes(onPass: readonly string[], sold: readonly string[]) {
  const missing = sold.filter((code, place) => countOf(sold.slice(0, place + 1), code) > countOf(onPass, code));
  return [...onPass, ...missing].filter((code) => !codesToExclude.includes(code));
}

/** These meals come with two of their kind. */
const inPairs = (code: string) => (['BEER', 'MINW', 'MINV'].includes(code) ? `2${code}` : code);

/** "SNCT, VGML(2), INFT" */
function servicesOf(codes: readonly string[], isSenior: boolean, hasInfant: boolean) {
  const told = [...new Set(codes)].map((code) => {
    const count = countOf(codes, code);
    return inPairs(code) + (count > 1 ? `(${count})` : '');
  });
  return [...(isSenior ? ['SNCT'] : []), ...told, ...(hasInfant ? [infantCode] : [])].join(', ') || '-';
}

/** Times and terminals as the booking tells them now; the pass keeps those of the check-in. */
function flightOf(
  { stationsFullName, stationCodeTimeZoneOffsets: offsets }: Booking,
  segment: Segment,
  isOnly: boolean,
) {
  const { designator, legs } = segment;
  const { origin, destination } = designator;
  const estimate = operationsInfoOfSegment({ segment });
  const departure = estimate.estimatedDepartureDateAndTimeString || designator.departure;
  const arrival = estimate.estimatedArrivalDateAndTimeString || designator.arrival;
  const stop = isOnly && legs.length > 1 ? legs[0]?.designator.destination : undefined;
  return {
    departure: {
      code: origin,
      name: stationsFullName[origin],
      terminal: formatTerminal(legs[0]?.legInfo.departureTerminal),
      time: departure,
    },
    arrival: {
      code: destination,
      name: stationsFullName[destination],
      terminal: formatTerminal(legs.at(-1)?.legInfo.arrivalTerminal),
      time: arrival,
    },
    flightDuration: getFlightDuration(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0),
    flightType: stop ? `Via ${stationsFullName[stop]}` : 'Direct',
  };
}

/** What a boarding pass shows: what the backend's own says, and what the booking knows better. */
function recordOf(booking: Booking, journeyKey: string, pass: BoardingPass) {
  const [onPass] = pass.segments;
  const journey = findJourney(booking, journeyKey);
  const segment = journey?.segments.find((candidate) => onPass && marketOf(candidate) === marketOf(onPass));
  if (!onPass || !journey || !segment) return undefined;

  const { passengerKey } = pass;
  const { name, dateOfBirth } = pass.passenger;
  const passenger = booking.passengers[passengerKey];
  const isInfantBP = isInfantsPass(booking, pass);
  const [leg] = onPass.legs;
  const codes = serviceCodes(
    leg?.ssrs.map(({ ssrCode }) => ssrCode) ?? [],
    segment.passengerSegment[passengerKey]?.ssrs.filter(isCharged).map(({ ssrCode }) => ssrCode) ?? [],
  );
  const isSmall = isInfantBP || (dateOfBirth !== null && calculateAge(new Date(dateOfBirth)) <= SMALL_CHILD);
  const flight = flightOf(booking, segment, journey.segments.length === 1);
  const zone = leg?.boarding.externalBoardingZone;
  const seat = isSodOrEltBooking(booking) ? 'Standby' : (leg?.seat?.designator ?? '--');
  return {
    ...pass,
    ...onPass,
    ...leg?.boarding,
    ...flight,
    departure: zone ? { ...flight.departure, terminal: formatTerminal(zone) } : flight.departure,
    /** Told apart from all others on the page. */
    id: [journeyKey, marketOf(segment), passengerKey, isInfantBP].join(),
    journeyKey,
    isInfantBP,
    fullName: isInfantBP
      ? infantNameFormat(name)
      : stringFormatting.camelize(nameOf({ name, passengerTypeCode: passenger?.passengerTypeCode })),
    clientTier: isInfantBP ? undefined : pass.clientTier,
    recordLocator: booking.recordLocator ?? '',
    route: marketOf(segment, '-'),
    carrierString: getCarrierStringForSegment(onPass),
    seat: isInfantBP ? NONE : seat,
    boardingSequence: leg?.boarding.boardingSequence ?? '--',
    specialServices: isSmall ? NONE : servicesOf(codes, passenger?.passengerTypeCode === 'SNCT', onPass.hasInfant),
    operator: getOperatingFlightDetails('', journey.segments).isOtherOperator ? settings.partnerBrandName : 'Velora',
  };
}

export type PassRecord = NonNullable<ReturnType<typeof recordOf>>;

/** Of all journeys, in the order in which they were asked for. */
export const passRecords = (booking: Booking, passes: ByKey<JourneyPasses>): readonly PassRecord[] =>
  Object.entries(passes).flatMap(([journeyKey, { boardingPasses }]) =>
    boardingPasses.flatMap((pass) => recordOf(booking, journeyKey, pass) ?? []),
  );
