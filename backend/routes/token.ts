import { Hono } from 'hono';
import type { Env } from '../http';

export const tokenRoutes = new Hono<Env>()
  .post('/', (c) => {
    const held = c.req.header('Authorization');
    const token = held && c.var.visitors.find(held) ? held : c.var.visitors.admit();
    return c.json({ data: { token } });
  })
  .delete('/logout', (c) => c.json({ data: { token: c.var.visitors.admit() } }));
