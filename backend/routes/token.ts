import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/members';
import { openInstead, takeOff } from '../domain/benefits';
import { signIn } from '../domain/members';
import { type Env, visitorOf } from '../env';

export const tokenRoutes = new Hono<Env>()
  .post('/', async (c) => {
    const { visitors, orders, now } = c.var;
    const { credentials = {} } = await c.req.json<{ readonly credentials?: Partial<api.Credentials> }>();
    const { username, password = '', existingUserDetails } = credentials;
    const returning = existingUserDetails && visitors.recall(existingUserDetails);
    const guest = visitors.find(c.req.header('Authorization'));
    // A member who takes over a guest's booking has balances of their own.
    if (returning && guest !== returning) for (const left of [guest, returning]) if (left) takeOff(left, now);
    const { token, visitor } = visitors.open(now, c.req.header('Authorization'), returning, getCookie(c, 'airline'));
    if (returning) return c.json<Answer<typeof api.openSession>>({ data: { token } });

    visitor.signedIn = undefined;
    if (!username) return c.json<Answer<typeof api.openSession>>({ data: { token } });
    const { info, mustResetPassword } = signIn(visitor.members, username, atob(password));
    if (mustResetPassword) return c.json<Answer<typeof api.openSession>>({ data: { token, isResetPassword: true } });
    const member = visitors.signIn(visitor, info.customerNumber);
    orders.handOver(visitor, member.visitor);
    return c.json<Answer<typeof api.openSession>>({
      data: { token: member.token, newUserDetails: visitors.remember(member.visitor) },
    });
  })
  .delete('/logout', (c) => {
    const { visitors, now } = c.var;
    const visitor = visitorOf(c);
    openInstead(visitor, undefined, now);
    visitor.signedIn = undefined;
    visitors.forget(visitor);
    visitors.close(c.req.header('Authorization'));
    return c.json<Answer<typeof api.closeSession>>({ data: { token: visitors.open(now, undefined, visitor).token } });
  });
