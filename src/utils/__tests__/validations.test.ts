import { validations } from '#/utils/validations';

test.each([
  [
    'isEmailValid',
    ['ASHA@VELORA.COM', 'a.b-c_d@mail.velora.in', 'asha@velora.store', 'asha+trips@velora.com'],
    ['asha@velora', 'a b@velora.com', 'asha@velora..com', 'asha@-velora.com', ''],
  ],
  ['isMobileValid', ['9876543210'], ['5876543210', '987654321', '98765432101', '']],
  ['isCompanyValid', [' Velora 24 ', 'AB'], ['A', '12', 'Velora & Co']],
  ['isGSTIDValid', ['27ABCDE1234F1Z5', '97abcde1234f1z5'], ['39ABCDE1234F1Z5', '00ABCDE1234F1Z5', '27ABCDE1234F0Z5']],
  ['isNameValid', ['Anne-Marie', "O'Neill", 'José'], ['R2D2', '']],
  ['isPasswordValid', ['Velora@2024'], ['velora@2024', 'Velora2024', 'Ve@1', 'Velora@2024Velora@2024', 'Velora 2024@']],
  ['isPanValid', ['ABCDE1234F'], ['abcde1234f', 'ABCDE12345']],
  ['isPNRValid', ['A1b2C3'], ['A1B2C', 'A1B2C34']],
] as const)('%s tells right from wrong', (check, right, wrong) => {
  expect(right.filter((text) => !validations[check](text))).toEqual([]);
  expect([...wrong, undefined, null].filter((text) => validations[check](text))).toEqual([]);
});

const title = 'Ms';
const tooLong = 'Maximum length of first name is 32 characters';

test.each([
  [{ title, first: 'Asha', last: 'Rao' }, {}],
  [
    { first: 'Anne-Marie', last: ' ' },
    { title: 'Select a title', first: 'Enter valid first name', last: 'Enter valid last name' },
  ],
  [
    { title, first: 'R2', last: 'D2' },
    { first: 'Enter valid first name', last: 'Enter valid last name' },
  ],
  [{ title, first: 'A'.repeat(33) }, { first: tooLong }],
  [{ title, first: 'tba', last: 'Rao' }, {}],
])('judges the name %j', (name, messages) => {
  expect(validations.validateNameObject(name)).toEqual(messages);
});

test('wants real names in place of those that held a booking', () => {
  expect(validations.validateNameObjectHWFS({ title, first: 'tbaOne' })).toEqual({
    first: 'Enter valid first name',
    last: 'Enter valid last name',
  });
});

test('wants travellers of 18 years', () => {
  const now = new Date(2024, 0, 5, 23);
  expect(validations.isDateOfBirthValid(now.getTime() - 18 * 365 * 86_400_000, now)).toBe(true);
  expect(validations.isDateOfBirthValid(now.getTime() - 18 * 365 * 86_400_000 + 1, now)).toBe(false);
});
