import type { CountryInfo } from '#/types/country';
import type { PlayerDetails } from '#/types/game';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { LONGEST_NAME } from '#/utils/nameValidations';
import { isMobileNumberOf, validations } from '#/utils/validations';

export type PlayerField = 'firstName' | 'lastName' | 'mobileNumber' | 'emailAddress';

/** The mobile number without its country's digits. */
export type PlayerForm = Readonly<Record<PlayerField, string>> & { readonly country: CountryInfo };

export const emptyForm: PlayerForm = {
  firstName: '',
  lastName: '',
  mobileNumber: '',
  emailAddress: '',
  country: defaultCountryInfo,
};

const isShortName = (name: string) => name.trim().length <= LONGEST_NAME;

const isRightName = (name: string) => name.trim() !== '' && validations.isNameValid(name) && isShortName(name);

/** The fields that must be mended before the game starts. */
export function invalidFields({ country, ...form }: PlayerForm): readonly PlayerField[] {
  const isRight: Record<PlayerField, boolean> = {
    firstName: isRightName(form.firstName),
    lastName: isRightName(form.lastName),
    mobileNumber: isMobileNumberOf(country, form.mobileNumber),
    emailAddress: validations.isEmailValid(form.emailAddress),
  };
  return (Object.keys(isRight) as PlayerField[]).filter((field) => !isRight[field]);
}

/** An e-mail address is the same player's, whatever its capitals. */
export const playerOf = ({ country, mobileNumber, ...form }: PlayerForm, gameId: string): PlayerDetails => ({
  ...form,
  emailAddress: form.emailAddress.toLowerCase(),
  mobileNumber: `${country.dial_code.replace('+', '')}${mobileNumber}`,
  gameId,
});
