import type { GstInvoiceAnswer } from '#/types/home';
import { toBooking } from './bookingRecord';
import type { Reservation } from './reservation';

const NOTHING_FOUND = '-1|No record found.';

/** One invoice for each journey of a paid booking. */
export function listInvoices(reservation: Reservation | undefined, now: Date): GstInvoiceAnswer {
  const booking = reservation && toBooking(reservation, now);
  const journeys = booking?.info.paidStatus ? booking.journeys : [];
  return {
    PNRGSTDetailsList: journeys.map(({ designator }, index) => ({
      PNRNo: booking?.recordLocator ?? '',
      DepartCityCode: designator.origin,
      ArrivalCityCode: designator.destination,
      InvoiceTypeDesc: 'Tax invoice',
      InvoiceNo: `GST${booking?.recordLocator}${index + 1}`,
      InvoiceDate: booking?.info.bookedDate ?? '',
    })),
    PNRGSTDetailsMessage: journeys.length ? '0|Success' : NOTHING_FOUND,
  };
}
