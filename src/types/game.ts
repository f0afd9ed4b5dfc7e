/** What the game's offers are for: a new booking, or one that is managed. */
export type GameFlow = 'booking' | 'mmb';

/** A sector of the wheel. */
export interface GameOffer {
  readonly offerId: string;
  readonly label: string;
  /** The file of its picture on the image host. */
  readonly icon: string;
  /** Of a prize; 0 for none. */
  readonly amount?: number;
  readonly currency?: string;
  /** Its share of the draw. */
  readonly weightage: number;
  /** 0 for an offer that is never drawn, nothing for one without a cap. */
  readonly maxLimitPerDay?: number | string | null;
}

export interface PlayerDetails {
  readonly emailAddress: string;
  /** Begins with the country's digits. */
  readonly mobileNumber: string;
  readonly gameId: string;
  readonly firstName: string;
  readonly lastName: string;
}

export interface GameVoucher {
  /** Missing where none was issued. */
  readonly VoucherNumber?: string;
  readonly Currency?: string;
  readonly Amount?: number;
  /** Why none was issued. */
  readonly Remarks?: string;
  readonly Email?: string;
  readonly Mobile?: string;
}
