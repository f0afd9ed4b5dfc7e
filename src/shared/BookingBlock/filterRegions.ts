import { indexStations, matchStations } from '#/components/Autocomplete/matchStations';
import type { StationGroup } from '#/types/station';

/** The regions that have a station of this name; the name of a country finds all of its stations. */
export const filterRegions = (regions: readonly StationGroup[], text: string): readonly StationGroup[] =>
  regions
    .map((region) => ({ ...region, content: matchStations(indexStations(region.content, { byCountry: true }), text) }))
    .filter(({ content }) => content.length > 0);

/** The station that is meant when no other is left. */
export function onlyStation(regions: readonly StationGroup[]) {
  const [first, ...others] = regions.flatMap(({ content }) => content);
  return others.length === 0 ? first : undefined;
}
