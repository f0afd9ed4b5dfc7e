import type { AvailabilityRequest, LowFareRequest } from '#/types/availability';
import { bookingOnTripPage } from '#/utils/bookingPageQuery';
import type { FlightSearch, TripIndex } from '../model/types';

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
  recordLocator: (search.flow && bookingOnTripPage(search.redirectTo).pnr) || undefined,
});

export function lowFareRequest(search: FlightSearch, tripIndex: TripIndex): LowFareRequest {
  const { origin, destination, pax, currency, flow, category, specialCategory } = search;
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
