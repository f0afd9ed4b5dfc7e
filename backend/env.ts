import type { Context } from 'hono';
import type { OrderBook } from './orders';
import { Refusal } from './refusal';
import type { Visitors } from './visitors';

/** What every handler reads from its context. */
export interface Env {
  Variables: { readonly now: Date; readonly visitors: Visitors; readonly orders: OrderBook };
}

/** The visitor whom the request's session token names. */
export function visitorOf(c: Context<Env>) {
  const visitor = c.var.visitors.find(c.req.header('Authorization'));
  if (!visitor) throw new Refusal(440, 'The session has expired');
  return visitor;
}
