import type { CountryInfo } from './country';

export interface UserPhoneNumber {
  readonly number: string;
  /** Digits without a plus sign. */
  readonly countryCode?: string;
  readonly mobileNumberWithoutCC?: string;
  readonly countryDetails?: CountryInfo;
}

export interface UserTravelDocument {
  readonly documentTypeCode: string;
  readonly number: string;
  readonly personTravelDocumentKey?: string;
}

export interface ClubVoucher {
  readonly VoucherNumber: string;
  readonly VoucherBasisCode: string;
  readonly VoucherDescription?: string;
  /** The booking that it was given for. */
  readonly PNR?: string;
  readonly CreatedDate?: string;
  readonly ModifiedDate?: string;
  readonly Amount: number;
  /** "DD/MM/YYYY" */
  readonly ExpiryDate: string;
  readonly Status: string;
}

export interface ClubWalletInfo {
  /** "Classic", "Silver", "Gold" or "Platinum" in any letter case. */
  readonly Current_Tier?: string;
  readonly TierExpiryDate?: string;
  readonly MemberStatus?: string;
  readonly AllowRedemption?: boolean;
  readonly AvailableLoyaltyPoints?: number;
  readonly AvailableIncentives?: number;
  readonly EarnedLoyaltyPoints?: number;
  readonly EarnedIncentives?: number;
  readonly UsedLoyaltyPoints?: number;
  readonly UsedIncentives?: number;
  readonly ExpirePoints?: number;
  readonly TierFlightsCount?: number;
  readonly TotalBookingAmountCharged?: number;
}

export interface ClubInfo {
  readonly clubName?: string;
  readonly clubWalletInfo?: ClubWalletInfo;
  readonly clubUserInfo?: {
    readonly FirstName?: string;
    /** The club membership number. */
    readonly MobileNumber?: string;
    readonly Vouchers?: readonly ClubVoucher[];
  };
}

export interface AgentInfo {
  readonly isAgent: boolean;
  readonly agentId?: string;
  readonly subAgent?: Readonly<Record<string, unknown>>;
  readonly subAgentId?: string;
  readonly companyName?: string;
  readonly agent?: { readonly gstDetailsInfo?: readonly { readonly gstNumber: string }[] };
}

/** The signed-in member; a record without fields while nobody is signed in. */
export interface UserInfo {
  readonly name?: { readonly title: string; readonly first: string; readonly last: string };
  readonly emailAddresses?: readonly { readonly email: string }[];
  readonly phoneNumbers?: readonly UserPhoneNumber[];
  readonly type?: number;
  readonly customerNumber?: string;
  readonly personKey?: string;
  readonly roles?: readonly { readonly roleCode: string }[];
  readonly address?: { readonly city?: string };
  readonly details?: { readonly dateOfBirth?: string };
  readonly travelDocuments?: readonly UserTravelDocument[];
  readonly additionalAgentInfo?: AgentInfo;
  readonly clubInfo?: ClubInfo;
}

/** What a member fills in for the rest of the app to know them by. */
export interface MemberUpdate {
  readonly name: {
    readonly title: string;
    readonly first: string;
    readonly middle: string;
    readonly last: string;
    readonly suffix: string;
  };
  readonly type: string;
  readonly status: string;
  readonly details: {
    readonly gender: 'Male' | 'Female';
    readonly dateOfBirth?: string;
    readonly nationality: string;
    readonly residentCountry: string;
    readonly passengerType: string;
    readonly preferredCultureCode: string;
    readonly preferredCurrencyCode: string;
    readonly nationalIdNumber: string;
  };
  readonly notificationPreference: string;
}

/** What the backend issues at a sign-in and takes back with later token requests; the app never looks inside. */
export type StoredUserDetails = Readonly<Record<string, unknown>>;
