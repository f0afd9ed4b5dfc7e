import type { CountryInfo } from '#/types/country';
import { isMobileNumberOf, validations } from '#/utils/validations';

export type SignInType = 'mobile' | 'email';

export interface Entries {
  readonly signInType: SignInType;
  readonly username: string;
  readonly password: string;
  readonly country: CountryInfo;
}

/** The first field that keeps the member from signing in. */
export function findWrongField({ signInType, username, password, country }: Entries) {
  const isKnown = signInType === 'mobile' ? isMobileNumberOf(country, username) : validations.isEmailValid(username);
  if (!isKnown) return 'username';
  return password.trim() ? undefined : 'password';
}

/** The club knows its members by their number with the country's digits, or by their address. */
export const clubUsername = ({ signInType, username, country }: Entries) =>
  signInType === 'mobile' ? country.dial_code.replace('+', '') + username : username;
