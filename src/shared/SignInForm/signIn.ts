import type { CountryInfo } from '#/types/country';
import { isMobileNumberOf, validations } from '#/utils/validations';

export type SignInType = 'mobile' | 'email';

export interface Entries {
  readonly signInType: SignInType;
  readonly username: string;
  readonly password: string;
  readonly country: CountryInfo;
}

/** Browsers fill in the address also where a number is asked for. */
export const signInTypeOf = ({ signInType, username }: Entries) => (username.includes('@') ? 'email' : signInType);

/** The first field that keeps the member from signing in. */
export function findWrongField(entries: Entries) {
  const { username, password, country } = entries;
  const isKnown =
    signInTypeOf(entries) === 'mobile' ? isMobileNumberOf(country, username) : validations.isEmailValid(username);
  if (!isKnown) return 'username';
  return password.trim() ? undefined : 'password';
}

/** The club knows its members by their number with the country's digits, or by their address. */
export const clubUsername = (entries: Entries) =>
  signInTypeOf(entries) === 'mobile' ? entries.country.dial_code.replace('+', '') + entries.username : entries.username;
