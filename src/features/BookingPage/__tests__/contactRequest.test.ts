import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { contactRequest, heldTravellersRequest } from '../model/rules/contactRequest';

const mobile = { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '9811111111' };
const contact = { title: 'MS', first: 'Asha', last: 'Rao', emailAddress: 'asha@example.com', mobile };

it('changes the first number of a contact alone', () => {
  const booking = read(sampleOf('ONHOLD'));
  const abroad = { type: 'Work', countryCode: '971' };
  const first = { ...abroad, number: '971501234567', mobileNumberWithoutCC: '501234567' };
  const second = { ...abroad, number: '971502345678', mobileNumberWithoutCC: '502345678' };
  const typed = { number: '+919811111111', mobileNumberWithoutCC: '9811111111' };
  const { P } = booking.contacts;
  const phonesOf = (phoneNumbers: readonly object[], form = contact) =>
    contactRequest({ ...booking, contacts: { P: { ...P, phoneNumbers } } } as typeof booking, form, {}).phoneNumbers;
  expect(phonesOf([first, second])).toMatchObject([{ type: 'Work', countryCode: '91', ...typed }, second]);
  expect(phonesOf([])).toMatchObject([{ type: 'Home', ...typed }]);
  expect(phonesOf([], { ...contact, mobile: { ...mobile, mobileNumberWithoutCC: '' } })).toEqual([]);
});

it('holds a fare without names by days alone, and abroad with whole passports', () => {
  const { passengers } = heldTravellersRequest(read(sampleOf('ABROAD')), contact, {});
  const day = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
  expect(Object.values(passengers)[0]).toMatchObject({
    info: { dateOfBirth: day },
    specialCategoryInfo: { documentTypeCode: 'P', issuedByCode: 'IN', expirationDate: day, dateOfBirth: day },
  });
});
