import { randomUUID } from 'expo-crypto';
import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { type PaymentSdk, standInSdk } from './paymentSdkStandIn';

const native: (PaymentSdk & ConstructorParameters<typeof NativeEventEmitter>[0]) | undefined =
  NativeModules.HyperSdkReact;
const sdk = native ?? standInSdk;
const events = native ? new NativeEventEmitter(native) : DeviceEventEmitter;

interface Account {
  readonly merchantId: string;
  readonly environment: string;
}

const clientIdOf = ({ merchantId }: Account) => `${merchantId}_${Platform.OS}`;

const requestOf = (payload: object, beside: object = {}) =>
  JSON.stringify({ requestId: randomUUID(), service: 'in.juspay.hyperapi', payload, ...beside });

/** Loads the gateway's pages ahead of the first payment. */
export function warmUpPaymentSdk(account: Account) {
  const beside = account.environment === 'sandbox' ? { betaAssets: false } : {};
  try {
    sdk.preFetch(requestOf({ clientId: clientIdOf(account) }, beside));
    sdk.createHyperServices();
  } catch (failure) {
    console.log('error in loading hypersdk', failure);
  }
}

/** Tells who is going to pay. */
export function initiatePaymentSdk(account: Account, customerId: string) {
  const { merchantId, environment } = account;
  try {
    sdk.initiate(requestOf({ action: 'initiate', merchantId, clientId: clientIdOf(account), customerId, environment }));
  } catch (failure) {
    console.log('error in initiating hypersdk', failure);
  }
}

interface Result {
  readonly status?: string;
  readonly orderId?: string;
  readonly availableApps?: readonly UpiApp[];
}

export interface UpiApp {
  readonly appName: string;
  readonly packageName: string;
}

/** Null for any other message. Must not throw: an error in a listener would end the app. */
function readResult(text: string): Result | null {
  try {
    const { event, payload } = JSON.parse(text);
    return event === 'process_result' ? (payload ?? {}) : null;
  } catch {
    return null;
  }
}

/** The next result that is looked for. */
const resultWith = (isIt: (result: Result) => boolean) =>
  new Promise<Result>((resolve) => {
    const subscription = events.addListener('HyperEvent', (text: string) => {
      const result = readResult(text);
      if (!result || !isIt(result)) return;
      subscription.remove();
      resolve(result);
    });
  });

export const isPaymentSdkReady = () => sdk.isInitialised();

interface Order {
  readonly orderId: string;
  readonly clientAuthToken: string;
}

/** Lets the SDK's screens take a payment, and tells how it ended. */
export async function payWithSdk(
  { action, ...details }: { readonly action: string },
  { orderId, clientAuthToken }: Order,
  beside?: object,
) {
  const result = resultWith((candidate) => !candidate.availableApps && (candidate.orderId ?? orderId) === orderId);
  sdk.process(requestOf({ action, orderId, ...details, clientAuthToken }, beside));
  return (await result).status ?? 'FAILED';
}

const OPEN = ['NEW', 'CREATED'];

/** For payments that wait for another app: tells whether they were charged in the end. */
export async function whenEnded(orderId: string) {
  const hasEnded = ({ status }: Result) => status !== undefined && !OPEN.includes(status);
  const { status } = await resultWith((result) => result.orderId === orderId && hasEnded(result));
  return { isCharged: status === 'CHARGED' };
}

/** The apps on this phone that an order can be paid with. */
export async function findUpiApps(orderId: string) {
  const result = resultWith(({ availableApps }) => availableApps !== undefined);
  sdk.process(requestOf({ action: 'upiTxn', orderId, getAvailableApps: true, showLoader: false }));
  return (await result).availableApps ?? [];
}

/** The back button belongs to the SDK's screens while they are open. */
export const passBackToSdk = () => !sdk.isNull() && sdk.onBackPressed();

export const terminatePaymentSdk = () => sdk.terminate();
