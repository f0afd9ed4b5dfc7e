/*
 * Loads the script of a payment gateway and hands its checkout to the caller. Both functions wait
 * for the script first, because the globals declared on Window come from it. openRazorpay resolves
 * as soon as the checkout is open and passes the receipt on as a second promise, while loadJuspay
 * returns the SDK for the caller to start.
 */
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { loadOldJuspay, loadRazorpay } from './requests';

interface RazorpayOptions {
  readonly key: string;
  readonly amount: string;
  readonly name: string;
  readonly order_id: string;
  readonly description: string;
  readonly prefill: { readonly method: string; readonly email: string; readonly contact: string };
  readonly theme: { readonly color: string };
}

interface RazorpayReceipt {
  readonly razorpay_payment_id: string;
}

declare global {
  /** What the scripts of the gateways bring. */
  interface Window {
    readonly Razorpay: new (
      options: RazorpayOptions & { readonly handler: (receipt: RazorpayReceipt) => void },
    ) => {
      on(
        event: 'payment.error',
        listener: (failure: { readonly error: { readonly description: string } }) => void,
      ): void;
      open(): void;
    };
    readonly PIL: { load(version: string): Promise<void> };
    readonly JuspayPaymentsSdk: { startApp(payload: Readonly<Record<string, string>>): void };
  }
}

function reportFailure(trpBkngFailureReason: string) {
  trackAdobeEvent.updateDigitalData({ trpBkngFailureReason });
  trackAdobeEvent.trackEvent('Payment_Failure');
}

/** Opens the checkout. The receipt comes when the customer has paid, if ever. */
export async function openRazorpay(options: RazorpayOptions) {
  await loadRazorpay();
  // The handler must be in the options before the checkout is built, so the promise's resolve is
  // taken out here. A promise runs its executor at once, so the placeholder is already replaced
  // when the options are put together.
  let takeReceipt: (receipt: RazorpayReceipt) => void = () => undefined;
  const receipt = new Promise<RazorpayReceipt>((resolve) => {
    takeReceipt = resolve;
  });
  const checkout = new window.Razorpay({ ...options, handler: takeReceipt });
  // A failed payment is only tracked. It does not settle the receipt, which goes on waiting for
  // the handler.
  checkout.on('payment.error', ({ error }) => reportFailure(error.description));
  checkout.open();
  // Wrapped in an object, because an async function that returned the bare promise would not
  // resolve before the payment was made.
  return { receipt };
}

export async function loadJuspay() {
  await loadOldJuspay();
  await window.PIL.load('1');
  return window.JuspayPaymentsSdk;
}
