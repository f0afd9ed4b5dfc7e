/*
 * Runs the sign-up form: entries live in the store, while complaints and the consent tick live in
 * component state and go with the page. `submit` trims and checks the entries, has a new number or
 * address validated, and opens the OTP screen once nothing is left to check. From there `sendCode`
 * can send another code and `join` finishes with the code typed in.
 */
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { notice } from '#/utils/errorItem';
import { stringFormatting } from '#/utils/stringFormatting';
import * as actions from '../model/actions';
import { type Complaints, complaintsAbout } from '../model/rules/signUpForm';
import { selectProfile } from '../model/selectors';
import type { SignupForm } from '../model/types';

/**
 * Shown only when the entries themselves pass, because `submit` tests consent after the
 * complaints.
 */
const termsNotAccepted = notice('signup_tnc', 'Please agree to the terms and conditions before proceeding');

/** The parts of the form, from top to bottom. */
const sections = {
  person: ['firstName', 'lastName', 'dateOfBirth'],
  contact: ['mobileNumber', 'emailAddress'],
  login: ['password', 'confirmPassword'],
} as const;

export type SectionName = keyof typeof sections;

/**
 * The array's order decides: complaints about `dateOfBirth` and `password` give `person`. The
 * result is undefined when no listed field has a complaint. A new section must be added here as
 * well as to the table.
 */
const firstSectionOf = (complaints: Complaints) =>
  (['person', 'contact', 'login'] as const).find((name) => sections[name].some((field) => complaints[field]));

/** The form of a new member. Its entries outlive the page. `show` brings a section into view. */
export function useSignUpForm(show: (section: SectionName) => void) {
  const dispatch = useDispatch();
  // Gives the handlers the state at the time of the call, where the selector above only has that
  // of the last render.
  const store = useStore<AppState>();
  const { newUser, existingUserMobile, existingUserEmail } = useSelector(selectProfile);
  const [complaints, setComplaints] = useState<Complaints>({});
  const [hasAgreed, setHasAgreed] = useState(false);
  const form = newUser.contactDetails;

  // Merges over the form of this render, so changes that belong together must go into one call.
  const enter = (change: Partial<SignupForm>) =>
    dispatch(actions.updateNewUser({ contactDetails: { ...form, ...change } }));

  // Only the copy that is sent gets trimmed; the entries stay in the store as typed.
  const sendCode = () => dispatch(actions.sendOtp(stringFormatting.trimSpacesInObject(form)));

  /** The first press has the number and the address checked, the next one sends the code. */
  const submit = () => {
    const trimmed = stringFormatting.trimSpacesInObject(form);
    const found = complaintsAbout(trimmed);
    setComplaints(found);
    const wrong = firstSectionOf(found);
    if (wrong) show(wrong);

    // Read before the dispatch below, so the tests further down see the flags as they stood when
    // the press came.
    const { newMobileRegistration, newEmailRegistration, showOtpScreen } = store.getState().profile;
    const mobile = newMobileRegistration && !found.mobileNumber;
    const email = newEmailRegistration && !found.emailAddress;
    // Runs even if other fields have complaints: a bad password doesn't hold up the check of a
    // good number. The part not being checked goes out as an empty string.
    if (mobile || email) {
      const number = trimmed.countryDetails.dial_code + trimmed.mobileNumber;
      dispatch(actions.validateUser({ mobile: mobile ? number : '', email: email ? trimmed.emailAddress : '' }));
    }
    if (Object.keys(found).length) return;
    if (!hasAgreed) {
      dispatch(addError(termsNotAccepted));
      return;
    }
    // A press that found something to validate ends here, and so does one made while the OTP
    // screen is already open, which prevents a second code.
    if (newMobileRegistration || newEmailRegistration || showOtpScreen) return;
    dispatch(actions.toggleOtpScreen(true));
    sendCode();
  };

  // The "already exists" messages are spread last, so they replace a local complaint about the
  // same field.
  return {
    form,
    isFlawless: Object.keys(complaints).length === 0,
    complaints: {
      ...complaints,
      ...(existingUserMobile && { mobileNumber: 'Member already exists with the mobile number' }),
      ...(existingUserEmail && { emailAddress: 'Member already exists with the email address' }),
    },
    isTaken: existingUserMobile || existingUserEmail,
    hasAgreed,
    setHasAgreed,
    enter,
    submit,
    sendCode,
    join: (otp: string) => {
      // Asks the store directly, so a second tap is dropped even before the page has rendered the
      // loading state.
      if (store.getState().profile.loading.signUp) return;
      dispatch(actions.addNewUser({ contactDetails: stringFormatting.trimSpacesInObject(form), otp }));
    },
  };
}

export type SignUpForm = ReturnType<typeof useSignUpForm>;
