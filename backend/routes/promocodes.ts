import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as benefits from '#/api/benefits';
import type * as api from '#/api/payments';
import { SPECIAL_CAT_CODES } from '#/utils/booking/specialFares';
import { applyPromocode, findPromocode, promocodesFor, removePromocode } from '../domain/promoCode';
import { changeCurrent, type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

export const promocodeRoutes = new Hono<Env>()
  .get('/fetchLivePromocodes/:isCheckinFlow', (c) =>
    c.json<Answer<typeof api.fetchLivePromocodes>>(
      promocodesFor(currentOf(visitorOf(c))).map(({ promocode, description }) => ({ promocode, description })),
    ),
  )
  .post('/applyPromocode', async (c) => {
    const { promocode } = await c.req.json<benefits.PromocodeRequest>();
    const { restrictions } = findPromocode(promocode);
    changeCurrent(c, (reservation) => applyPromocode(reservation, promocode));
    return c.json<Answer<typeof benefits.applyPromocode>>({ data: { restrictions } });
  })
  .delete('/removePromocode/:isBooked', (c) => {
    changeCurrent(c, removePromocode);
    return c.json({});
  })
  .get('/getRestrictions/:code', (c) => {
    const code = c.req.param('code');
    // A special fare counts as a promotion, too, and can be paid in any way.
    const restrictions = SPECIAL_CAT_CODES.includes(code) ? {} : findPromocode(code).restrictions;
    return c.json<Answer<typeof benefits.getAppliedPromoRestrictions>>({ data: { restrictions } });
  });
