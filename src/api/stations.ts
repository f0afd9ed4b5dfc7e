import type { StationRecord } from '#/types/station';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const listStations = () =>
  clientApi.get<{ readonly data: { readonly stations: readonly StationRecord[] } }>(endpoints.fetchStations);

export const findNearestAirport = ({
  latitude,
  longitude,
}: {
  readonly latitude: number;
  readonly longitude: number;
}) =>
  clientApi.get<{ readonly data: { readonly data?: StationRecord } }>(
    `${endpoints.fetchNearestAirport}?latCoord=${latitude}&longCoord=${longitude}`,
  );

/** The codes of the stations that have flights from this one. */
export const listMarkets = (stationCode: string) =>
  clientApi.get<readonly string[]>(`${endpoints.fetchMarkets}?stationCode=${stationCode}`);
