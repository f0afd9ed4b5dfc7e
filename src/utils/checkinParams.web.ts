import type { CheckinParams } from '#/types/storage';
import { MINUTE } from './durations';
import { storage } from './storage';
import { CHECKIN_PARAMS } from './storageKeys';

const EXPIRES = 150 * MINUTE;

export const saveCheckinParams = (params: CheckinParams) =>
  storage.save({ key: CHECKIN_PARAMS, data: params, expires: EXPIRES });

export const loadCheckinParams = (): Promise<CheckinParams | null> => storage.load(CHECKIN_PARAMS);

export const removeCheckinParams = () => storage.remove(CHECKIN_PARAMS);
