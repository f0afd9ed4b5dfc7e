import { Hono } from 'hono';
import type * as api from '#/api/addons';
import type { Answer } from '#/api/answer';
import type { AddSsrsRequest, DeleteSsrRequest } from '#/types/addonRequests';
import { metaInfo } from '../data/metaInfo';
import { addSsrs, deleteSsr } from '../domain/addons';
import { dropFees, insure } from '../domain/insurance';
import { offerTable } from '../domain/offerTable';
import { changeCurrent, type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

/** What is added to a booking, and taken away from it. */
export const addonRoutes = new Hono<Env>()
  .post('/ssrsForBooking', async (c) => {
    const { currencyCode } = await c.req.json<{ readonly currencyCode: string }>();
    return c.json<Answer<typeof api.readAvailableSsrs>>(offerTable(currentOf(visitorOf(c)), currencyCode, c.var.now));
  })
  .post('/addSSRBulk', async (c) => {
    const { keys } = await c.req.json<AddSsrsRequest>();
    const ssrs = keys.filter((order) => 'ssrKey' in order);
    const insured = keys.flatMap((order) => ('travellersDobList' in order ? order.travellersDobList : []));
    const { reservations } = visitorOf(c);
    changeCurrent(c, (reservation) => {
      const committed = reservations.get(reservation.recordLocator ?? '');
      return insure(addSsrs(reservation, ssrs, c.var.now, committed), insured, c.var.now);
    });
    return c.json<Answer<typeof api.addSsrs>>({});
  })
  .delete('/deleteSSR', async (c) => {
    const { ssrKey } = await c.req.json<DeleteSsrRequest>();
    changeCurrent(c, (reservation) => deleteSsr(reservation, ssrKey));
    return c.json<Answer<typeof api.deleteSsr>>({});
  })
  .get('/insuranceFee', (c) =>
    c.json<Answer<typeof api.readInsuranceFee>>({ data: metaInfo.travelInsurance.domestic.insurancePrice }),
  )
  .delete('/insuranceFee', async (c) => {
    const { passengerFeeKeys } = await c.req.json<{ readonly passengerFeeKeys: readonly string[] }>();
    changeCurrent(c, (reservation) => dropFees(reservation, passengerFeeKeys));
    return c.json<Answer<typeof api.deleteFees>>({});
  })
  /** Charges for what was chosen of it, which is never sold. */
  .put('/zeroCancellation', (c) => c.json<Answer<typeof api.settleZeroCancellation>>({}))
  .post('/addConfirmComment', async (c) => {
    const { verifyOtpCanModComment } = await c.req.json<{ readonly verifyOtpCanModComment?: string }>();
    const comment = { type: 0, text: verifyOtpCanModComment ?? 'Confirmed by the traveller' };
    changeCurrent(c, (reservation) => ({ ...reservation, comments: [...reservation.comments, comment] }));
    return c.json<Answer<typeof api.addConfirmComment>>({});
  });
