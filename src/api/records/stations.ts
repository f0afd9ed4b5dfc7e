import type { Booking, Leg } from '#/types/booking';
import { MINUTE } from '#/utils/durations';
import { stationInstant } from '#/utils/stationTime';

type Stations = Pick<Booking, 'stationsFullName' | 'stationCodeTimeZoneOffsets'>;

const NAMES_ITS_ZONE = /Z$/i;

/** What parts the station's clock from UTC. */
function offsetAt(local: string, utc: string) {
  return (stationInstant(local).getTime() - Date.parse(NAMES_ITS_ZONE.test(utc) ? utc : `${utc}Z`)) / MINUTE;
}

/** The names and time zones of the stations: a code stands in for a name, and the flight tells the time zone, if it can. */
export function stationsOf(legs: readonly Leg[], known: Stations): Stations {
  const stationsFullName = { ...known.stationsFullName };
  const stationCodeTimeZoneOffsets = { ...known.stationCodeTimeZoneOffsets };
  const add = (code: string, local: string, utc: string) => {
    stationsFullName[code] ||= code;
    const offset = stationCodeTimeZoneOffsets[code] ?? offsetAt(local, utc);
    if (!Number.isNaN(offset)) stationCodeTimeZoneOffsets[code] = offset;
  };
  for (const { designator, legInfo } of legs) {
    add(designator.origin, designator.departure, legInfo.departureTimeUtc);
    add(designator.destination, designator.arrival, legInfo.arrivalTimeUtc);
  }
  return { stationsFullName, stationCodeTimeZoneOffsets };
}
