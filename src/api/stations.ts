import type { StationLocation, StationRecord } from '#/types/station';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { asSent, needed, oneOrMore, or, readableOf, record } from './records/reading';

interface StationList {
  readonly data: { readonly stations: readonly StationRecord[] };
}

const readStation = record<StationRecord>({
  stationCode: needed,
  fullName: '',
  locationDetails: or(undefined, record<StationLocation>({ countryCode: '' })),
});

/** There is no search without stations. */
const someStations = oneOrMore<StationRecord>(asSent);

const readStations = record<StationList>({
  data: { stations: (received) => someStations(readableOf(readStation)(received)) },
});

export const listStations = () => clientApi.get(endpoints.fetchStations).then(readStations);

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
