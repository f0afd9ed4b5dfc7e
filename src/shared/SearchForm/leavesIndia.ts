import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';

export const leavesIndia = ({ origin, destination }: SearchParams, stations: readonly StationRecord[]) =>
  stations.some(
    ({ stationCode, locationDetails }) =>
      (stationCode === origin.stationCode || stationCode === destination.stationCode) &&
      (locationDetails?.countryCode ?? 'IN') !== 'IN',
  );
