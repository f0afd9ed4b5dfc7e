/*
 * Runs the payments: it waits for actions, asks the server or a gateway's checkout, and puts the
 * outcome into the oldGateways state. The OTP steps of Paytm need the order id and token that
 * initiatePaytmTxn stored, and read them back through selectTransaction. When a step fails, its
 * handler first ends the waiting in the state and then, as a rule, adds an error for the customer.
 * The watchers use takeLatest, so a newer action cancels the run that the same watcher started
 * before.
 */
import { call, delay, put, select, takeLatest } from 'typed-redux-saga';
import { clientConfig } from '#/clientConfig';
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { errorFrom, isRefusal, notice } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { loadJuspay, openRazorpay } from './checkouts';
import * as api from './requests';
import * as state from './state';

/**
 * For outcomes that are told in fixed words, without passing a thrown failure on.
 */
const tell = (id: string, description: string) => addError(notice(id, description));

/**
 * For thrown failures: errorFrom gets the failure itself along with the id, status and description
 * given here.
 */
const tellOfTrouble = (failure: unknown, id: string, description = 'Something went wrong. Please try again.') =>
  addError(errorFrom(failure, { id, status: 500, description }));

function* createRZPaymentOrder({ data }: ReturnType<typeof state.updatePaymentDetails>) {
  const { channel = 'card', email, contact } = data;
  // From rupees to whole paise, with 100 as the least. 19.99 * 100 is 1998.9999999999998 in
  // floating point and rounds to 1999, while 0.4 gives 40 and is raised to 100.
  const amount = Math.max(100, Math.round(data.amount * 100));
  yield* put(state.showPaymentLoader());
  try {
    const order = yield* call(api.createRZPaymentOrder, { amount, currencyCode: 'INR' });
    const { receipt } = yield* call(openRazorpay, {
      key: clientConfig.razorpayClientKey,
      amount: JSON.stringify(amount),
      name: clientConfig.paymentName,
      order_id: order.id,
      description: clientConfig.paymentDescription,
      prefill: { method: channel, email, contact },
      theme: { color: baseStyleGuide.primaryColor },
    });
    // Saving the order also turns the loader off. That has to happen before the wait below, which
    // may not end.
    yield* put(state.savePaymentDetails(order));
    // There is no time limit. If the customer never pays, the run stays here until the next
    // UPDATE_PAYMENT_DETAILS cancels it.
    const { razorpay_payment_id } = yield* call(() => receipt);
    yield* put(state.setPaymentId(razorpay_payment_id));
  } catch (failure) {
    yield* put(state.resetPaymentLoader());
    yield* put(tellOfTrouble(failure, 'payment_init_failure'));
  }
}

function* initiatePaytmTxn({ data }: ReturnType<typeof state.initiatePaytmTxn>) {
  const isNetBanking = data.channel === 'netbanking';
  try {
    const { orderId, txnToken, body } = yield* call(api.initiatePaytmTxn, data);
    yield* put(state.setPaytmTxnParams({ orderId, txnToken, paymentMode: isNetBanking ? 'NET_BANKING' : 'BALANCE' }));
    if (isNetBanking) yield* put(state.setNBOptions(body.nbPayOption.payChannelOptions));
  } catch (failure) {
    // Marks the transaction as initiated but without a token, which is how the state says that the
    // gateway is down.
    yield* put(state.setPaytmTxnParams(state.noTransaction));
    // A refusal adds no error, so the empty transaction is the only sign of it.
    if (isRefusal(failure)) return;
    const description = 'Something went wrong. Please try some other payment method.';
    yield* put(tellOfTrouble(failure, 'payment_init_failure', description));
  }
}

/**
 * Picks just the two fields the OTP requests take, so that paymentMode is not sent along. Falls
 * back to noTransaction while the oldGateways state is not there.
 */
function* selectTransaction() {
  const { orderId, txnToken } =
    (yield* select(({ oldGateways }: AppState) => oldGateways))?.paytm.common ?? state.noTransaction;
  return { orderId, txnToken };
}

