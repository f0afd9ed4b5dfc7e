/*
 * Checks the sign-up form and words what is wrong with it, field by field. The birthday passes two
 * checks, first the range of days and then the age, and both get the same `now`, so they can't
 * disagree about today. The user name built here is also part of the check of the mobile number.
 */
import { calendarDay, type DayWindow, messageForDay } from '#/utils/calendarDay';
import { nameValidations } from '#/utils/nameValidations';
import { isMobileNumberOf, validations } from '#/utils/validations';
import type { SignupForm } from '../types';

export const invalidPassword =
  'Please enter a valid password. A minimum length of 8 characters is required, must contain at least one lowercase, uppercase, special character and numeric character. It takes up to 16 letters, digits and the characters !@#$%^&*';

/**
 * '+91' becomes '91', so the number 9876543210 gives the user name '919876543210'.
 */
const digitsOf = ({ countryDetails }: SignupForm) => countryDetails.dial_code.replace('+', '');

/** What the member signs in with later. */
export const userNameOf = (form: SignupForm) => digitsOf(form) + form.mobileNumber;

export type Complaints = { readonly [field in keyof SignupForm]?: string };

/** Of a member: within the last hundred years. */
export function memberBirthdays(now = new Date()): DayWindow {
  // On 1 June 2024 the window runs from 1 June 1924 to 1 June 2024. The age limit is not part of
  // it.
  const today = calendarDay.today(now);
  return { min: calendarDay.add(today, -100, 'year'), max: today };
}

function birthdayMessage({ dateOfBirth }: SignupForm, now: Date) {
  const message = messageForDay(memberBirthdays(now), dateOfBirth, 'Please enter date of birth');
  // Reads as (message || valid) ? message : age text. A complaint about the day itself therefore
  // goes first, and a valid day returns the empty message.
  return message || validations.isDateOfBirthValid(dateOfBirth, now) ? message : 'Age should be more than 18 years';
}

/** What is wrong with each field, as the form says it; an empty record when nothing is. */
export function complaintsAbout(form: SignupForm, now = new Date()): Complaints {
  const { title, firstName, lastName, password } = form;
  const names = nameValidations.validateNameObject({ title, first: firstName, last: lastName });
  const isNumberRight =
    isMobileNumberOf(form.countryDetails, form.mobileNumber) && validations.isUserNameValid(userNameOf(form));
  const birthday = birthdayMessage(form, now);
  // Spreading a false or empty value adds nothing, so a field that is right has no key at all. An
  // empty password also brings the complaint about its confirmation, even though two empty fields
  // are equal.
  return {
    ...(names.first && { firstName: 'Please enter a valid first name' }),
    ...(names.last && { lastName: 'Please enter a valid last name' }),
    ...(birthday && { dateOfBirth: birthday }),
    ...(!isNumberRight && { mobileNumber: 'Please enter a valid mobile number' }),
    ...(!validations.isEmailValid(form.emailAddress) && { emailAddress: 'Please enter a valid email address' }),
    ...(!validations.isPasswordValid(password) && { password: invalidPassword }),
    ...((!password || form.confirmPassword !== password) && {
      confirmPassword: 'Passwords do not match. Please try again.',
    }),
  };
}
