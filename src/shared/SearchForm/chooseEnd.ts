import * as actions from '#/features/App/model/actions';
import { TRIP } from '#/features/App/model/constants';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';

const NO_STATION = TRIP.DESTINATION;

export type TripEnd = 'origin' | 'destination';

interface Options {
  readonly expires?: number;
  /** Keeps the currency of the fares. Otherwise a new origin brings its own. */
  readonly keepsCurrency?: boolean;
}

/** The actions that make a station one end of the trip. The other end can't be the same and is chosen anew. */
export function chooseEnd(
  end: TripEnd,
  station: StationRecord,
  { origin, destination }: SearchParams,
  { expires, keepsCurrency }: Options,
) {
  const setEnd = (side: TripEnd, chosen: StationRecord) =>
    side === 'origin'
      ? actions.setTripSource({ origin: chosen, expires })
      : actions.setTripDestination({ destination: chosen, expires });
  const [otherEnd, other] = end === 'origin' ? (['destination', destination] as const) : (['origin', origin] as const);

  return [
    ...(station.stationCode === other.stationCode ? [setEnd(otherEnd, NO_STATION)] : []),
    setEnd(end, station),
    ...(end === 'origin' && !keepsCurrency ? [actions.setCurrencyCode({})] : []),
  ];
}
