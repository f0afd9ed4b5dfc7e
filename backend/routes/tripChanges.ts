import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/tripChanges';
import type { ContactChange } from '#/types/travellers';
import { cancelCurrent } from '../domain/cancelCurrent';
import { commitCurrent } from '../domain/commitCurrent';
import { spendCode } from '../domain/oneTimeCodes';
import { setContact } from '../domain/travellers';
import { changeCurrent, type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';
import { currentOf } from '../visitors';

export const tripChangeRoutes = new Hono<Env>()
  .post('/isCancellationVoucherPresent', (c) => {
    const VoucherNumber = currentOf(visitorOf(c)).cancellationVoucher ?? null;
    return c.json<Answer<typeof api.findCancellationVoucher>>({ data: { VoucherNumber } });
  })
  .put('/contacts/primaryContact', async (c) => {
    const contact = await c.req.json<ContactChange>();
    const visitor = visitorOf(c);
    const isProven = spendCode(visitor, 'UPDATECONTACTS', contact.phoneNumbers[0]?.number ?? '');
    if (!isProven) throw new Refusal(403, 'nsk-server:OtpNotVerified');
    changeCurrent(c, (reservation) => setContact(reservation, contact));
    return c.json<Answer<typeof api.updateAndCommitPrimaryContact>>({ data: commitCurrent(visitor, c.var.now) });
  })
  .post('/cancelWithVoucher', async (c) => {
    const data = cancelCurrent(visitorOf(c), await c.req.json<api.Cancellation>(), c.var.now);
    return c.json<Answer<typeof api.cancelJourney>>({ data });
  });
