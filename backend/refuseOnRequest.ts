import { getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';
import type { Env } from './env';
import { Refusal } from './refusal';

const noAnswer = () => new Promise<never>(() => undefined);

/**
 * Refuses what the visitor's `refuse` cookie names: "500 /search/markets", then the refusal's text, if any.
 * With the status 000 a request is carried out and never answered.
 */
export const refuseOnRequest = createMiddleware<Env>(async (c, next) => {
  const [, status, path, text = 'Refused on request'] = getCookie(c, 'refuse')?.match(/^(\d{3}) (\S+) ?(.+)?$/) ?? [];
  const isMeant = path !== undefined && c.req.path.includes(path);
  if (isMeant && status !== '000') throw new Refusal(Number(status), text);
  await next();
  if (isMeant) await noAnswer();
});
