import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { answerBarely } from './bare';
import type { Env } from './env';
import { OrderBook } from './orders';
import { Refusal } from './refusal';
import { refuseOnRequest } from './refuseOnRequest';
import { addonRoutes } from './routes/addons';
import { benefitPaymentRoutes, creditRoutes, giftCardRoutes, voucherRoutes } from './routes/benefits';
import { boardingPassRoutes, passDocumentRoutes } from './routes/boardingPasses';
import { bookingRoutes } from './routes/bookings';
import { clubSiteRoutes } from './routes/clubSite';
import { commitRoutes } from './routes/commits';
import { configRoutes } from './routes/config';
import { contentRoutes } from './routes/content';
import { documentRoutes } from './routes/documents';
import { flightStatusRoutes } from './routes/flightStatus';
import { gameRoutes, gameVoucherRoutes } from './routes/game';
import { gatewayRoutes } from './routes/gateway';
import { newMemberRoutes } from './routes/newMembers';
import { oldGatewayRoutes } from './routes/oldGateways';
import { otpRoutes } from './routes/otp';
import { commitPaymentRoutes, paymentRoutes } from './routes/payments';
import { profileRoutes } from './routes/profile';
import { promocodeRoutes } from './routes/promocodes';
import { searchRoutes } from './routes/search';
import { seatRoutes } from './routes/seats';
import { stationRoutes } from './routes/stations';
import { tokenRoutes } from './routes/token';
import { heldTravellerRoutes, travellerRoutes } from './routes/travellers';
import { tripChangeRoutes } from './routes/tripChanges';
import { readStrictly } from './strict';
import { Visitors } from './visitors';

export interface Backend {
  fetch(request: Request): Promise<Response>;
}

interface Options {
  readonly now?: () => Date;
  /** See `bare.ts`. */
  readonly isBare?: boolean;
}

/** Stands in for the airline's backend. Everything it knows is in memory and lasts as long as the program. */
export function createBackend({
  now = () => new Date(),
  isBare = process.env.BACKEND === 'bare',
}: Options = {}): Backend {
  const visitors = new Visitors();
  const orders = new OrderBook();
  const app = new Hono<Env>()
    .use(cors())
    .use(async (c, next) => {
      c.set('now', now());
      c.set('visitors', visitors);
      c.set('orders', orders);
      await next();
    })
    .use(isBare ? answerBarely : (_, next) => next())
    .use(refuseOnRequest)
    .use(isBare ? readStrictly : (_, next) => next())
    .route('/api/v1/token', tokenRoutes)
    .route('/api/v1/profile', profileRoutes)
    .route('/api/v2/profile', newMemberRoutes)
    .route('/api/v1/otp', otpRoutes)
    .route('/api/v1/booking', bookingRoutes)
    .route('/api/v1/booking', addonRoutes)
    .route('/api/v1/booking', seatRoutes)
    .route('/api/v2/booking', commitRoutes)
    .route('/api/v1/booking', travellerRoutes)
    .route('/api/v2/booking', heldTravellerRoutes)
    .route('/api/v1/booking', tripChangeRoutes)
    .route('/api/v1/booking', boardingPassRoutes)
    .route('/api/v1/payment', paymentRoutes)
    .route('/api/v1/payment', benefitPaymentRoutes)
    .route('/api/v1/payment', oldGatewayRoutes)
    .route('/api/v1/booking/payments/voucher', voucherRoutes)
    .route('/api/v1/gc', giftCardRoutes)
    .route('/api/v2/payment', commitPaymentRoutes)
    .route('/api/v2/payment', creditRoutes)
    .route('/api/v1/promocode', promocodeRoutes)
    .route('/api/v1/content', contentRoutes)
    .route('/api/v1/offer', gameRoutes)
    .route('/api/v1/userGeneratedVoucher', gameVoucherRoutes)
    .route('/api/v1', configRoutes)
    .route('/api/v1', stationRoutes)
    .route('/api', searchRoutes)
    .route('/api/v2/status', flightStatusRoutes)
    .route('/club', clubSiteRoutes)
    .route('/', documentRoutes)
    .route('/', passDocumentRoutes)
    .route('/', gatewayRoutes)
    .notFound((c) => new Refusal(404, `Nothing at ${c.req.method} ${c.req.path}`).answer())
    .onError((failure) => {
      if (failure instanceof Refusal) return failure.answer();
      console.error(failure);
      return new Refusal(500, 'Internal Server Error').answer();
    });
  return { fetch: async (request) => app.fetch(request) };
}
