import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '../../workshop/oldGateways/requests';
import { CODE, isReachable } from '../domain/oneTimeCodes';
import type { Env } from '../env';
import { Refusal } from '../refusal';

type Body<Request extends (...args: never) => unknown> = Parameters<Request>[0];

const payChannelOptions = [
  { channelCode: 'HDFC', channelName: 'HDFC Bank' },
  { channelCode: 'ICICI', channelName: 'ICICI Bank' },
];

const newId = () => `OLD${crypto.randomUUID().slice(0, 8).toUpperCase()}`;

/** What the payment page asked before. Nothing of it is charged or booked. */
export const oldGatewayRoutes = new Hono<Env>()
  .post('/createPaymentOrder', async (c) => {
    const { amount } = await c.req.json<Body<typeof api.createRZPaymentOrder>>();
    if (!(amount >= 100)) throw new Refusal(400, 'The amount is less than one rupee');
    return c.json<Answer<typeof api.createRZPaymentOrder>>({ id: newId() });
  })
  .post('/initiatePaytmTxn', (c) =>
    c.json<Answer<typeof api.initiatePaytmTxn>>({
      orderId: newId(),
      txnToken: crypto.randomUUID(),
      body: { nbPayOption: { payChannelOptions } },
    }),
  )
  .post('/sendPaytmWalletOtp', async (c) => {
    const { mobileNumber } = await c.req.json<Body<typeof api.sendPaytmWalletOtp>>();
    const resultStatus = /^\d{10}$/.test(mobileNumber) && isReachable(mobileNumber) ? 'SUCCESS' : 'FAILURE';
    return c.json<Answer<typeof api.sendPaytmWalletOtp>>({ body: { resultInfo: { resultStatus } } });
  })
  .post('/verifyPaytmWalletOtp', async (c) => {
    const { otp } = await c.req.json<Body<typeof api.verifyPaytmWalletOtp>>();
    return c.json<Answer<typeof api.verifyPaytmWalletOtp>>({ body: { authenticated: otp === CODE } });
  })
  .post('/signJuspayPayload', (c) =>
    c.json<Answer<typeof api.signJuspayPayload>>({
      orderId: newId(),
      offerDetails: {},
      signature: crypto.randomUUID(),
    }),
  );
