/*
 * Turns the sign-up form into the request for a code and into the record of the new member. In the
 * request the number is one string: '+91' and '9876543210' give '+919876543210'.
 */
import { memberRecord } from '#/features/App/model/rules/memberRecord';
import type { NewMember, OtpRequest } from '#/types/club';
import type { SignupForm } from '../types';

/** A sign-up's code goes to the number with its plus sign. */
export const signUpOtpRequest = (form: SignupForm): OtpRequest => ({
  userId: form.countryDetails.dial_code + form.mobileNumber,
  email: form.emailAddress,
  smsType: 'REGISTER',
  templateId: 1,
});

export function newMember(form: SignupForm): NewMember {
  // Here the number stays without its dial code, and countryDetails goes along beside it.
  const { title, firstName: first, lastName: last, dateOfBirth, countryDetails } = form;
  return {
    ...memberRecord({ title, first, last, dateOfBirth }),
    emailAddresses: [{ type: 'P', email: form.emailAddress, default: true }],
    phoneNumbers: [{ type: 'Home', number: form.mobileNumber, countryDetails, default: true }],
    addresses: [],
    storedPayments: [],
    travelDocuments: [],
  };
}
