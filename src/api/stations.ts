import type { StationRecord } from '#/types/station';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

interface StationList {
  readonly data: { readonly stations: readonly StationRecord[] };
}

export async function listStations(): Promise<StationList> {
  const answer = await clientApi.get<Partial<StationList> | null>(endpoints.fetchStations);
  if (!answer?.data?.stations) throw new Error('There is no search without stations');
  return { data: answer.data };
}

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
