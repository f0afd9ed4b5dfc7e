import { DAY, HOUR, MINUTE } from '#/utils/durations';
import { unlistedRecords as storage } from '#/utils/storage';

/** The wheelchair seats allotted on one flight segment. */
interface WheelchairAllotment {
  readonly segmentText: string;
  readonly seats?: unknown;
}

export const saveToStorage = (key: string, data: unknown) =>
  storage.save({ key, data, expires: 15 * MINUTE }).catch(console.error);
export const getDataFromStorage = <T>(key: string) => storage.load<T>(key).catch(() => null);
export const clearStorageData = (key: string) => storage.remove(key).catch(console.error);

const JOURNEYS = 'retrievedPnrJourneys';

/** Given the JSON text of the journeys. */
export const addRetrievedPnrJourneys = (journeys: string) =>
  storage.save({ key: JOURNEYS, data: journeys, expires: HOUR });
/** Fails when nothing is stored. */
export const fetchRetrievedPnrJourneys = (key = JOURNEYS) => storage.load<string>(key);

export const retrieveWheelAllotmentWCHU = async (key: string) =>
  (await getDataFromStorage<readonly WheelchairAllotment[]>(key)) ?? [];

/** Replaces what is allotted on the same segment. */
export async function setWheelAllotmentWCHU(key: string, allotment: WheelchairAllotment) {
  const stored = await retrieveWheelAllotmentWCHU(key);
  const others = stored.filter(({ segmentText }) => segmentText !== allotment.segmentText);
  await storage.save({ key, data: [...others, allotment], expires: 100 * DAY }).catch(console.error);
}
