/** An offer of the home screen. */
export interface HomeBanner {
  /** The picture's address. */
  readonly uri: string;
  /** A route of the app, or a web address when `external`. */
  readonly link: string;
  readonly external: boolean;
}

export type HomeAnnouncement = Readonly<Record<string, unknown>>;

export interface GstInvoice {
  readonly PNRNo: string;
  readonly DepartCityCode: string;
  readonly ArrivalCityCode: string;
  readonly InvoiceTypeDesc: string;
  readonly InvoiceNo: string;
  readonly InvoiceDate: string;
}

export interface GstInvoiceAnswer {
  readonly PNRGSTDetailsList: readonly GstInvoice[];
  /** Holds "-1|No record found." when there is no invoice. */
  readonly PNRGSTDetailsMessage: string;
}

export interface GstRequest {
  readonly RequestType: 'PNRGSTDetails' | 'EmailInvoices';
  readonly PNR: string;
  readonly GSTMailNumber: string;
  readonly InvoiceNumber: string;
  readonly Email: string;
}
