import { Linking } from 'react-native';

/** Opens what another app or site has to go on with. */
export const leaveFor = (address: string) => void Linking.openURL(address);
