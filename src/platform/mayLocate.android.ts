import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PERMISSIONS;

/** Asks the traveller, where that is still open. An approximate position is near enough to an airport. */
export async function mayLocate() {
  const answers = await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  return Object.values(answers).includes(RESULTS.GRANTED);
}
