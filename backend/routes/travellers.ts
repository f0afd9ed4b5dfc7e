import { type Context, Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/bookings';
import type { PassengerUpdate, PrimaryContactRequest } from '#/types/travellers';
import { toBooking } from '../domain/bookingRecord';
import type { Reservation } from '../domain/reservation';
import { nameTraveller, setContact } from '../domain/travellers';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';

/** Changes the reservation that the visitor works on, and gives the booking as it is then. */
function changeCurrent(c: Context<Env>, change: (reservation: Reservation) => Reservation) {
  const visitor = visitorOf(c);
  if (!visitor.current) throw new Refusal(404, 'nsk-server:BookingNotFound');
  visitor.current = change(visitor.current);
  return toBooking(visitor.current, c.var.now);
}

async function saveContact(c: Context<Env>) {
  const contact = await c.req.json<PrimaryContactRequest>();
  const data = changeCurrent(c, (reservation) => setContact(reservation, contact));
  return c.json<Answer<typeof api.addPrimaryContact>>({ data });
}

export const travellerRoutes = new Hono<Env>()
  .post('/contacts/primary', saveContact)
  .put('/contacts/primary', saveContact)
  .put('/updatePassengerDetails', async (c) => {
    const update = await c.req.json<PassengerUpdate>();
    const data = changeCurrent(c, (reservation) => nameTraveller(reservation, update));
    return c.json<Answer<typeof api.savePassenger>>({ data });
  });
