/*
 * Checks the rules of the sign-up, password and member forms as plain functions. A sign-up form
 * that passes is the base, and each case spoils part of it, so a complaint can be traced to the
 * changed field. The member's form is tried with a record from the backend's own start data.
 */
import { startMembers } from '../../../../backend/data/members';
import { initialState } from '../model/initialState';
import { memberForm, panDocument } from '../model/rules/memberForm';
import { complaintsAbout, userNameOf } from '../model/rules/signUpForm';
import type { SignupForm } from '../model/types';
import { complaintsAbout as complaintsAboutPasswords } from '../ResetPassword/passwordForm';

const now = new Date('2024-03-05T06:00:00Z');
const nisha: SignupForm = {
  ...initialState.newUser.contactDetails,
  firstName: 'Nisha Mary',
  lastName: 'Rao',
  dateOfBirth: '1993-06-01',
  mobileNumber: '9700000001',
  emailAddress: 'Nisha@example.com',
  password: 'Passw0rd!',
  confirmPassword: 'Passw0rd!',
};
const nauru = { name: 'Nauru', code: 'NR', dial_code: '+674', flag: '' };

// The fields are compared in order, so complaints must come in the order of the form. Born on
// 2007-01-01, the child is 17 at `now`. The password of 17 characters is too long, and its
// unchanged confirmation fails along with it.
it.each<[string, Partial<SignupForm>, readonly string[]]>([
  ['a whole form', {}, []],
  ['names with marks', { firstName: 'D-Souza', lastName: ' ' }, ['firstName', 'lastName']],
  ['nobody knows how old', { dateOfBirth: '' }, ['dateOfBirth']],
  ['a child', { dateOfBirth: '2007-01-01' }, ['dateOfBirth']],
  ['a number of another country', { mobileNumber: '5700000001' }, ['mobileNumber']],
  ['half an address', { emailAddress: 'nisha@example' }, ['emailAddress']],
  ['a long password', { password: 'Passw0rd!Passw0rd' }, ['password', 'confirmPassword']],
  ['no password', { password: '', confirmPassword: '' }, ['password', 'confirmPassword']],
])('judges %s', (_, changes, wrongFields) => {
  expect(Object.keys(complaintsAbout({ ...nisha, ...changes }, now))).toEqual(wrongFields);
});

// The plus of the dial code is dropped: +674 and 555123 become 674555123.
it('names a member by the digits of the country and the number', () => {
  expect(userNameOf(nisha)).toBe('919700000001');
  expect(userNameOf({ ...nisha, countryDetails: nauru, mobileNumber: '555123' })).toBe('674555123');
});

it('says what is wrong with a new password', () => {
  const passwords = { tempPassword: 'Temporary@1', newPassword: 'Passw0rd!', confirmNewPassword: 'Passw0rd!' };
  expect(complaintsAboutPasswords(passwords)).toEqual({});
  expect(complaintsAboutPasswords({ ...passwords, confirmNewPassword: 'Passw0rd' })).toEqual({
    confirmNewPassword: 'New password entered is not matching',
  });
  // toMatchObject looks at the two named complaints and leaves open what is said of "a b".
  expect(complaintsAboutPasswords({ tempPassword: '', newPassword: 'a b', confirmNewPassword: '' })).toMatchObject({
    tempPassword: 'Please enter temporary password',
    confirmNewPassword: 'Please re-enter new password',
  });
});

// The birthday goes out as midnight UTC, so that no device's time zone can move it to the
// fifteenth. The PAN passed in is the new one, apart from the one on record.
it("keeps a member's birthday on its day, wherever the device is", () => {
  const [priya] = startMembers(now);
  expect(memberForm(priya?.info ?? {})).toMatchObject({ mobileNumber: '9876543210', panCard: 'ABCPS1234D' });
  expect(panDocument(priya?.info ?? {}, 'ABCPS1234E')).toMatchObject({
    dateOfBirth: '1988-04-16T00:00:00.000Z',
    gender: 'Female',
  });
});
