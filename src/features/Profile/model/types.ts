import type { ClaimedPnrRecord, ClaimPnrPassenger, ClaimResult, LoyaltyTransaction } from '#/types/club';
import type { CountryInfo } from '#/types/country';

export interface SignupForm {
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
  /** "1993-06-01"; empty until it is chosen. */
  readonly dateOfBirth: string;
  readonly countryDetails: CountryInfo;
  /** Without the country's digits. */
  readonly mobileNumber: string;
  readonly emailAddress: string;
  readonly password: string;
  readonly confirmPassword: string;
}

export interface OtpInfo {
  /** Shows for a while after each code that was sent. */
  readonly otpSentMsg: string;
  readonly errorMsg: string;
  readonly isResendActive: boolean;
}

interface ForgotPasswordStatus {
  readonly isSendingOtp: boolean;
  readonly isVerifyingOtp: boolean;
  readonly isOtpSuccessfullySentOnce: boolean;
  /** Of the last code asked for. */
  readonly isOtpSent: boolean;
  /** The temporary password is on its way. */
  readonly isOtpVerified: boolean;
}

export interface ProfileState {
  readonly loading: {
    readonly signUp: boolean;
    readonly changePwd: boolean;
    readonly panCard: boolean;
    readonly loyaltyPoints: boolean;
    readonly claimPnr: boolean;
    readonly claimedPnrStatuses: boolean;
  };

  readonly newUser: { readonly contactDetails: SignupForm };
  /** What the backend has said of the form's number and address: they belong to a member… */
  readonly existingUserMobile: boolean;
  readonly existingUserEmail: boolean;
  /** …or, once false, to nobody. */
  readonly newMobileRegistration: boolean;
  readonly newEmailRegistration: boolean;
  readonly showOtpScreen: boolean;
  readonly otpInfo: OtpInfo;

  readonly forgotPasswordStatus: ForgotPasswordStatus;
  /** A PAN card was saved since the member came. */
  readonly updatePanStatus: boolean;

  /** Null where they could not be loaded. */
  readonly loyaltyPointsTransactions: readonly LoyaltyTransaction[] | null;
  /** Of the booking whose points are being claimed. */
  readonly claimPnrPassengerList: readonly (ClaimPnrPassenger | ClaimResult)[];
  /** Empty while there is no result to show. */
  readonly claimPnrStatus: { readonly codeArr?: readonly ClaimResult[] };
  /** Null where it could not be loaded. */
  readonly claimedPnrStatusList: readonly ClaimedPnrRecord[] | null;
}
