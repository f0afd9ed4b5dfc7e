import { nationalNumber } from '#/utils/typedCharacters';
import { defaultCountryInfo } from '../defaultCountryInfo';

it.each([
  ['+919876543210', '9876543210'],
  ['98765 43210', '9876543210'],
  ['9198765432', '9198765432'],
  ['+91 98765', '9198765'],
])('reads %s as %s', (typed, number) => expect(nationalNumber(typed, defaultCountryInfo)).toBe(number));
