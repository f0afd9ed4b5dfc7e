import { notice } from '#/utils/errorItem';
import { queryParams } from '#/utils/queryParams';
import type { FlightStatusForm } from '../types';
import { DAYS, type DayLabel } from './days';

/** What the results page shows, as its address tells. */
export interface StatusSearch {
  readonly dateLabel: DayLabel;
  /** Station codes, or empty texts. */
  readonly source: string;
  readonly destination: string;
  /** Digits, or an empty text. They count before the route. */
  readonly flightNumber: string;
}

export function readSearch(query: string): StatusSearch {
  const { dateLabel, source = '', destination = '', flightNumber = '' } = queryParams(query);
  return {
    dateLabel: DAYS.find((day) => day === dateLabel) ?? 'Today',
    source,
    destination,
    flightNumber: flightNumber.replace(/\D/g, ''),
  };
}

export const prepareParmesForFlightStatus = ({ dateLabel, source, destination, flightNumber }: StatusSearch) =>
  `${flightNumber && `flightNumber=${flightNumber}&`}dateLabel=${dateLabel}&source=${source}&destination=${destination}`;

export const searchOf = ({ trip, ...form }: FlightStatusForm): StatusSearch => ({
  dateLabel: form.dateLabel,
  source: trip.source.stationCode,
  destination: trip.destination.stationCode,
  flightNumber: form.flightNumber,
});

export const isWhole = ({ source, destination, flightNumber }: StatusSearch) =>
  flightNumber !== '' || (source !== '' && destination !== '');

const notWhole = notice('no_flight_search', 'Please enter flight details or flight no', { duration: 7000 });

const sameCity = notice(
  'same-airport-flight-status',
  'Origin and Destination cities cannot be the same. Please select a different city.',
  { duration: 3000 },
);

export const refusals = [notWhole, sameCity];

/** Why there is nothing to look up. */
export function refuseSearch(search: StatusSearch) {
  if (!isWhole(search) || !/^\d{0,5}$/.test(search.flightNumber)) return notWhole;
  return search.source && search.source === search.destination ? sameCity : undefined;
}
