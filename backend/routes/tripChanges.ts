import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/tripChanges';
import { cancelCurrent } from '../domain/cancelCurrent';
import { type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

export const tripChangeRoutes = new Hono<Env>()
  .post('/isCancellationVoucherPresent', (c) => {
    const VoucherNumber = currentOf(visitorOf(c)).cancellationVoucher ?? null;
    return c.json<Answer<typeof api.findCancellationVoucher>>({ data: { VoucherNumber } });
  })
  .post('/cancelWithVoucher', async (c) => {
    const data = cancelCurrent(visitorOf(c), await c.req.json<api.Cancellation>(), c.var.now);
    return c.json<Answer<typeof api.cancelJourney>>({ data });
  });
