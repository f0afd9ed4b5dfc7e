import { Hono } from 'hono';
import { commitCurrent } from '../domain/commitCurrent';
import { type Env, visitorOf } from '../env';

export const commitRoutes = new Hono<Env>().post('/commit/update', (c) =>
  c.json({ data: commitCurrent(visitorOf(c), c.var.now) }),
);
