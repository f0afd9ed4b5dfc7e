import type { CheckinParams } from '#/types/storage';
import { MINUTE } from '#/utils/durations';
import { storage } from '#/utils/storage';
import { CHECKIN_PARAMS } from '#/utils/storageKeys';

const EXPIRES = 150 * MINUTE;

export const saveCheckinParams = (params: CheckinParams) =>
  storage.save({ key: CHECKIN_PARAMS, data: params, expires: EXPIRES });

export const loadCheckinParams = (): Promise<CheckinParams | null> => storage.load(CHECKIN_PARAMS);

export const removeCheckinParams = () => storage.remove(CHECKIN_PARAMS);
