/*
 * Lays the search from an address over what the form already holds, so fields that the address
 * doesn't set stay as they were. Stations come as bare codes and are filled out from known
 * records, and absent optional fields become empty text.
 */
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/containers/App/model/constants';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type { FlightSearch } from '../types';

/** What the search form holds while the flights of an address are looked for, and when none are found. */
export function takeOverSearch(search: FlightSearch, held: SearchParams, stations: readonly StationRecord[]) {
  // The held stations are asked before the list, so their records win for the same code. A code
  // found nowhere is kept with an empty name.
  const stationOf = ({ stationCode }: { readonly stationCode: string }) =>
    [held.origin, held.destination, ...stations].find((station) => station.stationCode === stationCode) ?? {
      stationCode,
      fullName: '',
    };
  // The held values have to be spread first, or they would undo the new ones. Any trip type other
  // than TWO_WAY_TRIP becomes a one-way trip.
  return {
    ...held,
    origin: stationOf(search.origin),
    destination: stationOf(search.destination),
    tripType: search.tripType === TWO_WAY_TRIP ? TWO_WAY_TRIP : ONE_WAY_TRIP,
    onWardDate: search.onWardDateString,
    returnDate: search.returnDateString ?? '',
    pax: search.pax,
    currency: search.currency,
    flow: search.flow ?? '',
    category: search.category ?? '',
    specialCategory: search.specialCategory ?? '',
    redirectTo: search.redirectTo ?? '/',
  } as const;
}
