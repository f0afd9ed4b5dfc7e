import { deviceStorage } from '#/platform/deviceStorage';
import type { CheckinParams } from '#/types/storage';
import { CHECKIN_PARAMS } from './storageKeys';

export const saveCheckinParams = (params: CheckinParams) =>
  deviceStorage.setItem(CHECKIN_PARAMS, JSON.stringify(params));

export async function loadCheckinParams(): Promise<CheckinParams | null> {
  const text = await deviceStorage.getItem(CHECKIN_PARAMS);
  return text ? JSON.parse(text) : null;
}

export const removeCheckinParams = () => deviceStorage.removeItem(CHECKIN_PARAMS);
