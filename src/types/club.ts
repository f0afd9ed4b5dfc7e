import type { CountryInfo } from './country';
import type { MemberUpdate } from './user';

/** A traveller on one journey of a booking whose points are claimed. */
export interface ClaimPnrPassenger {
  readonly PNR: string;
  readonly PassengerID: string;
  /** "1" or "2" */
  readonly JourneyNumber: string;
  readonly CustomerNumber: string;
  readonly FirstName: string;
  readonly LastName: string;
  /** The club membership number, if there is one. */
  readonly Mobile: string | null;
}

export interface ClaimResult extends ClaimPnrPassenger {
  readonly code: number;
  readonly status: string;
  /** `status` is a code too: "1" asked for before, "2" asked for now. */
  readonly isAddPNRCalled: boolean;
  /** The booking knew no membership number of this traveller. */
  readonly emptyFFId: boolean;
}

export interface LoyaltyTransaction {
  readonly TransactionID: string;
  /** ISO date and time; the first ten characters are the day. */
  readonly TransactionDate: string;
  /** "Redemption" marks points that were spent. */
  readonly TransactionTypeITC: string;
  readonly LoyaltyPoints: number;
  readonly PNR: string;
  readonly Remarks?: string;
}

export interface ClaimedPnrRecord {
  readonly TransactionID: string;
  readonly CreatedDate: string;
  readonly Origin: string;
  readonly PNR: string;
  /** Holds "credited" once the points are there. */
  readonly LoyaltyStatus: string;
}

/** What a one-time password is asked for. */
export type OtpPurpose = 'REGISTER' | 'FORGOT' | 'REDEMPTION' | BookingChange | 'UPDATECONTACTS';

/** What somebody wants to do with a flight of a booking. */
export type BookingChange = 'CHANGEBOOKING' | 'CANCELBOOKING';

export interface OtpRequest {
  /** The mobile number with its country's digits. */
  readonly userId: string;
  readonly smsType: OtpPurpose;
  readonly templateId?: number;
  readonly email?: string;
  /** Only before a flight is changed or cancelled: which of them. */
  readonly isModify?: boolean;
}

export interface NewMember {
  readonly name: { readonly title: string; readonly first: string; readonly middle: string; readonly last: string };
  readonly emailAddresses: readonly { readonly type: string; readonly email: string; readonly default: boolean }[];
  readonly phoneNumbers: readonly {
    readonly type: string;
    /** Without the country's digits. */
    readonly number: string;
    readonly countryDetails: CountryInfo;
    readonly default: boolean;
  }[];
  readonly details: MemberUpdate['details'];
  readonly type: string;
  readonly status: string;
  readonly notificationPreference: string;
  readonly addresses: readonly [];
  readonly storedPayments: readonly [];
  readonly travelDocuments: readonly [];
}

export interface PanData {
  readonly documentTypeCode: 'PC';
  readonly number: string;
  readonly name: MemberUpdate['name'];
  readonly gender: string;
  /** Missing where it isn't known. */
  readonly dateOfBirth?: string;
  readonly birthCountry: string;
  readonly nationality: string;
  readonly issuedByCode: string;
  readonly issuedDate: string;
  readonly expirationDate: string;
  readonly default: boolean;
}
