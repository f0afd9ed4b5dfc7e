import type { CheckinRequest } from '#/types/checkin';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const checkIn = (request: CheckinRequest) => clientApi.post<unknown>(endpoints.checkinForBooking, request);
