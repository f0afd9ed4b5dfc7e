/*
 * Posts the requests of three payment gateways and loads the scripts of two of them. The type
 * given to a post describes the answer that callers rely on, and nothing here checks it at run
 * time. Failures are not caught here either, so they reach the caller.
 */
import { clientApi } from '#/utils/clientApi';
import { scriptUtils } from '#/utils/scriptUtils';
import { endpoints } from '../endpoints';

// The gateways that the payment page had before. None of them books anything: only the workshop asks them.

export interface RazorpayOrder {
  readonly id: string;
}

/** The amount is in paise. */
export const createRZPaymentOrder = (request: { readonly amount: number; readonly currencyCode: string }) =>
  clientApi.post<RazorpayOrder>(endpoints.createRZPaymentOrder, request);

export interface PaytmRequest {
  readonly amount: number;
  readonly currencyCode: string;
  readonly channel: 'netbanking' | 'paytm_wallet';
}

export interface PaytmBank {
  readonly channelCode: string;
  readonly channelName: string;
}

/**
 * Has to come before the two OTP requests, which send its orderId and txnToken back. The saga
 * reads the bank list for netbanking alone.
 */
export const initiatePaytmTxn = (request: PaytmRequest) =>
  clientApi.post<{
    readonly orderId: string;
    readonly txnToken: string;
    readonly body: { readonly nbPayOption: { readonly payChannelOptions: readonly PaytmBank[] } };
  }>(endpoints.initiatePaytmTxn, request);

export interface PaytmTransaction {
  readonly orderId: string;
  readonly txnToken: string;
}

/**
 * The answer can itself say FAILURE, so a request that went through does not yet mean that a code
 * was sent.
 */
export const sendPaytmWalletOtp = (
  request: PaytmTransaction & { readonly mobileNumber: string; readonly isResend: boolean },
) =>
  clientApi.post<{ readonly body: { readonly resultInfo: { readonly resultStatus: 'SUCCESS' | 'FAILURE' } } }>(
    endpoints.sendPaytmWalletOtp,
    request,
  );

/**
 * A wrong code is an ordinary answer with authenticated false, not a thrown failure, so the caller
 * has to look at the flag.
 */
export const verifyPaytmWalletOtp = (request: PaytmTransaction & { readonly otp: string }) =>
  clientApi.post<{ readonly body: { readonly authenticated: boolean } }>(endpoints.verifyPaytmWalletOtp, request);

/**
 * The saga merges orderId and offerDetails into the order details before it hands them to the SDK
 * together with the signature.
 */
export const signJuspayPayload = (orderDetails: Readonly<Record<string, string>>) =>
  clientApi.post<{
    readonly orderId: string;
    readonly offerDetails: Readonly<Record<string, unknown>>;
    readonly signature: string;
  }>(endpoints.signJuspayPayload, orderDetails);

/** For the web, as is the next. */
export const loadRazorpay = () => scriptUtils.loadScript(endpoints.razorPayScript);
export const loadOldJuspay = () => scriptUtils.loadScript(endpoints.juspayV3Script);
