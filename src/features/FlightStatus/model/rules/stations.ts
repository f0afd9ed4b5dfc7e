import type { StationRecord } from '#/types/station';

/** A station that is in no list goes by its code. */
export const stationOf = (code: string, stations: readonly StationRecord[]): StationRecord =>
  stations.find(({ stationCode }) => stationCode === code) ?? { stationCode: code, fullName: code };

export const shortNameOf = (code: string, stations: readonly StationRecord[]) => {
  const { shortName, fullName } = stationOf(code, stations);
  return shortName || fullName;
};
