/**
 * What the pages of the travellers send. A day is the text of its midnight in UTC, as in "2012-03-05T00:00:00.000Z", but
 * for those of a fare that is held without names: "2012-03-05".
 */
import type { ContactAddress, Passenger, PersonName, PrimaryContact } from './booking';
import type { ByKey } from './byKey';
import type { CountryInfo } from './country';

export interface PhoneRequest {
  readonly type?: string | number;
  readonly number: string;
  /** Of a number that the booking has already. */
  readonly countryCode?: string;
  readonly mobileNumberWithoutCC: string;
  readonly countryDetails?: CountryInfo;
}

export interface ContactRequest {
  readonly emailAddress: string;
  readonly phoneNumbers: readonly PhoneRequest[];
  readonly name: PersonName;
  readonly address: ContactAddress & { readonly lineThree?: string };
  readonly cultureCode: string;
  readonly distributionOption: string;
  readonly customerNumber?: string;
  readonly country: string;
}

export interface PrimaryContactRequest extends ContactRequest {
  readonly tripDetailsFlow: boolean;
  /** A travel agent's id. */
  readonly sourceOrganization: string;
  readonly companyName: string;
}

/** The contact of a booked trip as it is to be. */
export interface ContactChange extends PrimaryContact {
  readonly distributionOption: 'Email';
}

export interface GstContactRequest {
  readonly emailAddress: string;
  /** The GST number. */
  readonly customerNumber: string;
  readonly companyName: string;
  readonly phoneNumbers: readonly PhoneRequest[];
  readonly name: PersonName | null;
  readonly address: ContactAddress;
}

/** The membership number of the loyalty club, which is kept like a travel document. */
export interface ClubMemberDocument {
  readonly default: boolean;
  readonly documentTypeCode: string;
  readonly birthCountry: string;
  readonly issuedByCode: string;
  readonly nationality: string;
  /** Empty where the membership is taken away. */
  readonly number: string;
  readonly name: PersonName;
  readonly gender: string;
  readonly dateOfBirth?: string;
  readonly issuedDate: string;
  readonly expirationDate: string;
}

export interface PassengerUpdate {
  readonly passengerKey: string;
  readonly waiveNameChangeFees: boolean;
  readonly data: {
    readonly name: PersonName;
    /** Null takes the birthday away. */
    readonly info: { readonly gender: string; readonly dateOfBirth?: string | null };
  };
  readonly frequentFlyerData?: ClubMemberDocument;
}

/** A passport, or what proves the right to a special fare. */
export interface IdentityDocument {
  readonly documentTypeCode: string;
  /** Empty where the document is taken away. */
  readonly number: string;
  readonly nationality?: string;
  readonly issuedByCode?: string;
  readonly expirationDate?: string;
  /** Of its holder, only where a fare is held without names. */
  readonly dateOfBirth?: string;
  readonly organizationName?: string;
  readonly nameOnCertificate?: string;
  /** Names the document that it takes the place of. */
  readonly passengerTravelDocumentKey?: string;
}

export interface PassengerDocument extends IdentityDocument {
  readonly passengerKey: string;
  readonly gender: string;
  readonly name: PersonName;
}

export interface CorrectedPassenger extends Passenger {
  readonly isNameChanged: boolean;
  readonly isTitleChanged: boolean;
}

export interface NameCorrectionRequest {
  readonly changedPassengers: readonly CorrectedPassenger[];
  /** Empty for a guest. */
  readonly userData: object;
  readonly isMsite: true;
}

/** Some passengers are to have a booking of their own. */
export interface SplitRequest {
  readonly recordLocator: string;
  readonly newPaxList: readonly string[];
}

export interface InfantRequest {
  readonly dateOfBirth?: string | null;
  readonly gender: string;
  readonly name: PersonName;
  readonly specialCategoryInfo?: Partial<IdentityDocument> & { readonly assignedTo?: string };
  /** Only while travellers are named: whether their fare was held before. */
  readonly tripDetailsFlow?: boolean;
}

/** The contact, and names for the time being, for a fare that is held without names. */
export interface HeldTravellersRequest {
  readonly primaryContactApiData: ContactRequest & { readonly notificationPreference: string };
  readonly passengers: ByKey<{
    readonly name: PersonName;
    readonly info: { readonly gender: string; readonly dateOfBirth?: string };
    readonly specialCategoryInfo?: Partial<IdentityDocument>;
  }>;
  /** By the adult whom the infant travels with. */
  readonly infants: ByKey<InfantRequest>;
  readonly GSTDetails: null;
}
