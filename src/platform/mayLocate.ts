import { requestForegroundPermissionsAsync } from 'expo-location';

/** Asks the traveller, where that is still open. */
export const mayLocate = async () => (await requestForegroundPermissionsAsync()).granted;
