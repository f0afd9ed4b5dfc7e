import { DeviceEventEmitter } from 'react-native';
import { apiUrl } from './apiUrl';

/** Requests are JSON texts. What becomes of them comes as events. */
export interface PaymentSdk {
  preFetch(request: string): void;
  createHyperServices(): void;
  initiate(request: string): void;
  isInitialised(): Promise<boolean>;
  process(request: string): void;
  /** Whether none of its screens is open. */
  isNull(): boolean;
  /** Whether its screens have used the press. */
  onBackPressed(): boolean;
  terminate(): void;
}

let isInitiated = false;

async function process(request: string) {
  const { payload } = JSON.parse(request);
  const answer = await fetch(`${apiUrl}/payment-gateway/sdk`, { method: 'POST', body: JSON.stringify(payload) });
  return answer.ok ? answer.json() : {};
}

/** For builds without the payment SDK: the stand-in backend tells at once what its screens would come to. */
export const standInSdk: PaymentSdk = {
  preFetch: () => undefined,
  createHyperServices: () => undefined,
  initiate: () => {
    isInitiated = true;
  },
  isInitialised: async () => isInitiated,
  process: (request) => {
    const tell = (payload: unknown) =>
      DeviceEventEmitter.emit('HyperEvent', JSON.stringify({ event: 'process_result', payload }));
    process(request).then(tell, () => tell({}));
  },
  isNull: () => true,
  onBackPressed: () => false,
  terminate: () => {
    isInitiated = false;
  },
};
