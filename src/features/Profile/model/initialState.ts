/*
 * Holds the state the profile starts from: nothing loading, no lists and an almost empty sign-up
 * form, with 'MR' and the default country already chosen. The reducer also takes parts of it again
 * when the form, the OTP details or the forgot-password status are reset, so a value changed here
 * changes those resets too.
 */
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { EMPTY } from '#/utils/empty';
import type { ProfileState } from './types';

export const initialState: ProfileState = {
  loading: {
    signUp: false,
    changePwd: false,
    panCard: false,
    loyaltyPoints: false,
    claimPnr: false,
    claimedPnrStatuses: false,
  },
  newUser: {
    contactDetails: {
      title: 'MR',
      firstName: '',
      lastName: '',
      dateOfBirth: '',
      countryDetails: defaultCountryInfo,
      mobileNumber: '',
      emailAddress: '',
      password: '',
      confirmPassword: '',
    },
  },
  existingUserMobile: false,
  existingUserEmail: false,
  newMobileRegistration: true,
  newEmailRegistration: true,
  showOtpScreen: false,
  otpInfo: { otpSentMsg: '', errorMsg: '', isResendActive: false },
  forgotPasswordStatus: {
    isSendingOtp: false,
    isVerifyingOtp: false,
    isOtpSuccessfullySentOnce: false,
    isOtpSent: false,
    isOtpVerified: false,
  },
  updatePanStatus: false,
  loyaltyPointsTransactions: [],
  claimPnrPassengerList: [],
  claimPnrStatus: EMPTY,
  claimedPnrStatusList: [],
};
