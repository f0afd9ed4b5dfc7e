import { type Context, Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/benefits';
import { voucherRestrictions } from '../data/promocodes';
import * as benefits from '../domain/benefits';
import { toBooking } from '../domain/bookingRecord';
import { rateOf } from '../domain/money';
import { type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

const bookingOf = (c: Context<Env>) => toBooking(currentOf(visitorOf(c)), c.var.now);

const takeVoucherOff = (c: Context<Env>, voucherCode: string) =>
  benefits.takeOff(visitorOf(c), c.var.now, ({ details }) => details.accountNumber === voucherCode);

export const voucherRoutes = new Hono<Env>()
  .get('/:code', (c) =>
    c.json<Answer<typeof api.getVoucherRestrictions>>(voucherRestrictions[c.req.param('code').toUpperCase()] ?? {}),
  )
  .post('/:code', (c) => {
    benefits.applyVoucher(visitorOf(c), c.req.param('code').toUpperCase(), c.var.now);
    return c.json<Answer<typeof api.applyVoucher>>({ data: bookingOf(c) });
  })
  .delete('/:code', (c) => {
    takeVoucherOff(c, c.req.param('code'));
    return c.json<Answer<typeof api.deleteVoucher>>({ data: bookingOf(c) });
  });

export const benefitPaymentRoutes = new Hono<Env>()
  .post('/deleteVoucherPayment', async (c) => {
    const { voucherCode } = await c.req.json<{ voucherCode: string }>();
    takeVoucherOff(c, voucherCode);
    return c.json({});
  })
  .post('/verifyOtpAndAddLoyaltyPoints', async (c) => {
    const { otpInfo, loyalty } = await c.req.json<api.PointsRequest>();
    const text = benefits.redeemPoints(visitorOf(c), otpInfo, loyalty, c.var.now);
    return c.json<Answer<typeof api.verifyOtpAndAddLoyaltyPoints>>({
      data: { text, ...(text && { bookingResponse: bookingOf(c) }) },
    });
  });

export const giftCardRoutes = new Hono<Env>()
  .post('/balanceEnquiry', async (c) => {
    const { cardNumber, cardPIN } = await c.req.json<api.GiftCardRequest>();
    const Amount = benefits.balanceOf(visitorOf(c), benefits.findGiftCard(cardNumber, cardPIN));
    return c.json<Answer<typeof api.balanceEnquiryGC>>({ data: { Amount } });
  })
  .post('/add', async (c) => {
    const { cardNumber, cardPIN, amount } = await c.req.json<api.GiftCardPayment>();
    benefits.redeemGiftCard(visitorOf(c), benefits.findGiftCard(cardNumber, cardPIN), amount, c.var.now);
    return c.json<Answer<typeof api.addGC>>({ bookingData: bookingOf(c) });
  })
  .post('/remove', async (c) => {
    const { cardNumber } = await c.req.json<api.GiftCardRequest>();
    benefits.takeOff(visitorOf(c), c.var.now, ({ redeemed }) => redeemed?.from === cardNumber);
    return c.json<Answer<typeof api.removeGC>>({ bookingData: bookingOf(c) });
  });

type CreditRequest =
  | { readonly method: 'GET'; readonly bookingCurrency: string }
  | { readonly method: 'POST'; readonly payload: api.CreditPayment };

export const creditRoutes = new Hono<Env>().post('/pnrCredit', async (c) => {
  const visitor = visitorOf(c);
  const request = await c.req.json<CreditRequest>();
  if (request.method === 'POST') {
    const { recordLocator, amount } = request.payload;
    benefits.redeemCredit(visitor, recordLocator, Number(amount), c.var.now);
    return c.json<Answer<typeof api.redeemPnrCredit>>({ bookingData: bookingOf(c) });
  }
  const { key, currencyCode } = benefits.findCredit(visitor, c.req.query('recordLocator') ?? '');
  const exchangeRate = rateOf(currencyCode) / rateOf(request.bookingCurrency);
  return c.json<Answer<typeof api.getPnrCredit>>({
    data: { amount: benefits.balanceOf(visitor, key), currencyCode, currencyConversionData: { exchangeRate } },
  });
});
