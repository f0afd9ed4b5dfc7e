/*
 * Builds the actions that pages, saga and reducer of the profile exchange. Most come in groups: a
 * request that starts work, and setters that bring its outcome into the state. `as const` keeps
 * each action's type as narrow as its constant is declared, so that a switch on it can tell the
 * contents. The contents lie under `data` or, for transactions, claim results and claimed PNRs,
 * under `payload`; a reader must use the matching name.
 */
import type { ClaimedPnrRecord, ClaimPnrPassenger, ClaimResult, LoyaltyTransaction } from '#/types/club';
import * as types from './constants';
import type { OtpInfo, SignupForm } from './types';

export const updateNewUser = (data: { readonly contactDetails: SignupForm }) =>
  ({ type: types.UPDATE_NEW_USER, data }) as const;
export const clearNewUser = () => ({ type: types.CLEAR_NEW_USER }) as const;
/**
 * The code travels beside the form, which is wrapped in contactDetails here, whereas sendOtp takes
 * the bare form as its data.
 */
export const addNewUser = (data: { readonly contactDetails: SignupForm; readonly otp: string }) =>
  ({ type: types.ADD_NEW_USER, data }) as const;
/**
 * An action apart from clearNewUser, with its own type; the two can't stand in for each other.
 */
export const resetNewUser = () => ({ type: types.RESET_NEW_USER }) as const;

/** Asks whether the number or the address, where given, belong to a member. */
export const validateUser = (data: { readonly mobile: string; readonly email: string }) =>
  ({ type: types.VALIDATE_USER, data }) as const;
export const setExistingMobile = (data: boolean) => ({ type: types.EXISTING_USER_MOBILE, data }) as const;
/**
 * Number and address have separate flags, as one may belong to a member while the other is new.
 */
export const setExistingEmail = (data: boolean) => ({ type: types.EXISTING_USER_EMAIL, data }) as const;
export const setNewMobile = (data: boolean) => ({ type: types.NEW_MOBILE_USER, data }) as const;
export const setNewEmail = (data: boolean) => ({ type: types.NEW_EMAIL_USER, data }) as const;

export const toggleOtpScreen = (data: boolean) => ({ type: types.OTP_SCREEN_STATUS, data }) as const;
export const sendOtp = (data: SignupForm) => ({ type: types.SEND_OTP, data }) as const;
/**
 * Partial, so a caller names just the fields it wants to set.
 */
export const setOtpDetails = (data: Partial<OtpInfo>) => ({ type: types.SET_OTP_DETAILS, data }) as const;

export const sendForgotPasswordOtp = (data: { readonly userId: string }) =>
  ({ type: types.SEND_FORGOT_PASSWORD_OTP, data }) as const;
/**
 * One action reports both outcomes, so false has to be sent as well as true.
 */
export const setForgotPasswordOtpSent = (data: boolean) =>
  ({ type: types.SEND_FORGOT_PASSWORD_OTP_RESULT, data }) as const;
export const verifyForgotPasswordOtp = (data: { readonly userId: string; readonly otp: string }) =>
  ({ type: types.VERIFY_FORGOT_PASSWORD_OTP, data }) as const;
export const setForgotPasswordOtpVerified = (data: boolean) =>
  ({ type: types.VERIFY_FORGOT_PASSWORD_OTP_RESULT, data }) as const;
export const resetForgotPasswordOtpResultStatus = () => ({ type: types.RESET_FORGOT_PASSWORD_OTP_RESULT }) as const;

interface PasswordChange {
  readonly username: string;
  /**
   * After a reset this is the temporary password the member was given.
   */
  readonly oldPassword: string;
  /**
   * Takes effect on the server before the new sign-in, so a failure in between leaves the new
   * password in force.
   */
  readonly newPassword: string;
}
export const changePasswordAfterReset = (data: PasswordChange) =>
  ({ type: types.CHANGE_PASSWORD_AFTER_RESET, data }) as const;
export const setChangingPassword = (data: boolean) => ({ type: types.CHANGE_PASSWORD_LOADER, data }) as const;

export const updatePanCardRequest = (data: { readonly panCard: string }) =>
  ({ type: types.UPDATE_PAN_CARD_REQUEST, data }) as const;
export const panCardSaved = () => ({ type: types.UPDATE_PAN_CARD_REQUEST_RESULT_SUCCESS }) as const;
export const panCardNotSaved = () => ({ type: types.UPDATE_PAN_CARD_REQUEST_RESULT_FAILURE }) as const;

export const fetchLoyaltyPointTransactions = () => ({ type: types.GET_LOYALTY_POINT_TRANSACTIONS }) as const;
/**
 * Null is allowed beside an empty list and differs from it: an empty list says that there are no
 * transactions, which must not be claimed after a failed load.
 */
export const setLoyaltyPointTransactions = (payload: readonly LoyaltyTransaction[] | null) =>
  ({ type: types.UPDATE_LOYALTY_POINT_TRANSACTIONS, payload }) as const;

export const getPassengerListByPnrRequest = (data: { readonly pnr: string }) =>
  ({ type: types.GET_PASSENGER_DETAILS_BY_PNR, data }) as const;
/**
 * Takes passengers as well as results of an earlier claim, so a reader can't count on result
 * fields such as `code`.
 */
export const setClaimPnrPassengerList = (data: readonly (ClaimPnrPassenger | ClaimResult)[]) =>
  ({ type: types.SET_PASSENGER_DETAILS_BY_PNR, data }) as const;
export const clearClaimPnrPassengerList = () => ({ type: types.CLEAR_PASSENGER_DETAILS_BY_PNR }) as const;
/**
 * One request carries all claimants; an empty list is accepted here too.
 */
export const postClaimPnrRequest = (data: { readonly passengerList: readonly ClaimPnrPassenger[] }) =>
  ({ type: types.POST_CLAIM_PNR_REQUEST, data }) as const;
/** Without a result only the claim's loader ends. */
export const updateClaimPnrStatus = (payload: readonly ClaimResult[] = []) =>
  ({ type: types.UPDATE_CLAIM_PNR_STATUS, payload }) as const;
export const resetClaimPnrStatus = () => ({ type: types.RESET_CLAIM_PNR_STATUS }) as const;

export const getClaimedPnrStatusDetails = () => ({ type: types.GET_CLAIMED_PNR_STATUS_DETAILS }) as const;
/**
 * As with the transactions, null is distinct from a history without entries.
 */
export const setClaimedPnrStatuses = (payload: readonly ClaimedPnrRecord[] | null) =>
  ({ type: types.UPDATE_CLAIMED_PNR_STATUSES, payload }) as const;
