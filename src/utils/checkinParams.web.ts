import type { CheckinParams } from '#/types/storage';
import { MINUTE } from './durations';
import { storage } from './storage';
import { CHECKIN_PARAMS } from './storageKeys';

const EXPIRES = 150 * MINUTE;

/** What could not be stored: the browser keeps nothing, or is full. */
let unstored: CheckinParams | null = null;

export async function saveCheckinParams(params: CheckinParams) {
  unstored = params;
  await storage.save({ key: CHECKIN_PARAMS, data: params, expires: EXPIRES });
  if (unstored === params) unstored = null;
}

export const loadCheckinParams = async (): Promise<CheckinParams | null> => unstored ?? storage.load(CHECKIN_PARAMS);

export function removeCheckinParams() {
  unstored = null;
  return storage.remove(CHECKIN_PARAMS);
}
