import { isPaymentSdkReady, payWithSdk } from '#/platform/paymentSdkOnPhones';
import { settings } from '#/utils/settings';
import { sdkNotReady } from '../model/rules/messages';
import type { OpenOrder } from '../model/types';

/** The SDK ends a payment when its pages reach one of these addresses. */
export const endUrls = [`${settings.hostName}.*`];

/** Hands an order to the payment SDK, with what its `action` needs to know. */
export async function payOnPhone(
  order: OpenOrder,
  payload: { readonly action: string; readonly [field: string]: unknown },
  beside?: object,
) {
  if (!(await isPaymentSdkReady())) throw sdkNotReady;
  return { outcome: payWithSdk(payload, order, beside) };
}
