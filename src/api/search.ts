import type { AvailabilityLowFareRequest, AvailabilityRequest, LowFareRequest } from '#/types/availability';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { readCombinedAnswer, readFlightsAnswer, readLowFaresAnswer } from './records/search';

export const searchFlights = (request: AvailabilityRequest) =>
  clientApi.post(endpoints.fetchFlights, request).then(readFlightsAnswer);

export const searchLowFares = (request: LowFareRequest) =>
  clientApi.post(endpoints.fetchLowfares, request).then(readLowFaresAnswer);

export const searchFlightsAndLowFares = (request: AvailabilityLowFareRequest) =>
  clientApi.post(endpoints.fetchFlightsAndLowFares, request).then(readCombinedAnswer);
