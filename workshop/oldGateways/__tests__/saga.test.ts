/*
 * Runs the gateways saga in a test app, with the two checkouts replaced, and checks what is sent
 * and how a refused request leaves the state. Every test dispatches an action, waits for the state
 * to show its effect and then counts or compares the requests.
 */
import { deleteErrorItem } from '#/features/App/model/actions';
import { refusal, startTestApp } from '#/testing/startTestApp';
import * as checkouts from '../checkouts';
import { oldGatewaysSaga } from '../saga';
import * as state from '../state';

async function start() {
  const app = await startTestApp({ saga: oldGatewaysSaga });
  app.store.inject('oldGateways', state.oldGatewaysReducer);
  // This receipt never settles, so the saga can't get past waiting for it.
  jest.spyOn(checkouts, 'openRazorpay').mockResolvedValue({ receipt: new Promise(() => undefined) });
  jest.spyOn(checkouts, 'loadJuspay').mockResolvedValue({ startApp: () => undefined });
  return app;
}

const razorpay = state.updatePaymentDetails({ amount: 0.5, email: 'priya@example.com', contact: '9876543210' });
const paytm = state.initiatePaytmTxn({ amount: 100, currencyCode: 'INR', channel: 'paytm_wallet' });
const sendOtp = state.sendPaytmWalletOtp({ mobileNumber: '+91 9876543210', isResend: false });
const juspay = state.invokeJuspay({ payload: { amount: '100.00' }, orderDetails: {} });

test('sends the gateways what they take', async () => {
  const { dispatch, until, sentTo } = await start();
  dispatch(razorpay);
  await until(({ oldGateways }) => oldGateways?.paymentDetails);
  // The 0.5 of the action is sent as 100, not as 50.
  expect(sentTo('createPaymentOrder')).toEqual([{ amount: 100, currencyCode: 'INR' }]);

  dispatch(paytm);
  // The order id is read from the state, to check below that the OTP is asked for the same order.
  const { orderId } = await until(({ oldGateways }) =>
    oldGateways?.paytm.initiated ? oldGateways.paytm.common : undefined,
  );
  dispatch(sendOtp);
  await until(({ oldGateways }) => oldGateways?.paytm.wallet.isOtpSent);
  expect(sentTo('sendPaytmWalletOtp')).toEqual([expect.objectContaining({ orderId, mobileNumber: '9876543210' })]);
});

test.each([
  ['createPaymentOrder', razorpay],
  ['initiatePaytmTxn', paytm],
  ['sendPaytmWalletOtp', sendOtp],
  ['verifyPaytmWalletOtp', state.verifyPaytmWalletOtp('246810')],
  ['signJuspayPayload', juspay],
])('tells of a failed %s, ends its loader and goes on working', async (request, action) => {
  const { dispatch, until, meet, sentTo, state: read } = await start();
  // Refuses only the request that the row names.
  meet((path) => (path.endsWith(request) ? refusal(500) : undefined));
  // The second round proves that the saga outlived the failure: if it had stopped, the count of
  // requests would stay at 1.
  for (const times of [1, 2]) {
    dispatch(action);
    const notice = await until(({ app }) => app.errorList[0]);
    // Without this, the second round would find the old notice at once and not wait for its own.
    dispatch(deleteErrorItem(notice));
    expect(read().oldGateways).toMatchObject({
      loading: { payment: false, redirecting: false },
      paytm: { wallet: { isSendingOtp: false, isVerifyingOtp: false } },
    });
    expect(sentTo(request)).toHaveLength(times);
  }
});
