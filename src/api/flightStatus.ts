import type {
  FlightStatusAnswer,
  FlightStatusLeg,
  FlightStatusRecord,
  FlightStatusRequest,
} from '#/types/flightStatus';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

/** Any entry may be missing, or null. */
type Incomplete<T> = { readonly [K in keyof T]?: T[K] | null };

/** An answer came, but not one that tells of flights. */
const UNREADABLE = { status: 502, statusText: 'The flights can not be read' };

const NO_LEG = { FlightNo: '', DepStation: '', ArrStation: '' };

const known = <T extends object>(record: Incomplete<T>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as Partial<T>;

function readFlight({ journeyKey, designator, legs }: Incomplete<FlightStatusRecord>): FlightStatusRecord {
  if (!legs) throw UNREADABLE;
  return {
    journeyKey: journeyKey ?? '',
    designator: { origin: '', destination: '', ...designator },
    legs: legs.map((leg: Incomplete<FlightStatusLeg>) => ({ ...NO_LEG, ...known(leg) })),
  };
}

export async function findFlightStatus(request: FlightStatusRequest): Promise<FlightStatusAnswer> {
  const answer = await clientApi.post<Incomplete<FlightStatusAnswer> | null>(endpoints.fetchFlightStatus, request);
  if (!answer) throw UNREADABLE;
  return { allFlightsData: (answer.allFlightsData ?? []).map(readFlight), timeZones: answer.timeZones ?? {} };
}
