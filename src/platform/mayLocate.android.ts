import { PermissionsAndroid } from 'react-native';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Asks the traveller, where that is still open. */
export async function mayLocate() {
  const answer = await PermissionsAndroid.request(PERMISSIONS.ACCESS_FINE_LOCATION, {
    title: 'Location access',
    message: 'This app needs location access for better performance',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });
  return answer === RESULTS.GRANTED;
}
