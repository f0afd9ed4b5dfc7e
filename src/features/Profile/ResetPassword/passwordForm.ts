/*
 * Checks the three entries of the reset form and words the complaint for each field that fails.
 */
import { validations } from '#/utils/validations';
import { invalidPassword } from '../model/rules/signUpForm';

export interface Passwords {
  readonly tempPassword: string;
  readonly newPassword: string;
  readonly confirmNewPassword: string;
}

/** What is wrong with each field; an empty record when nothing is. */
export function complaintsAbout({ tempPassword, newPassword, confirmNewPassword }: Passwords): Partial<Passwords> {
  // A passed check spreads false, which adds no key. Later entries overwrite earlier ones: with
  // 'x' and an empty confirmation, both confirmation checks fail and the request to re-enter the
  // password wins over the mismatch.
  return {
    ...(!tempPassword && { tempPassword: 'Please enter temporary password' }),
    ...(!validations.isPasswordValid(newPassword) && { newPassword: invalidPassword }),
    ...(newPassword !== confirmNewPassword && { confirmNewPassword: 'New password entered is not matching' }),
    ...(!confirmNewPassword && { confirmNewPassword: 'Please re-enter new password' }),
  };
}
