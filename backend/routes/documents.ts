import { type Context, Hono } from 'hono';
import { toBooking } from '../domain/bookingRecord';
import { type ItineraryPassenger, itineraryLines, itineraryPage } from '../domain/itinerary';
import { writePdf } from '../domain/pdf';
import type { Env } from '../env';
import { Refusal } from '../refusal';

interface ItineraryRequest {
  readonly RecordLocator: string;
  readonly Passengers?: readonly ItineraryPassenger[];
}

/** These services know no session, only record locators. */
async function readItinerary(c: Context<Env>) {
  const { RecordLocator, Passengers } = await c.req.json<ItineraryRequest>();
  const reservation = c.var.visitors.findReservation(RecordLocator);
  if (!reservation) throw new Refusal(404, 'nsk-server:BookingNotFound');
  return itineraryLines(toBooking(reservation, c.var.now), Passengers);
}

const pdf = (lines: readonly string[]) =>
  new Response(writePdf(lines), { headers: { 'Content-Type': 'application/pdf' } });

export const documentRoutes = new Hono<Env>()
  .post('/api/IRA/GetPNRDetails', async (c) => pdf(await readItinerary(c)))
  .post('/api/v1/booking/printItinerary', async (c) => c.html(itineraryPage(await readItinerary(c))))
  .get('/gstdownload/GSTHandler.ashx', (c) => {
    const { PNRNumber = '', InvoiceNumber = '' } = c.req.query();
    if (!c.var.visitors.findReservation(PNRNumber)) throw new Refusal(404, 'No record found');
    return pdf(['Velora GST invoice', `Invoice: ${InvoiceNumber}`, `Booking reference: ${PNRNumber}`]);
  });
