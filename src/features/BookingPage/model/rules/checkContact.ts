import { isMobileNumberOf, validations } from '#/utils/validations';
import { bookingPageTexts } from '../texts';
import type { ContactForm, ContactMessages } from '../types';

const { emailErrorMsg, mobileErrorMsg } = bookingPageTexts.passengerInfoScreen;

/** A message for each field that can't be sent as it is. */
export function primaryContactValidations({ title, first, last, emailAddress, mobile }: ContactForm): ContactMessages {
  return {
    ...validations.validateNameObject({ title, first, last }),
    ...(!validations.isEmailValid(emailAddress) && { email: emailErrorMsg }),
    ...(!isMobileNumberOf(mobile.countryDetails, mobile.mobileNumberWithoutCC) && { phoneNumber: mobileErrorMsg }),
  };
}
