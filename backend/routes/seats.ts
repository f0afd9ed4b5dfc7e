import { type Context, Hono } from 'hono';
import type * as api from '#/api/addons';
import type { Answer } from '#/api/answer';
import type {
  AdjacentSeatFeeRequest,
  CancelHoldRequest,
  DeleteAdjacentSeatsRequest,
  EmptySeatFareRequest,
  SeatHoldOrder,
} from '#/types/addonRequests';
import { assignSeat, removeSeat } from '../domain/addons';
import { cancelHolds, chargeExtraSeats, dropExtraSeats, holdSeats, quoteSeatOn } from '../domain/extraSeats';
import { seatMapsFor } from '../domain/seatMaps';
import { changeCurrent, type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

const seatOrder = (c: Context<Env>) => {
  const { passengerKey = '', unitKey = '' } = c.req.query();
  return { passengerKey, unitKey };
};

/** Seats, and those that stay empty beside a passenger. */
export const seatRoutes = new Hono<Env>()
  .get('/allSeatMaps', (c) =>
    c.json<Answer<typeof api.readAllSeatMaps>>({ data: seatMapsFor(currentOf(visitorOf(c))) }),
  )
  .get('/seat/maps', (c) =>
    c.json<Answer<typeof api.readSeatMaps>>({ data: seatMapsFor(currentOf(visitorOf(c)), c.req.query('journeyKey')) }),
  )
  .post('/seat/assign', (c) => {
    changeCurrent(c, (reservation) => assignSeat(reservation, seatOrder(c), c.var.now));
    return c.json<Answer<typeof api.assignSeat>>({});
  })
  .delete('/seat/remove', (c) => {
    changeCurrent(c, (reservation) => removeSeat(reservation, seatOrder(c)));
    return c.json<Answer<typeof api.removeSeat>>({});
  })
  .post('/seat/getEmptySeatFare', async (c) => {
    const request = await c.req.json<EmptySeatFareRequest>();
    return c.json<Answer<typeof api.readEmptySeatFare>>({ data: quoteSeatOn(currentOf(visitorOf(c)), request) });
  })
  .post('/seat/createHoldBooking', async (c) => {
    const { CreateHoldBookings } = await c.req.json<{ readonly CreateHoldBookings: readonly SeatHoldOrder[] }>();
    const visitor = visitorOf(c);
    const { changed, answers } = holdSeats(currentOf(visitor), CreateHoldBookings);
    visitor.current = changed;
    return c.json<Answer<typeof api.holdSeats>>({ CreateHoldBookingsResponse: answers });
  })
  .post('/seat/confirmHoldBooking', (c) => c.json({}))
  .post('/seat/cancelHoldBooking', async (c) => {
    const { CancelPsuedoPNR } = await c.req.json<CancelHoldRequest>();
    changeCurrent(c, (reservation) => cancelHolds(reservation, CancelPsuedoPNR));
    return c.json([]);
  })
  .post('/adjacentSeats', async (c) => {
    const { passangerKeys } = await c.req.json<AdjacentSeatFeeRequest>();
    const orders = Object.values(passangerKeys).flatMap((passengers) =>
      Object.entries(passengers).map(([passengerKey, { seats, TXNID }]) => ({ passengerKey, seats, TXNID })),
    );
    changeCurrent(c, (reservation) => chargeExtraSeats(reservation, orders, c.var.now));
    return c.json<Answer<typeof api.chargeAdjacentSeats>>({});
  })
  .delete('/deleteAdjacentSeats', async (c) => {
    const { paxKeys } = await c.req.json<DeleteAdjacentSeatsRequest>();
    changeCurrent(c, (reservation) =>
      paxKeys.reduce((changed, { passengerKey, route }) => dropExtraSeats(changed, passengerKey, route), reservation),
    );
    return c.json<Answer<typeof api.dropAdjacentSeats>>({});
  });
