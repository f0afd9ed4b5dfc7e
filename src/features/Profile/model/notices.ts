/*
 * Builds the fixed notices for signing up and sending codes; only the successful one is given a
 * status.
 */
import { notice } from '#/utils/errorItem';

export const signedUp = notice('profile_signup_successful', 'You have been successfully signed up', { status: 200 });

export const signUpsClosed = notice(
  'singup-error',
  'Sign-ups have been disabled temporarily. Please contact customer support',
);

export const noNumberForOtp = notice('loyalty_send_otp_failure', 'Please enter a valid mobile number');
