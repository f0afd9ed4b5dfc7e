import type { FlightStatusAnswer, FlightStatusRequest } from '#/types/flightStatus';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const findFlightStatus = (request: FlightStatusRequest) =>
  clientApi.post<FlightStatusAnswer>(endpoints.fetchFlightStatus, request);
