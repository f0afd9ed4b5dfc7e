import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Visitor, Visitors } from './visitors';

export interface Env {
  Variables: { readonly now: Date; readonly visitors: Visitors };
}

/** Ends a request with the error record that the app reads. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly statusText: string,
    message?: string,
  ) {
    super(message);
  }
}

export function errorAnswer(c: Context, { status, statusText, message }: Refusal) {
  return c.json({ status, statusText, ...(message && { message }) }, status);
}

/** The visitor whom the request's session token names. */
export function visitorOf(c: Context<Env>): Visitor {
  const visitor = c.var.visitors.find(c.req.header('Authorization'));
  if (!visitor) throw new Refusal(440, 'The session has expired');
  return visitor;
}
