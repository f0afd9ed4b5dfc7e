import type { MetaInfo } from '#/types/config';
import type { FlightSearch } from '../types';

/** What travellers on the route must know before they board; the destination's notice counts before the origin's. */
export function findTravelNotice(
  { OkToBoardSectors, OkToBoardSectorsDestination = {}, OkToBoardSectorsOrigin = {} }: MetaInfo,
  { origin, destination }: Pick<FlightSearch, 'origin' | 'destination'>,
) {
  if (!OkToBoardSectors) return undefined;
  const { destinationCodes, orginCodes } = OkToBoardSectors;
  return (
    (destinationCodes.includes(destination.stationCode) && OkToBoardSectorsDestination[destination.stationCode]) ||
    (orginCodes.includes(origin.stationCode) && OkToBoardSectorsOrigin[origin.stationCode]) ||
    undefined
  );
}
