import { Linking } from 'react-native';

/** Opens an address outside of the app, and tells whether the phone has something to open it with. */
export const openWindow = (address: string) =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
