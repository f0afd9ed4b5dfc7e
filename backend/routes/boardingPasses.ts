import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/checkin';
import type { BoardingPassRequest, PassDocumentsRequest } from '#/types/boardingPass';
import type { CheckinContactsRequest } from '#/types/checkin';
import { documentPaths, passDocument, passesFor } from '../domain/boardingPasses';
import { toBooking } from '../domain/bookingRecord';
import { saveCheckinContacts } from '../domain/checkinContacts';
import { drawCode, modulesOf } from '../domain/code';
import { passKeysFor } from '../domain/passKeys';
import { writePdf } from '../domain/pdf';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';
import { changeBooked, type Visitor } from '../visitors';

function bookingOf({ reservations }: Visitor, recordLocator: string | null, now: Date) {
  const reservation = reservations.get(recordLocator ?? '');
  if (!reservation) throw new Refusal(404, 'nsk-server:BookingNotFound');
  return toBooking(reservation, now);
}

export const boardingPassRoutes = new Hono<Env>()
  .post('/updateBookingContactDetailsAndSsrs', async (c) => {
    const request = await c.req.json<CheckinContactsRequest>();
    changeBooked(visitorOf(c), (reservation) => saveCheckinContacts(reservation, request));
    return c.json({ data: {} });
  })
  .post('/boardingPassWithJourneyKey', async (c) => {
    const request = await c.req.json<BoardingPassRequest>();
    const visitor = visitorOf(c);
    const booking = bookingOf(visitor, request.recordLocator, c.var.now);
    const boardingPasses = passesFor(booking, request, visitor.members, c.var.now.toISOString());
    const data = { recordLocator: booking.recordLocator ?? '', boardingPasses };
    return c.json<Answer<typeof api.readBoardingPasses>>({ data });
  })
  .post('/downloadBoardingPassV2', async (c) => {
    const request = await c.req.json<PassDocumentsRequest>();
    const booking = bookingOf(visitorOf(c), request.recordLocator, c.var.now);
    const addresses = documentPaths(booking, request).map(
      (path) => new URL(`/api/v1/booking/boardingPasses/${booking.recordLocator}/${path}`, c.req.url).href,
    );
    return c.json<Answer<typeof api.writePassDocuments>>(addresses);
  })
  .post('/sendMailForBoardingPassV2', async (c) => {
    const request = await c.req.json<PassDocumentsRequest>();
    const booking = bookingOf(visitorOf(c), request.recordLocator, c.var.now);
    if (documentPaths(booking, request).length === 0) throw new Refusal(400, 'nsk-server:NotCheckedIn');
    return c.json<Answer<typeof api.mailPasses>>({ message: 'Mail sent successfully' });
  });

/** What opens by its address alone. */
export const passDocumentRoutes = new Hono<Env>()
  .get('/VeloraServices/handlers/QRCodeGenerator.ashx', (c) => {
    const text = c.req.query('barcode');
    if (!text) throw new Refusal(400, 'Nothing to encode');
    return new Response(drawCode(text), { headers: { 'Content-Type': 'image/png' } });
  })
  .get('/api/v1/booking/boardingPasses/:recordLocator/:passengerKey/:name', (c) => {
    const { recordLocator, passengerKey, name } = c.req.param();
    const reservation = c.var.visitors.findReservation(recordLocator, ({ journeys }) =>
      journeys.some((journey) =>
        passKeysFor(journey, [passengerKey]).some((pass) => journey.checkedIn?.includes(pass)),
      ),
    );
    if (!reservation) throw new Refusal(404, 'nsk-server:BookingNotFound');
    const booking = toBooking(reservation, c.var.now);
    const { lines, code } = passDocument(booking, passengerKey, name.replace('.pdf', ''), c.var.now.toISOString());
    return new Response(writePdf(lines, modulesOf(code)), { headers: { 'Content-Type': 'application/pdf' } });
  });
