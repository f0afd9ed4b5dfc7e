import type {
  AvailabilityLowFareAnswer,
  AvailabilityLowFareRequest,
  AvailabilityRequest,
  AvailabilityResult,
  LowFareRequest,
  LowFareResult,
} from '#/types/availability';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const searchFlights = (request: AvailabilityRequest) =>
  clientApi.post<{ readonly data: AvailabilityResult }>(endpoints.fetchFlights, request);

export const searchLowFares = (request: LowFareRequest) =>
  clientApi.post<{ readonly data: LowFareResult }>(endpoints.fetchLowfares, request);

export const searchFlightsAndLowFares = (request: AvailabilityLowFareRequest) =>
  clientApi.post<AvailabilityLowFareAnswer>(endpoints.fetchFlightsAndLowFares, request);
