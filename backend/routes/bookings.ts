import { Hono } from 'hono';
import { listBookings } from '../domain/bookingList';
import { toBooking } from '../domain/bookingRecord';
import { retrieve } from '../domain/retrieval';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';

export const bookingRoutes = new Hono<Env>()
  .get('/getCurrent', (c) => {
    const { current } = visitorOf(c);
    if (!current) throw new Refusal(404, 'nsk-server:BookingNotFound');
    return c.json({ data: toBooking(current, c.var.now) });
  })
  .get('/retrieveBookingByPNR', (c) => c.json({ data: retrieve(visitorOf(c), c.req.query(), c.var.now) }))
  .post('/retrieveBookingByPNR', (c) => c.json({ bookingData: retrieve(visitorOf(c), c.req.query(), c.var.now) }))
  .get('/user', (c) => c.json({ data: listBookings(visitorOf(c), c.var.now) }))
  .post('/user', (c) => {
    const bookings = listBookings(visitorOf(c), c.var.now);
    const upcomingBookings = {
      checkinableBookings: bookings.filter(({ bookingObj: { flags } }) => flags.isCheckinable && !flags.isCheckedin),
      checkedinBookings: bookings.filter(({ bookingObj }) => bookingObj.flags.isCheckedin),
    };
    return c.json({ data: { bookings, upcomingBookings } });
  });
