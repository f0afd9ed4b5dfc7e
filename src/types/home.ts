/** An offer of the home screen. */
export interface HomeBanner {
  /** The picture's address. */
  readonly uri: string;
  /** A route of the app, or a web address when `external`. */
  readonly link: string;
  readonly external: boolean;
}

/** A card of the home screen's deals. Its texts show as they come. */
export interface HomeDeal {
  readonly title: string;
  readonly upto: string;
  readonly promoOffer: string;
  /** The picture's address. */
  readonly icons: string;
  readonly promoCode: string;
  readonly validTill?: string;
  /** "1" on the desktop, "2" on phones, "3" on both; anything else hides the card. */
  readonly isView?: string;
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
