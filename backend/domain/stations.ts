import type { StationRecord } from '#/types/station';
import { countries } from '../data/stations';

export interface Station {
  readonly code: string;
  readonly name: string;
  readonly airport: string;
  readonly countryCode: string;
  readonly currency: string;
  /** Minutes east of UTC. */
  readonly offset: number;
  readonly latitude: number;
  readonly longitude: number;
  readonly record: StationRecord;
}

const all: readonly Station[] = countries.flatMap(({ countryCode, country, currency, offset, stations }) =>
  stations.map(([code, name, airport, latitude, longitude, aliasStations]) => ({
    code,
    name,
    airport,
    countryCode,
    currency,
    offset,
    latitude,
    longitude,
    record: {
      stationCode: code,
      fullName: name,
      shortName: name,
      airport,
      ...(aliasStations && { aliasStations }),
      currencyCode: currency,
      currency,
      locationDetails: { countryCode, country },
    },
  })),
);

const byCode = new Map(all.map((station) => [station.code, station]));

export const stationRecords: readonly StationRecord[] = all.map(({ record }) => record);

export const findStation = (code: string) => byCode.get(code);

const EARTH_RADIUS_KM = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

type Place = Pick<Station, 'latitude' | 'longitude'>;

/** The great-circle distance in kilometres. */
export function distance(from: Place, to: Place) {
  const [north, south] = [radians(from.latitude), radians(to.latitude)];
  const halfway = Math.sin((south - north) / 2) ** 2;
  const across = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(halfway + Math.cos(north) * Math.cos(south) * across));
}

export const nearestStation = (place: Place) =>
  all.reduce((nearest, station) => (distance(place, station) < distance(place, nearest) ? station : nearest));
