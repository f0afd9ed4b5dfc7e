/*
 * Tries the text checks, the traveller's form and the date helpers on samples that must pass and
 * samples that must not.
 */
import { getDurationInHoursAndMinutes } from '../dates';
import { isExpiryDateValid, isIssuanceDateValid, textChecks, validateInterNationalObject } from '../validations';

// Each row names a check, the texts it must accept and those it must refuse.
test.each([
  ['isInternationalMobileValid', ['+971501234567', '0501234567'], ['+97150123', '971-501234567']],
  ['isCityValid', ['New Delhi', "Val-d'Or", 'St. Gallen', 'Zürich'], ['New  Delhi', 'Delhi ', 'St.Gallen', '']],
  ['isInvoiceValid', ['A1234567890123456'], ['11234567890123456', '$1234567890123456']],
  ['isValidPassportIN', ['A1234567'], ['AB123456', 'A12345678']],
  ['isValidPassportOthers', ['A'.repeat(32)], ['A'.repeat(33), 'A-1']],
] as const)('%s tells right from wrong', (check, right, wrong) => {
  // Comparing the filtered texts with an empty list makes a failure show which of them were judged
  // wrongly.
  expect(right.filter((text) => !textChecks[check](text))).toEqual([]);
  expect([...wrong, undefined, null].filter((text) => textChecks[check](text))).toEqual([]);
});

test('asks an international traveller for a date of birth, and a passport number only to be right', () => {
  const name = { title: 'Ms', first: 'Anne-Marie', last: "O'Neill" };
  // A passport number that is left out is fine, but the empty one below is an error.
  expect(validateInterNationalObject({ ...name, dateOfBirth: '1990-05-01' })).toEqual({});
  expect(validateInterNationalObject({ ...name, first: 'R2', number: '' })).toEqual({
    first: 'Invalid first name',
    dob: 'Please enter date of birth',
    passport: 'Enter valid passport number',
  });
});

test('compares dates by the day', () => {
  // Months count from 0, so this is 5 January at 23:00 local time. The 6th is accepted although it
  // is an hour away, and the 5th is refused.
  const now = new Date(2024, 0, 5, 23);
  expect(isExpiryDateValid('2024-01-06', now)).toBe(true);
  expect(isExpiryDateValid('2024-01-05', now)).toBe(false);
  // The first date has to lie strictly between the other two, and the same day as either is
  // refused.
  expect(isIssuanceDateValid('2024-01-05', '2024-01-04', '2024-01-06')).toBe(true);
  expect(isIssuanceDateValid('2024-01-05', '2024-01-05', '2024-01-06')).toBe(false);
  expect(isIssuanceDateValid('2024-01-05', '2024-01-04', '2024-01-05')).toBe(false);
});

// The minutes are what remains beyond whole hours: 165 minutes are 2 h 45 min.
test.each([
  ['2024-01-05T10:00:00', '2024-01-05T12:45:00', 2, 45],
  ['2024-01-05T10:00:00', '2024-01-05T10:05:00', 0, 5],
])('from %s to %s are %i h %i min', (start, end, hours, minutes) => {
  // The later date goes first.
  expect(getDurationInHoursAndMinutes(end, start)).toEqual({ hours, minutes });
});
