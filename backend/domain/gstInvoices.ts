import type { GstInvoice, GstInvoiceAnswer } from '#/types/home';
import { toBooking } from './bookingRecord';
import type { Reservation } from './reservation';

const NOTHING_FOUND = '-1|No record found.';

/** Sixteen characters, as the app asks for: five digits, a slash and ten digits. */
function invoiceNumber(recordLocator: string, index: number) {
  const digits = [...recordLocator].map((letter) => letter.charCodeAt(0)).join('');
  return `${digits.slice(0, 5)}/${digits.slice(5)}00${index + 1}`;
}

/** One invoice for each journey of a paid booking, and one for its convenience fee. */
function invoicesOf(reservation: Reservation, now: Date): readonly GstInvoice[] {
  const { info, journeys, recordLocator } = toBooking(reservation, now);
  const [first] = journeys;
  if (!info.paidStatus || !first) return [];
  const kinds = [
    ...journeys.map(({ designator }) => ({ designator, kind: 'Tax invoice' })),
    { designator: first.designator, kind: 'Convenience fee' },
  ];
  return kinds.map(({ designator, kind }, index) => ({
    PNRNo: recordLocator ?? '',
    DepartCityCode: designator.origin,
    ArrivalCityCode: designator.destination,
    InvoiceTypeDesc: kind,
    InvoiceNo: invoiceNumber(recordLocator ?? '', index),
    InvoiceDate: info.bookedDate,
  }));
}

/** The invoices of a booking, or the one of this number. */
export function findInvoices(
  reservations: readonly Reservation[],
  { PNR, InvoiceNumber }: { readonly PNR: string; readonly InvoiceNumber: string },
  now: Date,
): GstInvoiceAnswer {
  const recordLocator = PNR.trim().toUpperCase();
  const found = reservations
    .filter((reservation) => !recordLocator || reservation.recordLocator === recordLocator)
    .flatMap((reservation) => invoicesOf(reservation, now))
    .filter(({ InvoiceNo }) => recordLocator !== '' || InvoiceNo === InvoiceNumber.trim());
  return { PNRGSTDetailsList: found, PNRGSTDetailsMessage: found.length ? '0|Success' : NOTHING_FOUND };
}

/** The invoice of ABROAD's way back finds no mailbox. */
export const canMailInvoice = ({ PNRGSTDetailsList }: GstInvoiceAnswer, number: string) =>
  PNRGSTDetailsList.length > 0 && number !== invoiceNumber('ABROAD', 1);
