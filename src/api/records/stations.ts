import type { Booking, Leg } from '#/types/booking';
import { MINUTE } from '#/utils/durations';
import { stationInstant } from '#/utils/stationTime';
import { UNREADABLE } from './reading';

type Stations = Pick<Booking, 'stationsFullName' | 'stationCodeTimeZoneOffsets'>;

const NAMES_ITS_ZONE = /Z$/i;

/** What parts the station's clock from UTC. */
function offsetAt(local: string, utc: string) {
  const offset = (stationInstant(local).getTime() - Date.parse(NAMES_ITS_ZONE.test(utc) ? utc : `${utc}Z`)) / MINUTE;
  if (Number.isNaN(offset)) throw UNREADABLE;
  return offset;
}

/** The names and time zones of all the stations: a code stands in for a name, and the flight tells the time zone. */
export function stationsOf(legs: readonly Leg[], known: Stations): Stations {
  const stationsFullName = { ...known.stationsFullName };
  const stationCodeTimeZoneOffsets = { ...known.stationCodeTimeZoneOffsets };
  const add = (code: string, local: string, utc: string) => {
    stationsFullName[code] ||= code;
    stationCodeTimeZoneOffsets[code] ??= offsetAt(local, utc);
  };
  for (const { designator, legInfo } of legs) {
    add(designator.origin, designator.departure, legInfo.departureTimeUtc);
    add(designator.destination, designator.arrival, legInfo.arrivalTimeUtc);
  }
  return { stationsFullName, stationCodeTimeZoneOffsets };
}
