import { Linking } from 'react-native';

/** Leaves the page for another app or site, which goes on from there. */
export const leaveFor = (address: string) => void Linking.openURL(address);
