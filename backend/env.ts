import type { Context } from 'hono';
import type { Reservation } from './domain/reservation';
import type { OrderBook } from './orders';
import { Refusal } from './refusal';
import { currentOf, type Visitors } from './visitors';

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

/** Changes the reservation that the visitor works on, and gives it as it is then. */
export function changeCurrent(c: Context<Env>, change: (reservation: Reservation) => Reservation) {
  const visitor = visitorOf(c);
  const changed = change(currentOf(visitor));
  visitor.current = changed;
  return changed;
}
