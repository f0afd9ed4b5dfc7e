import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { mayLocate } from './mayLocate';

const LATEST_AGE = 10_000;

/** Where the traveller is; fails where that may not be known. */
export async function currentPosition() {
  if (!(await mayLocate())) throw new Error('The traveller keeps the position private.');
  const latest = await getLastKnownPositionAsync({ maxAge: LATEST_AGE });
  const { coords } = latest ?? (await getCurrentPositionAsync({ accuracy: Accuracy.High }));
  return coords;
}
