import { type Context, Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/bookings';
import type {
  GstContactRequest,
  HeldTravellersRequest,
  InfantRequest,
  NameCorrectionRequest,
  PassengerDocument,
  PassengerUpdate,
  PrimaryContactRequest,
  SplitRequest,
} from '#/types/travellers';
import { toBooking } from '../domain/bookingRecord';
import { correctNames, findNameObstacle } from '../domain/nameCorrection';
import type { Reservation } from '../domain/reservation';
import { splitBooking } from '../domain/splitBooking';
import { giveDocument, nameTraveller, setContact, setGst, setHeldTravellers, setInfant } from '../domain/travellers';
import { changeCurrent, type Env, visitorOf } from '../env';
import { currentOf } from '../visitors';

const changeBooking = (c: Context<Env>, change: (reservation: Reservation) => Reservation) => ({
  data: toBooking(changeCurrent(c, change), c.var.now),
});

async function saveContact(c: Context<Env>) {
  const contact = await c.req.json<PrimaryContactRequest>();
  return c.json<Answer<typeof api.addPrimaryContact>>(
    changeBooking(c, (reservation) => setContact(reservation, contact)),
  );
}

async function saveInfant(c: Context<Env>) {
  const infant = await c.req.json<InfantRequest>();
  return c.json(changeBooking(c, (reservation) => setInfant(reservation, c.req.query('passengerKey') ?? '', infant)));
}

export const travellerRoutes = new Hono<Env>()
  .post('/contacts/primary', saveContact)
  .put('/contacts/primary', saveContact)
  .put('/updatePassengerDetails', async (c) => {
    const update = await c.req.json<PassengerUpdate>();
    return c.json(changeBooking(c, (reservation) => nameTraveller(reservation, update)));
  })
  .post('/postPassengerDocuments', async (c) => {
    const { data } = await c.req.json<{ data: PassengerDocument }>();
    const { passengerKey, name, gender, ...document } = data;
    return c.json(changeBooking(c, (reservation) => giveDocument(reservation, passengerKey, document)));
  })
  .post('/infant/add', saveInfant)
  .put('/infant/update', saveInfant)
  .delete('/infant/delete', (c) =>
    c.json(changeBooking(c, (reservation) => setInfant(reservation, c.req.query('passengerKey') ?? ''))),
  )
  .post('/split', async (c) =>
    c.json<Answer<typeof api.splitBooking>>({
      data: splitBooking(visitorOf(c), await c.req.json<SplitRequest>(), c.var.now),
    }),
  )
  .post('/addGSTDetails', async (c) => {
    const gst = await c.req.json<GstContactRequest>();
    return c.json(changeBooking(c, (reservation) => setGst(reservation, gst)));
  })
  .delete('/deleteGSTDetails', (c) => c.json(changeBooking(c, setGst)));

/** The second version of the backend's requests. */
export const heldTravellerRoutes = new Hono<Env>()
  .post('/webCommitPaxDetailsV2', async (c) => {
    const request = await c.req.json<HeldTravellersRequest>();
    return c.json(changeBooking(c, (reservation) => setHeldTravellers(reservation, request)));
  })
  .post('/passengerNameCorrection', async (c) => {
    const request = await c.req.json<NameCorrectionRequest>();
    const message = findNameObstacle(currentOf(visitorOf(c)), request);
    if (!message) changeCurrent(c, (reservation) => correctNames(reservation, request, c.var.now));
    return c.json<Answer<typeof api.correctNames>>({ data: { success: !message, message } });
  });
