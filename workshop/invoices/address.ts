/*
 * Builds the download address of an invoice. Both numbers are escaped, so a slash becomes %2F.
 */
import type { GstInvoice } from '#/types/home';
import { endpoints } from '../endpoints';

export const gstInvoiceAddress = ({ PNRNo, InvoiceNo }: GstInvoice) =>
  `${endpoints.gstInvoice}?RequestType=DownloadGSTInvoice&PNRNumber=${encodeURIComponent(PNRNo)}&InvoiceNumber=${encodeURIComponent(InvoiceNo)}`;
