import { getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';
import type { Env } from './env';
import { Refusal } from './refusal';

/** Refuses what the visitor's `refuse` cookie names: "500 /search/markets", then the refusal's text, if any. */
export const refuseOnRequest = createMiddleware<Env>(async (c, next) => {
  const [, status, path, text = 'Refused on request'] = getCookie(c, 'refuse')?.match(/^(\d{3}) (\S+) ?(.+)?$/) ?? [];
  if (path && c.req.path.includes(path)) throw new Refusal(Number(status), text);
  await next();
});
