import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import { dateUtils } from '#/utils/dateUtils';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/utils/tripTypes';
import type { FlightSearch } from '../types';
import { searchCurrency } from './searchCurrency';

const DAY = 'D MMM';

/** What the search form holds for the flights of an address. */
export function takeOverSearch(search: FlightSearch, held: SearchParams, stations: readonly StationRecord[]) {
  const stationOf = ({ stationCode }: { readonly stationCode: string }, currency?: string) =>
    [...stations, held.origin, held.destination].find((station) => station.stationCode === stationCode) ?? {
      stationCode,
      fullName: '',
      currency,
    };
  // Until the stations are there, nobody can tell whether another currency was picked.
  const origin = stationOf(search.origin, search.currency);
  const isPicked = search.currency === held.currency || search.currency !== searchCurrency({ origin });
  const { onWardDateString, returnDateString = '' } = search;
  return {
    ...held,
    origin,
    destination: stationOf(search.destination),
    tripType: search.tripType === TWO_WAY_TRIP ? TWO_WAY_TRIP : ONE_WAY_TRIP,
    onWardDate: onWardDateString,
    returnDate: returnDateString,
    onWardDateString,
    returnDateString,
    onWardDateFormattedStringDDMM: dateUtils.format(onWardDateString, DAY),
    returnDateFormattedStringDDMM: dateUtils.format(returnDateString, DAY),
    pax: search.pax,
    // Unless it was picked, the next origin brings its own.
    currency: isPicked ? search.currency : undefined,
    flow: search.flow ?? '',
    category: search.category ?? '',
    specialCategory: search.specialCategory ?? '',
    redirectTo: search.redirectTo ?? '/',
  } as const;
}
