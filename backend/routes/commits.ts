import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/bookings';
import { commitCurrent } from '../domain/commitCurrent';
import { type Env, visitorOf } from '../env';

export const commitRoutes = new Hono<Env>().post('/commit/update', (c) =>
  c.json<Answer<typeof api.commitBooking>>({ data: commitCurrent(visitorOf(c), c.var.now) }),
);
