import { Hono } from 'hono';
import type * as api from '#/api/accounts';
import type { Answer } from '#/api/answer';
import type { OtpRequest } from '#/types/club';
import { sendCode, verifyCode } from '../domain/oneTimeCodes';
import { type Env, visitorOf } from '../env';

export const otpRoutes = new Hono<Env>()
  .post('/generate', async (c) => {
    const { smsType, userId } = await c.req.json<OtpRequest>();
    const isSent = sendCode(visitorOf(c), smsType, userId);
    return c.json<Answer<typeof api.sendOtp>>(
      isSent ? { status: 'SUCCESS' } : { status: 'FAILURE', message: 'No OTP can be sent to this number.' },
    );
  })
  .post('/verify', async (c) => {
    const { smsType, userId, otp } = await c.req.json<OtpRequest & { otp: string }>();
    const text = verifyCode(visitorOf(c), smsType, userId, otp);
    return c.json<Answer<typeof api.verifyOtp>>({ status: 'SUCCESS', data: { text } });
  });
