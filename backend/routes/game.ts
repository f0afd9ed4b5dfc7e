import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/game';
import { gameOffers, knownPlayers } from '../data/game';
import { countOf, issueVoucher } from '../domain/gameVouchers';
import type { Env } from '../env';

export const gameRoutes = new Hono<Env>()
  .post('/getGameUserFromRedis', async (c) => {
    const player = await c.req.json<Parameters<typeof api.getGameUserFromRedis>[0]>();
    const tries = c.var.visitors.games.triesOf(player, c.var.now).map(({ gameId }) => JSON.stringify({ gameId }));
    const data = player.email === knownPlayers.hasPlayed ? [...tries, 'null'] : tries;
    return c.json<Answer<typeof api.getGameUserFromRedis>>({ data });
  })
  .post('/addGameUserToRedis', async (c) => {
    const { email, mobile, gameId } = await c.req.json<api.GameTry>();
    c.var.visitors.games.add({ email, mobile, gameId, time: c.var.now });
    return c.json({});
  })
  .post('/fetchAllOffers', async (c) => {
    const { flow } = await c.req.json<api.OffersRequest>();
    return c.json<Answer<typeof api.fetchAllOffers>>({ data: gameOffers[flow] });
  });

export const gameVoucherRoutes = new Hono<Env>()
  .post('/fetchTodaysOfferCount', async (c) => {
    const { flow } = await c.req.json<api.OffersRequest>();
    const data = gameOffers[flow].map(({ offerId }) => ({
      _id: offerId,
      count: countOf(c.var.visitors.games, offerId, c.var.now),
    }));
    return c.json<Answer<typeof api.fetchTodaysOfferCount>>({ data });
  })
  .post('/generateVoucher', async (c) => {
    const { email, mobile, offerId } = await c.req.json<api.VoucherRequest>();
    if (email === knownPlayers.getsNoVoucher) return c.json<Answer<typeof api.generateVoucher>>({ Result: 'FAILURE' });
    const voucher = issueVoucher(c.var.visitors.games, { email, mobile }, offerId, c.var.now);
    return c.json<Answer<typeof api.generateVoucher>>({ Result: 'SUCCESS', Data: { VoucherRes: [voucher] } });
  })
  // The book of the game holds each voucher since it was issued.
  .post('/addUserGeneratedVoucher', (c) => c.json({}));
