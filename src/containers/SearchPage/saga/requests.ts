/*
 * Turns one flight search into the request bodies for availability and for low fares. Availability
 * covers both directions in one request, while low fares need a request for each trip index.
 */
import type { AvailabilityRequest, LowFareRequest } from '#/types/availability';
import type { FlightSearch, TripIndex } from '../model/types';

/** The record locator in an address such as "/trips/details/modify?pnr=ABC123_last=Sharma". */
const recordLocatorIn = (address = '') => address.split('pnr=')[1]?.split('_')[0] || undefined;

/**
 * An empty return date is sent as undefined, and a missing currency becomes INR. The locator is
 * read from redirectTo just when the search has a flow.
 */
export const availabilityRequest = (search: FlightSearch): AvailabilityRequest => ({
  originStationCode: search.origin.stationCode,
  destinationStationCode: search.destination.stationCode,
  onWardDate: search.onWardDateString,
  returnDate: search.returnDateString || undefined,
  currency: search.currency || 'INR',
  pax: search.pax,
  category: search.category,
  mode: search.flow,
  specialCategory: search.specialCategory,
  recordLocator: search.flow ? recordLocatorIn(search.redirectTo) : undefined,
});

export function lowFareRequest(search: FlightSearch, tripIndex: TripIndex): LowFareRequest {
  const { origin, destination, pax, currency, flow, category, specialCategory } = search;
  // Index 1 swaps the stations: for DEL to BOM it asks for BOM to DEL around the return date.
  const [from, to, centerDate = ''] =
    tripIndex === 0 ? [origin, destination, search.onWardDateString] : [destination, origin, search.returnDateString];
  return {
    pax,
    codes: { currency },
    origin: from.stationCode,
    destination: to.stationCode,
    centerDate,
    flow,
    category,
    specialCategory,
  };
}
