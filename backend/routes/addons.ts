import { Hono } from 'hono';
import { offerTable } from '../domain/offerTable';
import { seatMapsFor } from '../domain/seatMaps';
import { type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

interface OffersRequest {
  readonly currencyCode: string;
}

/** What can be added to a booking. */
export const addonRoutes = new Hono<Env>()
  .post('/ssrsForBooking', async (c) => {
    const { currencyCode } = await c.req.json<OffersRequest>();
    return c.json(offerTable(currentOf(visitorOf(c)), currencyCode));
  })
  .get('/allSeatMaps', (c) => c.json({ data: seatMapsFor(currentOf(visitorOf(c))) }))
  .get('/seat/maps', (c) => c.json({ data: seatMapsFor(currentOf(visitorOf(c)), c.req.query('journeyKey')) }));