function* sendPaytmWalletOtp({ data }: ReturnType<typeof state.sendPaytmWalletOtp>) {
  // A resend that failed can be tried again at once.
  const notSent = state.setPaytmWalletDetails({ isSendingOtp: false, isResendActive: data.isResend });
  try {
    // Only the last ten characters of the number are sent, which drops a country prefix:
    // '+911234567890' becomes '1234567890'.
    const { body } = yield* call(api.sendPaytmWalletOtp, {
      ...(yield* selectTransaction()),
      mobileNumber: data.mobileNumber.slice(-10),
      isResend: data.isResend,
    });
    // The request succeeded but no code went out, so this has to be handled apart from the catch
    // below.
    if (body.resultInfo.resultStatus !== 'SUCCESS') {
      yield* put(notSent);
      yield* put(tell('paytm_send_otp_failure', 'Please enter a valid mobile number'));
      return;
    }
  } catch (failure) {
    yield* put(notSent);
    yield* put(tellOfTrouble(failure, 'paytm_send_otp_failure'));
    return;
  }
  const otpSentMsg = 'OTP sent successfully!';
  // A new code makes an earlier verification void, hence isOtpVerified goes back to false.
  yield* put(state.setPaytmWalletDetails({ isOtpSent: true, isSendingOtp: false, isOtpVerified: false, otpSentMsg }));
  // The message stays for 6 seconds and a resend is offered after 24 more, 30 in all. Both waits
  // end early when the watcher in oldGatewaysSaga gets another wallet step.
  yield* delay(6_000);
  yield* put(state.setPaytmWalletDetails({ otpSentMsg: '' }));
  yield* delay(24_000);
  yield* put(state.setPaytmWalletDetails({ isResendActive: true }));
}

function* verifyPaytmWalletOtp({ data: { otp } }: ReturnType<typeof state.verifyPaytmWalletOtp>) {
  try {
    const { body } = yield* call(api.verifyPaytmWalletOtp, { ...(yield* selectTransaction()), otp });
    yield* put(state.setPaytmWalletDetails({ isVerifyingOtp: false, isOtpVerified: body.authenticated }));
    // The flags are already up to date here. The error only tells why isOtpVerified stayed false.
    if (!body.authenticated) yield* put(tell('paytm_verify_otp_failure', 'Please enter a valid otp'));
  } catch (failure) {
    yield* put(state.setPaytmWalletDetails({ isVerifyingOtp: false }));
    yield* put(tellOfTrouble(failure, 'paytm_verify_otp_failure'));
  }
}

function* invokeJuspayPG({ data: { payload, orderDetails } }: ReturnType<typeof state.invokeJuspay>) {
  try {
    // The SDK comes first, so no payload is signed when a script fails to load.
    const juspay = yield* call(loadJuspay);
    const { orderId, offerDetails, signature } = yield* call(api.signJuspayPayload, orderDetails);
    // The later keys win: an amount already in orderDetails gives way to the one in the payload.
    const signed = { ...orderDetails, order_id: orderId, amount: payload.amount, offer_details: offerDetails };
    yield* call(juspay.startApp, { ...payload, orderId, orderDetails: JSON.stringify(signed), signature });
  } catch {
    yield* put(tell('juspay_failure', "Can't proceed to payment. Please try again."));
  } finally {
    // Runs after success as well as failure, so the redirecting flag does not outlast the start of
    // the SDK.
    yield* put(state.hidePaymentLoader(false));
  }
}

type WalletStep = ReturnType<
  typeof state.sendPaytmWalletOtp | typeof state.resetPaytmWallet | typeof state.initiatePaytmTxn
>;

export function* oldGatewaysSaga() {
  yield* takeLatest(state.UPDATE_PAYMENT_DETAILS, createRZPaymentOrder);
  yield* takeLatest(state.INITIATE_PAYTM_TXN, initiatePaytmTxn);
  // Another number or transaction ends the wait until the next code can be asked for.
  const walletSteps = [state.SEND_PAYTM_WALLET_OTP, state.RESET_PAYTM_WALLET, state.INITIATE_PAYTM_TXN];
  // One watcher takes all three actions, because takeLatest cancels only its own runs. For a reset
  // or a new transaction the new run does nothing, and the cancelling is all that is wanted.
  // Verifying is not among them, so entering a code leaves the countdown going.
  yield* takeLatest(walletSteps, function* (action: WalletStep) {
    if (action.type === state.SEND_PAYTM_WALLET_OTP) yield* call(sendPaytmWalletOtp, action);
  });
  yield* takeLatest(state.VERIFY_PAYTM_WALLET_OTP, verifyPaytmWalletOtp);
  yield* takeLatest(state.INVOKE_JUSPAY, invokeJuspayPG);
}
