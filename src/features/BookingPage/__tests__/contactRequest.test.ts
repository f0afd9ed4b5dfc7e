import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { contactRequest, heldTravellersRequest } from '../model/rules/contactRequest';

const mobile = { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '9811111111' };
const contact = { title: 'MS', first: 'Asha', last: 'Rao', emailAddress: 'asha@example.com', mobile };

it('changes the first number of a contact alone', () => {
  const booking = read(sampleOf('ONHOLD'));
  const [first, second] = ['919800000001', '912200000002'].map((number) => ({
    type: 'Work',
    number,
    countryCode: '91',
    mobileNumberWithoutCC: number.slice(2),
  }));
  const { P } = booking.contacts;
  const phonesOf = (phoneNumbers: readonly object[], form = contact) =>
    contactRequest({ ...booking, contacts: { P: { ...P, phoneNumbers } } } as typeof booking, form, {}).phoneNumbers;
  expect(phonesOf([first ?? {}, second ?? {}])).toMatchObject([{ type: 'Work', number: '+919811111111' }, second]);
  expect(phonesOf([])).toMatchObject([{ type: 'Home', number: '+919811111111' }]);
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
