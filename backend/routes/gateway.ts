import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { sampleCards } from '../data/cards';
import { approve, chargedAmount } from '../domain/payments';
import type { Env } from '../env';
import { bankPage, fieldPage } from '../gateway/pages';
import type { OrderBook, PaymentOrder } from '../orders';

const isRefused = (cardNumber = '') =>
  sampleCards.some((card) => card.isRefused && cardNumber.startsWith(card.card_isin));

interface SdkPayload {
  readonly action: string;
  readonly orderId: string;
  readonly getAvailableApps?: boolean;
  readonly cardNumber?: string;
  readonly paymentMethod?: string;
  readonly clientAuthToken?: string;
}

/** Plays the phones' payment SDK: what its screens would come to. */
function processOnPhone(orders: OrderBook, payload: SdkPayload, now: Date) {
  const { action, orderId, getAvailableApps, cardNumber, paymentMethod, clientAuthToken } = payload;
  if (getAvailableApps) {
    const availableApps = [
      { appName: 'GPay', packageName: 'com.example.gpay' },
      { appName: 'PhonePe', packageName: 'com.example.phonepe' },
    ];
    return { action, availableApps };
  }
  const method = paymentMethod ?? action;
  const isAllowed = clientAuthToken === orders.find(orderId).clientToken && !isRefused(cardNumber);
  const { status } = isAllowed ? approve(orders, orderId, method, now) : orders.decline(orderId, method);
  return { orderId, status };
}

const script = (file: string) => async () =>
  new Response(await readFile(`backend/gateway/${file}`), { headers: { 'Content-Type': 'text/javascript' } });

const noScript = () => new Response('', { headers: { 'Content-Type': 'text/javascript' } });

/** The payment gateway: what the app, the browser and the bank's customer meet of it. */
export const gatewayRoutes = new Hono<Env>()
  .get('/payment-gateway/juspay.js', script('juspay.js'))
  .get('/payment-gateway/field.js', script('field.js'))
  .get('/payment-gateway/razorpay.js', script('checkouts.js'))
  .get('/payment-gateway/juspay-v3.js', script('checkouts.js'))
  .get('/payment-gateway/fingerprint/*', noScript)
  .get('/payment-gateway/field', (c) => c.html(fieldPage(c.req.query())))
  .post('/payment-gateway/cards', async (c) => {
    const cardNumber = await c.req.text();
    return c.json({ token: crypto.randomUUID(), isRefused: isRefused(cardNumber) });
  })
  .post('/payment-gateway/sdk', async (c) =>
    c.json(processOnPhone(c.var.orders, await c.req.json<SdkPayload>(), c.var.now)),
  )
  .post('/payment-gateway/pay', async (c) => {
    const { order_id, payment_method, payment_method_type } = await c.req.parseBody<Record<string, string>>();
    const query = new URLSearchParams({
      order_id: order_id ?? '',
      method: payment_method ?? payment_method_type ?? 'CARD',
    });
    return c.redirect(`bank?${query}`, 303);
  })
  .get('/payment-gateway/bank', (c) => {
    const { order_id, method = '' } = c.req.query();
    const order = c.var.orders.find(order_id);
    if (order.status !== 'NEW') return c.redirect(order.returnUrl + outcomeOf(order), 303);
    // Whoever steps back is asked again only for what isn't paid yet.
    c.header('Cache-Control', 'no-store');
    return c.html(bankPage({ orderId: order.id, method, amount: amountOf(order) }));
  })
  .post('/payment-gateway/bank', async (c) => {
    const { order_id = '', method = '', amount, choice } = await c.req.parseBody<Record<string, string>>();
    const { orders, now } = c.var;
    const isApproved = choice === 'approve';
    const asked = orders.find(order_id);
    // Another tab may have gone on with the same order since the page was shown.
    if (isApproved && asked.status === 'NEW' && amount !== amountOf(asked))
      return c.redirect(`bank?${new URLSearchParams({ order_id, method })}`, 303);
    const order = isApproved ? approve(orders, order_id, method, now) : orders.decline(order_id, method);
    return c.redirect(order.returnUrl + outcomeOf(order), 303);
  })
  // What was taken from the customer, for tests and the curious.
  .get('/payment-gateway/statement', (c) => {
    const { orders } = c.var;
    const lines = orders.findOthers(orders.find(c.req.query('order_id')));
    return c.json(
      lines.map(({ id, status, amount, charges, recordLocator }) => ({ id, status, amount, charges, recordLocator })),
    );
  })
  // The way back to the web site, where the payment page goes on.
  .get('/payment/processJuspayTxn', (c) => {
    const { order_id = '', status } = c.req.query();
    const query = new URLSearchParams({
      from: 'juspay',
      success: String(status === 'CHARGED'),
      orderId: order_id,
      paymentId: `${order_id}-1`,
    });
    return c.redirect(`/booking/prepayment?${query}`, 303);
  });

/** "INR 4800.00", as the bank's page shows it. */
const amountOf = (order: PaymentOrder) => `${order.currency} ${chargedAmount(order).toFixed(2)}`;

const outcomeOf = ({ id, status }: { id: string; status: string }) =>
  `?${new URLSearchParams({ order_id: id, status })}`;
