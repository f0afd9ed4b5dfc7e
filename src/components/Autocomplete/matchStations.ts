import type { StationRecord } from '#/types/station';

/** What travellers also call a place, by its name in lower case. */
const cityAliases: Readonly<Record<string, readonly string[] | undefined>> = {
  jalandhar: ['adampur'],
  ajmer: ['kishangarh'],
  pakyong: ['gangtok'],
  bagdogra: ['darjeeling', 'siliguri'],
  bengaluru: ['banglore'],
  kochi: ['cochin'],
  kolkata: ['calcutta'],
  kozhikode: ['calicut'],
  leh: ['ladakh'],
  pondicherry: ['puducherry'],
  vishakhapatnam: ['vizag'],
  'ras al-khaimah': ['dubai', 'dx'],
  dubai: ['ras al-khaimah', 'rk'],
};

/** Each name on a line of its own, for no typed text holds a line break. */
const namesOf = ({ fullName, stationCode, aliasStations = '' }: StationRecord) => [
  fullName,
  stationCode,
  aliasStations,
  ...(cityAliases[fullName.toLowerCase()] ?? []),
];

/** Each station once, with the names to look for. */
export const indexStations = (stations: readonly StationRecord[], { byCountry = false } = {}) =>
  stations
    .filter(({ stationCode }, index) => stations.findIndex((other) => other.stationCode === stationCode) === index)
    .map((station) => {
      const names = byCountry ? [...namesOf(station), station.locationDetails?.country] : namesOf(station);
      return { station, names: names.join('\n').toLowerCase() };
    });

const asTyped = (text: string) => text.trim().toLowerCase();

export const matchStations = (index: ReturnType<typeof indexStations>, text: string) =>
  index.filter(({ names }) => names.includes(asTyped(text))).map(({ station }) => station);

/** The one whose code or city was typed in full. */
export const findNamed = (stations: readonly StationRecord[], text: string) =>
  stations.find((station) => [station.stationCode, station.fullName].some((name) => asTyped(name) === asTyped(text)));
