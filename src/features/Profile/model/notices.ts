import { ErrorItem } from '#/utils/errorItem';

export const signedUp = new ErrorItem({
  id: 'profile_signup_successful',
  status: 200,
  description: 'You have been successfully signed up',
  action: 'DISMISS',
});

export const signUpsClosed = new ErrorItem({
  id: 'singup-error',
  description: 'Sign-ups have been disabled temporarily. Please contact customer support',
  action: 'DISMISS',
  duration: 5000,
});

export const noNumberForOtp = new ErrorItem({
  id: 'loyalty_send_otp_failure',
  status: 400,
  description: 'Please enter a valid mobile number',
  action: 'DISMISS',
  duration: 5000,
});
