import type { AvailableSsrTable } from '#/types/addons';
import type { Booking, JourneyFee } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { SpecialAssistanceOption } from '#/types/config';
import type { CountryInfo } from '#/types/country';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import type { RetainedContact } from '#/types/storage';

/** What goes on, each with a loader of its own. */
export type Work = 'fetchCurrentBooking' | 'saveContactDetails' | 'updatePassengerDetails' | 'commitInfants';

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

export interface GstDetails {
  readonly gstIDNumber: string;
  readonly companyName: string;
  readonly officialEmail: string;
}

/** Days are texts, "2012-03-05". What isn't asked for stays empty. */
interface Person {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  readonly dateOfBirth: string;
  /** Of the passport, or of what proves the right to a special fare. */
  readonly number: string;
  readonly expirationDate: string;
  /** Two letters. */
  readonly nationality: string;
}

export interface TravellerForm extends Person {
  readonly organizationName: string;
  readonly nameOnCertificate: string;
  /** The loyalty club knows its members by their mobile number or their e-mail address. */
  readonly frequentFlyer: Mobile | string;
}

export type TravellerMessages = {
  readonly [field in
    | 'title'
    | 'first'
    | 'last'
    | 'dateOfBirth'
    | 'number'
    | 'expirationDate'
    | 'organizationName'
    | 'nameOnCertificate'
    | 'frequentFlyerNo']?: string;
};

export interface InfantForm extends Person {
  /** The key of the passenger whom the infant travels with. */
  readonly assignedTo: string;
}

export type InfantMessages = {
  readonly [field in 'first' | 'last' | 'dateOfBirth' | 'number' | 'expirationDate']?: string;
};

/** What one passenger asks for, on all journeys of the booking. */
export interface SpecialAssistanceSelection {
  /** Of the option. */
  readonly label: string;
  readonly ssrCode: string;
  readonly subType?: NonNullable<SpecialAssistanceOption['subTypes']>[number];
  readonly reason?: string;
  readonly comment: string;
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
  /** The note on what super senior citizens pay shows. */
  readonly platinumCitizenDiscountPopup: boolean;

  readonly gstDetails: Partial<GstDetails>;
  /** Undefined until it is switched: then the booking decides. */
  readonly gstInfoVisible?: boolean;
  readonly gstDetailsError: Partial<GstDetails>;

  /** Of the travellers whose forms were not saved yet. */
  readonly travellerEntries: ByKey<Partial<TravellerForm>>;
  /** Undefined until one of them is changed: then the booking has them. */
  readonly infantList?: readonly InfantForm[];
  /** What it costs to cancel a journey or to change its flight; undefined until it is known. */
  readonly cancelFee?: readonly JourneyFee[];
  readonly modifyFee?: readonly JourneyFee[];

  /** By the passengers whose wishes were changed. */
  readonly specialAssistance: ByKey<readonly SpecialAssistanceSelection[]>;
}

/** What the travellers' pages hold beside the booking. */
export type Entries = Pick<
  BookingPageState,
  'primaryContactDetails' | 'gstDetails' | 'gstInfoVisible' | 'travellerEntries' | 'infantList' | 'specialAssistance'
>;

/** What was entered of somebody, for the case that the trip goes on with another flight. */
export interface Kept<Form> {
  readonly entries: Form;
  /** The booking had them as they are. */
  readonly isSaved: boolean;
  /** What they had to show. */
  readonly papers: string;
}

export interface KeptTraveller extends Kept<Partial<TravellerForm>> {
  readonly assistance: readonly SpecialAssistanceSelection[];
}

export interface KeptEntries {
  readonly contact: Partial<ContactForm>;
  readonly gst: Partial<GstDetails>;
  readonly isGstOn?: boolean;
  /** By kind and place: "Adult 2". */
  readonly travellers: ByKey<KeptTraveller>;
  /** They are assigned to a kind and place too. */
  readonly infants: readonly Kept<InfantForm>[];
}
