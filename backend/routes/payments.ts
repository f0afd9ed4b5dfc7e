import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/payments';
import { rateOf } from '../domain/money';
import { type Env, visitorOf } from '../env';

export const paymentRoutes = new Hono<Env>()
  .get('/currencyConverter/:currency', (c) =>
    c.json<Answer<typeof api.readExchangeRate>>({ exchangeRate: 1 / rateOf(c.req.param('currency')) }),
  )
  .get('/currencyConverterToINR/:currency', (c) =>
    c.json<Answer<typeof api.readExchangeRateToRupees>>({ exchangeRate: rateOf(c.req.param('currency')) }),
  )
  .delete('/resetPartialPaymentState', (c) => {
    const visitor = visitorOf(c);
    const { current } = visitor;
    if (current) {
      const payments = current.payments.filter(({ createdDate }) => createdDate <= current.modifiedDate);
      visitor.current = { ...current, payments };
    }
    return c.json<Answer<typeof api.resetPartialPayment>>({});
  });
