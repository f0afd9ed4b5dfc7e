import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { CountryInfo } from '#/types/country';
import type { Maybe } from '#/types/maybe';
import type { RetainedContact } from '#/types/storage';

export interface ExchangeRate {
  readonly exchangeRate: number;
}

/** What goes on, each with a loader of its own. */
export type Work = 'fetchCurrentBooking' | 'saveContactDetails' | 'updatePassengerDetails';

/** A mobile number belongs to its country: both come from the same source. */
export interface Mobile {
  readonly countryDetails: CountryInfo;
  readonly mobileNumberWithoutCC: string;
}

export interface ContactForm {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  readonly emailAddress: string;
  readonly mobile: Mobile;
}

export type ContactMessages = { readonly [field in 'title' | 'first' | 'last' | 'email' | 'phoneNumber']?: string };

export interface TravellerForm {
  readonly title: string;
  readonly first: string;
  readonly last: string;
}

/** The booking as it was received and, apart from it, what the traveller has entered but not saved yet. */
export interface BookingPageState {
  readonly loading: Readonly<Record<Work, boolean>>;
  readonly currentBooking: Maybe<Booking>;
  /** What can be added to the booking. */
  readonly availableSSRs: AvailableSsrTable;
  readonly currencyConversionData: ExchangeRate;
  readonly currencyConversionDataToINR: ExchangeRate;

  readonly primaryContactDetails: Partial<ContactForm>;
  /** Of an earlier booking on this device. */
  readonly retainedContact: Maybe<RetainedContact>;
  readonly primaryContactError: ContactMessages;
}
