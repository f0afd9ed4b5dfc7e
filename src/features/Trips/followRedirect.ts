import { leaveFor } from '#/platform/leaveFor';
import { navigation } from '#/platform/navigation';

/** Some links to a trip lead on, within the app or to the wallet that asked for the payment. */
export function followRedirect(address: string) {
  if (!address.includes('upi:')) {
    navigation.replace(address);
    return;
  }
  const device = globalThis.navigator?.userAgent ?? '';
  if (device.includes('iPhone')) leaveFor(address.replace('upi', 'paytmmp'));
  else if (device.includes('Android')) leaveFor(address);
}
