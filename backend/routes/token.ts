import { Hono } from 'hono';
import type { StoredUserDetails } from '#/types/user';
import { signIn } from '../domain/members';
import { type Env, visitorOf } from '../env';

interface TokenRequest {
  readonly credentials?: {
    readonly username?: string;
    /** In Base64. */
    readonly password?: string;
    readonly existingUserDetails?: StoredUserDetails;
  };
}

export const tokenRoutes = new Hono<Env>()
  .post('/', async (c) => {
    const { visitors, now } = c.var;
    const { credentials = {} } = await c.req.json<TokenRequest>();
    const { username, password = '', existingUserDetails } = credentials;
    const returning = existingUserDetails && visitors.recall(existingUserDetails);
    const { token, visitor } = visitors.open(now, c.req.header('Authorization'), returning);
    if (returning) return c.json({ data: { token } });

    visitor.signedIn = undefined;
    if (!username) return c.json({ data: { token } });
    const { info, mustResetPassword } = signIn(visitor.members, username, atob(password));
    if (mustResetPassword) return c.json({ data: { token, isResetPassword: true } });
    visitor.signedIn = info.customerNumber;
    return c.json({ data: { token, newUserDetails: visitors.remember(visitor) } });
  })
  .delete('/logout', (c) => {
    const { visitors, now } = c.var;
    const visitor = visitorOf(c);
    visitor.signedIn = undefined;
    visitors.forget(visitor);
    visitors.close(c.req.header('Authorization'));
    return c.json({ data: { token: visitors.open(now, undefined, visitor).token } });
  });
