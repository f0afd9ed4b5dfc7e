import { useState } from 'react';
import type { StationGroup } from '#/types/station';

interface Reached {
  readonly regionId?: number;
  readonly stationCode?: string;
}

const steps: Readonly<Record<string, number | undefined>> = { ArrowUp: -1, ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1 };

/** The region that shows, and the station to which the arrow keys have led while the focus stays in the field. */
export function useReachedStation(regions: readonly StationGroup[]) {
  const [reached, setReached] = useState<Reached>({});
  const region = regions.find(({ id }) => id === reached.regionId) ?? regions[0];
  const station = region?.content.find(({ stationCode }) => stationCode === reached.stationCode);

  /** Up and down lead from one region on to the next; left and right do at once. */
  function follow(key: string) {
    const step = steps[key];
    if (!step || !region) return;
    const isRegion = key === 'ArrowLeft' || key === 'ArrowRight';
    const places = regions.flatMap(({ id, content }) =>
      content.slice(0, isRegion ? 1 : undefined).map(({ stationCode }) => ({ regionId: id, stationCode })),
    );
    const start = places.findIndex(({ regionId }) => regionId === region.id);
    const current = isRegion ? start : places.findIndex(({ stationCode }) => stationCode === station?.stationCode);
    const next = current < 0 ? start + Math.min(step, 0) : current + step;
    setReached(places.at(next % places.length) ?? {});
  }

  return {
    region,
    station,
    follow,
    showRegion: (regionId: number) => setReached({ regionId }),
    startAnew: () => setReached({}),
  };
}
