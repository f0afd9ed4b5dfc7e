import type { CheckinRequest, CheckinRules } from '#/types/checkin';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const checkIn = (request: CheckinRequest) => clientApi.post<unknown>(endpoints.checkinForBooking, request);

export const readCheckinRules = () => clientApi.get<{ readonly data: CheckinRules }>(endpoints.getWebCheckinRules);
