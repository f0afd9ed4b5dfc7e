/** How a booking is found: by its key, or by its PNR and the e-mail address or the last name in it. */
export interface BookingLookup {
  readonly key?: string;
  readonly pnr: string;
  readonly email?: string;
  readonly lastName?: string;
}

export interface BookingRequest extends BookingLookup {
  /** Called once the booking is in the store. */
  readonly resolve?: () => void;
}
