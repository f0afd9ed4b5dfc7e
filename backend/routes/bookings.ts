import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/bookings';
import type * as checkin from '#/api/checkin';
import type * as payments from '#/api/payments';
import type { BookingAnswer, TripAnswer } from '#/api/records/booking';
import type { CreateBookingRequest } from '#/types/availability';
import type { CheckinRequest, CheckoutSegment } from '#/types/checkin';
import type { GstRequest } from '#/types/home';
import { openInstead } from '../domain/benefits';
import { listBookings } from '../domain/bookingList';
import { toBooking } from '../domain/bookingRecord';
import { cancelFeesOf } from '../domain/cancelling';
import { checkIn, checkInAutomatically } from '../domain/checkIn';
import { checkOut } from '../domain/checkOut';
import { createBooking } from '../domain/createBooking';
import { canMailInvoice, findInvoices } from '../domain/gstInvoices';
import { convenienceFeeOf } from '../domain/payments';
import { changeFeesOf } from '../domain/rebooking';
import { retrieve } from '../domain/retrieval';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';
import { currentOf } from '../visitors';

export const bookingRoutes = new Hono<Env>()
  .post('/create', async (c) => {
    const visitor = visitorOf(c);
    const request = await c.req.json<CreateBookingRequest>();
    const isRebook = request.flow === 'rebook';
    const changing = isRebook ? visitor.reservations.get(visitor.current?.recordLocator ?? '') : undefined;
    if (isRebook && !changing) throw new Refusal(404, 'nsk-server:BookingNotFound');
    const result = createBooking(request, changing, c.var.now);
    if ('obstacle' in result)
      return c.json<Answer<typeof api.bookFlights>>({ errors: [{ code: result.obstacle }], data: null });
    openInstead(visitor, result.reservation, c.var.now);
    return c.json<Answer<typeof api.bookFlights>>({ errors: [], data: toBooking(result.reservation, c.var.now) });
  })
  .get('/getCurrent', (c) => c.json<BookingAnswer>({ data: toBooking(currentOf(visitorOf(c)), c.var.now) }))
  .get('/retrieveBookingByPNR', (c) =>
    c.json<BookingAnswer>({ data: retrieve(visitorOf(c), c.req.query(), c.var.now) }),
  )
  .post('/retrieveBookingByPNR', (c) =>
    c.json<TripAnswer>({ bookingData: retrieve(visitorOf(c), c.req.query(), c.var.now) }),
  )
  .get('/convenienceFee', (c) => {
    const feeAmount = convenienceFeeOf(currentOf(visitorOf(c)));
    return c.json<Answer<typeof payments.fetchConvenienceFee>>({ data: { feeAmount } });
  })
  .post('/applyBenefits', (c) => c.json({}))
  .post('/applyComboAddonBenefits', (c) => c.json({}))
  .get('/cancelFee', (c) =>
    c.json<Answer<typeof api.readCancelFees>>({ data: cancelFeesOf(currentOf(visitorOf(c)), c.var.now) }),
  )
  .get('/modifyFee', (c) =>
    c.json<Answer<typeof api.readModifyFees>>({ data: changeFeesOf(currentOf(visitorOf(c)), c.var.now) }),
  )
  .on('POST', ['/emailItinerary', '/sendItinerary'], async (c) => {
    const { RecordLocator } = await c.req.json<{ readonly RecordLocator: string }>();
    if (!visitorOf(c).reservations.has(RecordLocator)) throw new Refusal(404, 'nsk-server:BookingNotFound');
    return c.text('Success');
  })
  .post('/gstDownload', async (c) => {
    const request = await c.req.json<GstRequest>();
    const invoices = findInvoices([...visitorOf(c).reservations.values()], request, c.var.now);
    if (request.RequestType !== 'EmailInvoices') return c.json<Answer<typeof api.listGstInvoices>>(invoices);
    return c.text(canMailInvoice(invoices, request.InvoiceNumber) ? 'Success' : 'Failed');
  })
  .post('/checkinForBooking', async (c) => {
    checkIn(visitorOf(c), await c.req.json<CheckinRequest>(), c.var.now);
    return c.json({});
  })
  .post('/retrieveBookingByPNR/autoCheckinForBooking/:passengerKey', (c) => {
    const data = checkInAutomatically(visitorOf(c), c.req.param('passengerKey'), c.var.now);
    return c.json<Answer<typeof checkin.checkInAutomatically>>({ data });
  })
  .delete('/checkoutForBooking', async (c) => {
    checkOut(visitorOf(c), await c.req.json<CheckoutSegment>());
    return c.json({ data: {} });
  })
  .get('/user', (c) => c.json<Answer<typeof api.listBookings>>({ data: listBookings(visitorOf(c), c.var.now) }))
  .post('/user', (c) => {
    const bookings = listBookings(visitorOf(c), c.var.now);
    const upcomingBookings = {
      checkinableBookings: bookings.filter(({ bookingObj }) => bookingObj.flags.isCheckinable),
      checkedinBookings: bookings.filter(({ bookingObj }) => bookingObj.flags.isCheckedin),
    };
    return c.json<Answer<typeof api.listCheckinBookings>>({ data: { upcomingBookings } });
  });
