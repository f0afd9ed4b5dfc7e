import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/payments';
import { livePromocodes } from '../data/promocodes';
import type { Env } from '../env';

export const promocodeRoutes = new Hono<Env>().get('/fetchLivePromocodes/:isCheckinFlow', (c) =>
  c.json<Answer<typeof api.fetchLivePromocodes>>(livePromocodes),
);
