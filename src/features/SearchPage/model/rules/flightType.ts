/*
 * Turns the backend's flight type into the label shown, with one table for the codes of both of
 * its interfaces.
 */
import type { AvailableJourney } from '#/types/availability';
import { FLIGHT_TYPE, GRAPH_QL_FLIGHT_TYPE } from '#/utils/booking/flightTypes';

const LABELS: Readonly<Record<string, string>> = { ...FLIGHT_TYPE, ...GRAPH_QL_FLIGHT_TYPE };
const DIRECT = 'Direct';
const CONNECTION = 'Stop';

/** "Direct", "Via" or the number of changes, as in "1 Stop". */
export function getFlightType({ flightType, segments }: Pick<AvailableJourney, 'flightType' | 'segments'>) {
  // A code in neither table counts as direct.
  const label = LABELS[flightType] ?? DIRECT;
  // Three segments give "2 Stop".
  return label === CONNECTION ? `${segments.length - 1} ${CONNECTION}` : label;
}
