import { randomUUID } from 'expo-crypto';
import { NativeModules, Platform } from 'react-native';

interface PaymentSdk {
  preFetch(request: string): void;
  createHyperServices(): void;
  terminate(): void;
}

const sdk: PaymentSdk | undefined = NativeModules.HyperSdkReact;

/** Loads the gateway's pages ahead of the first payment. */
export function warmUpPaymentSdk({ merchantId, environment }: { merchantId: string; environment: string }) {
  const request = {
    requestId: randomUUID(),
    service: 'in.juspay.hyperapi',
    payload: { clientId: `${merchantId}_${Platform.OS}` },
    ...(environment === 'sandbox' && { betaAssets: false }),
  };
  try {
    sdk?.preFetch(JSON.stringify(request));
    sdk?.createHyperServices();
  } catch (failure) {
    console.log('error in loading hypersdk', failure);
  }
}

export const terminatePaymentSdk = () => sdk?.terminate();
