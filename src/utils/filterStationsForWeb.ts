import type { StationGroup, StationRecord } from '#/types/station';

const isInIndia = ({ locationDetails }: StationRecord) => locationDetails?.countryCode === 'IN';

/** The tabs of the web station picker. */
export const filterStationsForWeb = (stations: readonly StationRecord[]): readonly StationGroup[] => [
  { id: 1, label: 'India', active: true, content: stations.filter(isInIndia) },
  { id: 2, label: 'International', active: false, content: stations.filter((station) => !isInIndia(station)) },
];
