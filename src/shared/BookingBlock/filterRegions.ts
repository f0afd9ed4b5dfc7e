import { findNamed, indexStations, matchStations } from '#/components/Autocomplete/matchStations';
import type { StationGroup } from '#/types/station';

/** The regions that have a station of this name; the name of a country finds all of its stations. */
export const filterRegions = (regions: readonly StationGroup[], text: string): readonly StationGroup[] =>
  regions
    .map((region) => ({ ...region, content: matchStations(indexStations(region.content, { byCountry: true }), text) }))
    .filter(({ content }) => content.length > 0);

/** The station whose name was typed in full, or the only one left. */
export function findMeant(found: readonly StationGroup[], text: string) {
  const stations = found.flatMap(({ content }) => content);
  return stations.length === 1 ? stations[0] : findNamed(stations, text);
}
