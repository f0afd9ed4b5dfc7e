import { endpoints } from '#/api/endpoints';
import type { GstInvoice } from '#/types/home';

export const gstInvoiceAddress = ({ PNRNo, InvoiceNo }: GstInvoice) =>
  `${endpoints.gstInvoice}?RequestType=DownloadGSTInvoice&PNRNumber=${encodeURIComponent(PNRNo)}&InvoiceNumber=${encodeURIComponent(InvoiceNo)}`;
