import type { NewMember, OtpRequest, PanData } from '#/types/club';
import { clientApi } from '#/utils/clientApi';
import { change } from './answer';
import { endpoints } from './endpoints';

/** Whether a mobile number or an e-mail address already belongs to a member. */
export const checkNewMember = (person: { readonly mobile: string; readonly email: string }) =>
  clientApi.post<{ readonly Message: string } | null>(endpoints.validateUser, person);

interface OtpAnswer {
  readonly status: string;
  /** Why no code was sent. */
  readonly message?: string;
  readonly data?: { readonly text?: string };
}

export const sendOtp = (request: OtpRequest) => clientApi.post<OtpAnswer | null>(endpoints.sendOtp, request);

/** With another status, the text says what is wrong with the code. */
export interface Verification {
  readonly status: string;
  readonly data?: { readonly text: boolean | string };
}

export const verifyOtp = (request: OtpRequest & { readonly otp: string }) =>
  clientApi.post<Verification | null>(endpoints.verifyOtp, request);

export const isRightCode = (answer: Verification | null) => answer?.status === 'SUCCESS' && Boolean(answer.data?.text);

interface SignUpRequest {
  readonly userInfo: { readonly person: NewMember; readonly username: string; readonly password: string };
  readonly otpInfo: OtpRequest & { readonly otp: string };
}

/** An `error` in the answer means a wrong one-time password. */
export const addMember = (request: SignUpRequest) =>
  clientApi.post<{ readonly data: { readonly error?: string } }>(endpoints.addUser, request);

/** Sends a temporary password to the member whose one-time password was right. */
export const resetPassword = (userid: string) => change('POST', endpoints.resetPassword, { userid });

interface PasswordChange {
  readonly username: string;
  /** Both in Base64. */
  readonly oldPassword: string;
  readonly newPassword: string;
  readonly loginType: number;
}

export const changePassword = (change: PasswordChange) =>
  clientApi.post<{ readonly data: { readonly accountPasswordChange: boolean } }>(
    endpoints.changePasswordAfterReset,
    change,
  );

/** `key` is that of the PAN card that the member has, if any. */
export const savePanCard = (panData: PanData, key: string | null) => {
  const request = { panData, personTravelDocumentKey: key };
  return key ? change('PUT', endpoints.updateUserPanCard, request) : change('POST', endpoints.addUserPanCard, request);
};
