import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/payments';
import type { PendingPaymentsRequest } from '#/types/addonRequests';
import type { BookingPayment } from '#/types/booking';
import type { OrderRequest } from '#/types/payment';
import { sampleCards, savedCards } from '../data/cards';
import { takeOff } from '../domain/benefits';
import { breakdownOf } from '../domain/breakdown';
import { commitCurrent } from '../domain/commitCurrent';
import { fromRupees, rateOf, sum } from '../domain/money';
import { commitPaid, convenienceFeeOf, holdForOrder } from '../domain/payments';
import { withoutTripCode } from '../domain/promoCode';
import { type Env, visitorOf } from '../env';
import { type PaymentOrder, saleOf } from '../orders';
import { Refusal } from '../refusal';
import { currentOf } from '../visitors';

const orderRecord = ({ id, status, amount, bookingCurrency }: PaymentOrder) => ({
  order_id: id,
  status,
  currencyConversionData: {
    convertedInrAmount: fromRupees(amount * rateOf(bookingCurrency), 'INR'),
    exchangeRate: 1 / rateOf(bookingCurrency),
  },
});

export const paymentRoutes = new Hono<Env>()
  .get('/currencyConverter/:currency', (c) =>
    c.json<Answer<typeof api.readExchangeRate>>({ exchangeRate: 1 / rateOf(c.req.param('currency')) }),
  )
  .get('/currencyConverterToINR/:currency', (c) =>
    c.json<Answer<typeof api.readExchangeRateToRupees>>({ exchangeRate: rateOf(c.req.param('currency')) }),
  )
  .delete('/resetPartialPaymentState', (c) => {
    const visitor = visitorOf(c);
    takeOff(visitor, c.var.now);
    if (visitor.current) visitor.current = withoutTripCode(visitor.current);
    return c.json<Answer<typeof api.resetPartialPayment>>({});
  })
  .post('/removePendingPayments', async (c) => {
    const { removeTL, removeGC, removeVoucher } = await c.req.json<PendingPaymentsRequest>();
    const isMeant = ({ code, details }: BookingPayment) =>
      (code === 'TL' && removeTL) ||
      (code === 'GC' && removeGC) ||
      (code === 'VO' && removeVoucher && removeVoucher.includes(String(details.accountNumber)));
    takeOff(visitorOf(c), c.var.now, isMeant);
    return c.json<Answer<typeof api.removePendingPayments>>({});
  })
  .post('/createJuspayOrder', async (c) => {
    const visitor = visitorOf(c);
    const current = currentOf(visitor);
    const { amount, currency, return_url } = await c.req.json<OrderRequest & { return_url: string }>();
    const order = c.var.orders.open({
      visitor,
      sale: saleOf(current),
      amount: Number(amount),
      bookingCurrency: current.currencyCode,
      currency,
      returnUrl: return_url,
    });
    return c.json<Answer<typeof api.createOrder>>({
      ...orderRecord(order),
      juspay: { client_auth_token: order.clientToken },
    });
  })
  .get('/getCurrencyConversionDataFromOrderId/:id', (c) =>
    c.json<Answer<typeof api.readOrder>>(orderRecord(c.var.orders.find(c.req.param('id')))),
  )
  .get('/getPaymentStatus', (c) => {
    const { method, status } = c.var.orders.find(c.req.query('orderId'));
    return c.json<Answer<typeof api.readPaymentStatus>>({ paymentMethod: method, status });
  })
  .get('/getCardInfo', (c) => {
    const card = sampleCards.find(({ card_isin }) => card_isin === c.req.query('cardBin'));
    return c.json<Answer<typeof api.readCardInfo>>({
      bank: card?.bank,
      brand: card?.card_brand,
      type: card?.card_type,
    });
  })
  .get('/getCustomerSavedCards/u', (c) => {
    const customer_id = c.req.query('customer_id') ?? '';
    return c.json<Answer<typeof api.readSavedCards>>({ customer_id, cards: savedCards[customer_id] ?? [] });
  })
  .post('/checkUserVPA', async (c) => {
    const { vpa } = await c.req.json<{ vpa: string }>();
    const isKnown = /^[\w.-]+@[a-z]+$/i.test(vpa) && !vpa.startsWith('nobody@');
    return c.json<Answer<typeof api.checkUserVPA>>({ status: isKnown ? 'VALID' : 'INVALID' });
  })
  .post('/editJuspayOrder/:id', async (c) => {
    const { amount, currency } = await c.req.json<api.OrderEdit>();
    const current = currentOf(visitorOf(c));
    if (amount !== undefined && amount !== breakdownOf(current).balanceDue)
      throw new Refusal(409, 'The price has changed');
    const total = amount && sum([amount, convenienceFeeOf(current)]);
    c.var.orders.edit(c.req.param('id'), { currency, ...(total !== undefined && { amount: total }) });
    return c.json({});
  })
  .post('/createHoldBooking', async (c) => {
    const visitor = visitorOf(c);
    const { orderId, bookingType } = await c.req.json<{ orderId: string; bookingType?: string }>();
    if (bookingType) commitCurrent(visitor, c.var.now, { isHeld: true });
    else holdForOrder(visitor, c.var.orders, orderId);
    return c.json({});
  });

export const commitPaymentRoutes = new Hono<Env>().post('/makePayment', async (c) => {
  const visitor = visitorOf(c);
  const { orders, now } = c.var;
  const { ORDERID } = (await c.req.json<api.PaymentRequest>()).paymentGateway.paymentFields;
  const data = ORDERID ? commitPaid(visitor, orders, orders.find(ORDERID), now) : commitCurrent(visitor, now);
  return c.json<Answer<typeof api.makePayment>>({ data });
});
