/*
 * Works out the next profile state for each action. The cases write to an immer draft, so the
 * state passed in stays as it was, and an action that no case knows gives back the same object.
 * Requests switch a loading flag on, and the action that brings the result or a reset switches it
 * off again.
 */
import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { initialState } from './initialState';
import type { ProfileState, SignupForm } from './types';

/**
 * The union of what the action creators return, so the type of an action tells each case what its
 * data looks like.
 */
type ProfileAction = ReturnType<(typeof actions)[keyof typeof actions]>;

/** What the backend said of a number or an address doesn't hold for another one. */
function forgetAnswers(state: Draft<ProfileState>, form: SignupForm) {
  const { countryDetails, mobileNumber, emailAddress } = state.newUser.contactDetails;
  // The same digits under another country code are another number. A change of the email address
  // alone keeps this answer.
  if (mobileNumber !== form.mobileNumber || countryDetails.code !== form.countryDetails.code) {
    // False here and true below mean that there is no answer yet.
    state.existingUserMobile = false;
    state.newMobileRegistration = true;
  }
  if (emailAddress !== form.emailAddress) {
    state.existingUserEmail = false;
    state.newEmailRegistration = true;
  }
}

export const ProfilePageReduce = produce((state: Draft<ProfileState>, action: ProfileAction) => {
  const { loading, forgotPasswordStatus } = state;
  switch (action.type) {
    case types.UPDATE_NEW_USER:
      // Has to come before the form is stored, because it compares the new form with the one still
      // in the state.
      forgetAnswers(state, action.data.contactDetails);
      state.newUser = action.data;
      break;
    case types.CLEAR_NEW_USER:
      forgetAnswers(state, initialState.newUser.contactDetails);
      state.newUser = initialState.newUser;
      loading.signUp = false;
      break;
    case types.ADD_NEW_USER:
    case types.VALIDATE_USER:
      loading.signUp = true;
      break;
    // Ends the loading only; the form and the answers about it stay.
    case types.RESET_NEW_USER:
      loading.signUp = false;
      break;
    case types.EXISTING_USER_MOBILE:
      state.existingUserMobile = action.data;
      break;
    case types.EXISTING_USER_EMAIL:
      state.existingUserEmail = action.data;
      break;
    case types.NEW_MOBILE_USER:
      state.newMobileRegistration = action.data;
      break;
    case types.NEW_EMAIL_USER:
      state.newEmailRegistration = action.data;
      break;

    case types.OTP_SCREEN_STATUS:
      state.showOtpScreen = action.data;
      // The next opening then starts without an old message or error.
      if (!action.data) state.otpInfo = initialState.otpInfo;
      break;
    case types.SET_OTP_DETAILS:
      // Merges: an action with only an errorMsg leaves otpSentMsg and isResendActive as they were.
      Object.assign(state.otpInfo, action.data);
      break;

    case types.SEND_FORGOT_PASSWORD_OTP:
      forgotPasswordStatus.isSendingOtp = true;
      break;
    case types.SEND_FORGOT_PASSWORD_OTP_RESULT:
      forgotPasswordStatus.isSendingOtp = false;
      forgotPasswordStatus.isOtpSent = action.data;
      // Stays true after the first success: the results true, then false, leave isOtpSent false
      // and this one true until the reset below.
      forgotPasswordStatus.isOtpSuccessfullySentOnce ||= action.data;
      break;
    case types.VERIFY_FORGOT_PASSWORD_OTP:
      forgotPasswordStatus.isVerifyingOtp = true;
      break;
    case types.VERIFY_FORGOT_PASSWORD_OTP_RESULT:
      forgotPasswordStatus.isVerifyingOtp = false;
      forgotPasswordStatus.isOtpVerified = action.data;
      break;
    case types.RESET_FORGOT_PASSWORD_OTP_RESULT:
      state.forgotPasswordStatus = initialState.forgotPasswordStatus;
      break;
    case types.CHANGE_PASSWORD_LOADER:
      loading.changePwd = action.data;
      break;

    case types.UPDATE_PAN_CARD_REQUEST:
      loading.panCard = true;
      break;
    case types.UPDATE_PAN_CARD_REQUEST_RESULT_SUCCESS:
      loading.panCard = false;
      state.updatePanStatus = true;
      break;
    case types.UPDATE_PAN_CARD_REQUEST_RESULT_FAILURE:
      loading.panCard = false;
      state.updatePanStatus = false;
      break;

    case types.GET_LOYALTY_POINT_TRANSACTIONS:
      loading.loyaltyPoints = true;
      break;
    case types.UPDATE_LOYALTY_POINT_TRANSACTIONS:
      loading.loyaltyPoints = false;
      state.loyaltyPointsTransactions = castDraft(action.payload);
      break;
    case types.GET_PASSENGER_DETAILS_BY_PNR:
      // Passengers of the booking asked for before must not stay while the next one loads.
      state.claimPnrPassengerList = [];
      loading.claimPnr = true;
      break;
    case types.SET_PASSENGER_DETAILS_BY_PNR:
      state.claimPnrPassengerList = castDraft(action.data);
      loading.claimPnr = false;
      break;
    case types.CLEAR_PASSENGER_DETAILS_BY_PNR:
      state.claimPnrPassengerList = [];
      break;
    // The search for passengers and the claim itself share this flag, so the end of either
    // switches it off.
    case types.POST_CLAIM_PNR_REQUEST:
      loading.claimPnr = true;
      break;
    case types.UPDATE_CLAIM_PNR_STATUS:
      loading.claimPnr = false;
      // An empty payload ends the loading but keeps the status that was there.
      if (action.payload.length) state.claimPnrStatus = { codeArr: castDraft(action.payload) };
      break;
    case types.RESET_CLAIM_PNR_STATUS:
      loading.claimPnr = false;
      state.claimPnrStatus = EMPTY;
      break;
    case types.GET_CLAIMED_PNR_STATUS_DETAILS:
      loading.claimedPnrStatuses = true;
      break;
    case types.UPDATE_CLAIMED_PNR_STATUSES:
      loading.claimedPnrStatuses = false;
      state.claimedPnrStatusList = castDraft(action.payload);
      break;
  }
}, initialState);
