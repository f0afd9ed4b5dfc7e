import type { FlightTexts } from '#/types/availability';
import type { Designator, Journey, Leg } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';

interface Flight {
  readonly designator: Designator;
  readonly legs: readonly Leg[];
}

/** A whole flight, or one leg of it, with the texts for its schedule. */
export type FlightOnList = FlightTexts & (Flight | Leg);

/** When a flight is scheduled, and when it is expected where the airline says so. */
export interface EstimatedTimes {
  readonly scheduledDepartureTime: string;
  readonly scheduledArrivalTime: string;
  /** An estimate is there, be it as scheduled; without one its texts are empty. */
  readonly isDepartureDelayed: boolean;
  readonly estimatedDepartureDateAndTimeString: string;
  /** "Mon, 5 February" */
  readonly estimatedDepartureDate: string;
  /** "06:30" */
  readonly estimatedDepartureTime: string;
  readonly isArrivalDelayed: boolean;
  readonly estimatedArrivalDateAndTimeString: string;
  readonly estimatedArrivalDate: string;
  readonly estimatedArrivalTime: string;
}

const operationTimes = (leg?: Leg) => leg?.legDetails?.operationDetails.tripOperationTimes;

function estimateDeparture(leg?: Leg) {
  if (leg?.operationsInfo) return leg.operationsInfo.departureTimes?.estimated;
  const times = operationTimes(leg);
  return times?.offBlockTime || times?.departureTimes?.estimated;
}

function estimateArrival(leg?: Leg) {
  if (leg?.operationsInfo) return leg.operationsInfo.estimatedArrivalTime;
  const times = operationTimes(leg);
  return times?.onBlockTimes?.actual || times?.touchDownTimes?.estimated || times?.scheduledArrivalTime;
}

export function operationsInfoOfSegment(flight: { readonly segment: Flight } | { readonly leg: Leg }): EstimatedTimes {
  const { designator, legs } = 'segment' in flight ? flight.segment : { ...flight.leg, legs: [flight.leg] };
  const departure = estimateDeparture(legs[0]) || '';
  const arrival = estimateArrival(legs.at(-1)) || '';
  return {
    scheduledDepartureTime: designator.departure,
    scheduledArrivalTime: designator.arrival,
    isDepartureDelayed: departure !== '',
    estimatedDepartureDateAndTimeString: departure,
    estimatedDepartureDate: dateUtils.format(departure, 'ddd, D MMMM'),
    estimatedDepartureTime: dateUtils.format(departure, 'HH:mm'),
    isArrivalDelayed: arrival !== '',
    estimatedArrivalDateAndTimeString: arrival,
    estimatedArrivalDate: dateUtils.format(arrival, 'ddd, D MMMM'),
    estimatedArrivalTime: dateUtils.format(arrival, 'HH:mm'),
  };
}

/** When a flight, or one leg of it, will leave and land: as expected, or else as scheduled. */
export function expectedTimes(flight: FlightOnList) {
  const estimate = operationsInfoOfSegment('legs' in flight ? { segment: flight } : { leg: flight });
  return {
    isDepartureDelayed: estimate.isDepartureDelayed,
    isArrivalDelayed: estimate.isArrivalDelayed,
    departure: estimate.estimatedDepartureDateAndTimeString || flight.designator.departure,
    departureTime: estimate.estimatedDepartureTime || flight.departureTime,
    departureDay: estimate.estimatedDepartureDate || flight.departureDateString,
    arrival: estimate.estimatedArrivalDateAndTimeString || flight.designator.arrival,
    arrivalTime: estimate.estimatedArrivalTime || flight.arrivalTime,
    arrivalDay: estimate.estimatedArrivalDate || flight.arrivalDateString,
  };
}

/** The same for a whole journey, without texts. */
export function expectedEnds({ designator, segments }: Journey) {
  const [first, last] = [segments[0], segments.at(-1)].map(
    (segment) => segment && operationsInfoOfSegment({ segment }),
  );
  return {
    departure: first?.estimatedDepartureDateAndTimeString || designator.departure,
    arrival: last?.estimatedArrivalDateAndTimeString || designator.arrival,
  };
}
