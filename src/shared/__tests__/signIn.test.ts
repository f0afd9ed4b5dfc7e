/*
 * Tests two rules of the sign-in form: `findWrongField` names the field that is wrong, or gives
 * undefined, and `clubUsername` builds the name to sign in with. Cases start from a valid entry
 * and override what they are about.
 */
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { clubUsername, type Entries, findWrongField } from '../SignInForm/signIn';

const mobile: Entries = {
  signInType: 'mobile',
  username: '9876543210',
  password: 'secret',
  country: defaultCountryInfo,
};
const email: Entries = { ...mobile, signInType: 'email', username: 'Priya@velora.example' };
const germany = { name: 'Germany', code: 'DE', dial_code: '+49', flag: '' };

// With both fields blank the answer is 'username', so the name is judged before the password.
// '5876543210' has ten digits and still fails.
it.each<[string, Entries, string | undefined]>([
  ['a number of the country', mobile, undefined],
  ['no number', { ...mobile, username: ' ', password: '' }, 'username'],
  ['a number of another country', { ...mobile, username: '5876543210' }, 'username'],
  ['a country without a pattern', { ...mobile, username: '15112345678', country: germany }, undefined],
  ['an address', { ...email, username: 'priya@velora.com' }, undefined],
  ['an address where a number is asked for', { ...mobile, username: 'priya@velora.com' }, undefined],
  ['half an address', { ...email, username: 'priya@velora' }, 'username'],
  ['a blank password', { ...mobile, password: '  ' }, 'password'],
])('judges %s', (_, entries, wrongField) => {
  expect(findWrongField(entries)).toBe(wrongField);
});

// '9876543210' gets 91 in front, without a plus. An address is kept as typed, its capital letter
// included, even where the type is 'mobile'.
it('signs in with the digits of the country before the number, or with the address', () => {
  expect(clubUsername(mobile)).toBe('919876543210');
  expect(clubUsername(email)).toBe(email.username);
  expect(clubUsername({ ...mobile, username: email.username })).toBe(email.username);
});
