import { updateUserInfo } from '#/features/App/model/actions';
import { startTestApp } from '#/testing/startTestApp';
import type { PassengerTypeCode } from '#/types/booking';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';
import { bookingOf, journeyOf, passengerOf, segmentOf, ssrOf } from '#/utils/booking/__tests__/bookings';
import { birthdaysOf, infantBirthdays } from '#/utils/booking/birthdays';
import { findCountry } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import * as actions from '../model/actions';
import { bookingPageReducer } from '../model/reducer';
import { checkTraveller } from '../model/rules/checkTraveller';
import { selectContactForm } from '../model/rules/contactForm';
import { travellerForm } from '../model/rules/travellerForm';
import {
  checkIfAllPassengersIsNotFilled,
  getNextUnfilledPassengerKey,
  getPassengerTypeTitle,
} from '../model/rules/travellers';
import type { TravellerForm } from '../model/types';

/** One passenger from Delhi to Mumbai, late on the tenth of March. */
function flying(passengerTypeCode: PassengerTypeCode = 'ADT', fare?: string) {
  const passenger = passengerOf('anna', { passengerTypeCode, name: null });
  const held = { anna: { ssrs: fare ? [ssrOf(fare)] : [] } };
  const segment = segmentOf('DEL', 'BOM', '2025-03-10T23:30:00', '2025-03-11T01:30:00', { held });
  return { passenger, booking: bookingOf({ passengers: [passenger], journeys: [journeyOf([segment])] }) };
}

describe.each(['America/New_York', 'Asia/Kolkata'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  it.each([
    ['ADT', undefined, '1925-03-10', '2013-03-09'],
    ['CHD', undefined, '2013-03-10', '2023-03-10'],
    ['CHD', 'UNMR', '2013-03-10', '2020-03-10'],
    ['ADT', 'GEOT', '1925-03-10', '2007-03-09'],
    ['ADT', 'SNCT', '1915-03-11', '1965-03-10'],
    ['ADT', 'SSCT', '1915-03-10', '1945-03-10'],
  ] as const)('a traveller (%s, %s) is born between %s and %s', (type, fare, min, max) => {
    const { booking, passenger } = flying(type, fare);
    expect(birthdaysOf(booking, passenger)).toEqual({ min, max });
  });

  it.each([
    ['2025-01-01', '2025-01-01'],
    ['2025-03-05', '2025-03-03'],
  ])(
    'on %s the youngest infant who may fly out is born on %s, the oldest is not yet two on the way back, or flies as a child',
    (today, max) => {
      const back = segmentOf('BOM', 'DEL', '2025-03-20T23:30:00', '2025-03-21T01:30:00');
      const booking = bookingOf({ journeys: [...flying().booking.journeys, journeyOf([back])] });
      expect(infantBirthdays(booking, new Date(`${today}T12:00:00`))).toEqual({ min: '2023-03-21', max });
      const child = passengerOf('mira', { passengerTypeCode: 'CHD' });
      expect(birthdaysOf(booking, child).max).toBe('2023-03-20');
    },
  );
});

it('counts travellers within their type, and looks for a name from the current one on', () => {
  const types = ['ADT', 'CHD', 'ADT', 'SNCT'] as const;
  const { passengers } = bookingOf({
    passengers: types.map((passengerTypeCode, index) =>
      passengerOf(`${index}`, { passengerTypeCode, ...(index !== 1 && { name: null }) }),
    ),
  });
  expect(Object.keys(passengers).map((key) => getPassengerTypeTitle(passengers, key))).toEqual([
    'Adult 1',
    'Child 1',
    'Adult 2',
    'Sr.Citizen 1',
  ]);
  expect(['0', '2', '3'].map((key) => getNextUnfilledPassengerKey(passengers, key))).toEqual(['2', '3', '0']);
});

it.each([
  ['ADT', 'STUD', 'AB/12-3', undefined],
  ['ADT', 'STUD', 'AB 12', 'Invalid document number'],
  ['ADT', 'DDDF', '1234567890123', 'Required length is 14  numeric values'],
  ['ADT', 'DDDF', '1234567890123A', 'Only numeric values are allowed'],
  ['CHD', 'DDDF', '', undefined],
  ['ADT', undefined, '', undefined],
] as const)('a traveller (%s) of the fare %s with the document "%s" is told: %s', (type, fare, number, message) => {
  const { booking, passenger } = flying(type, fare);
  const form = { ...travellerForm(passenger), first: 'Anna', last: 'Rao', number, nameOnCertificate: 'Anna' };
  expect(checkTraveller(booking, passenger, form).number).toBe(message);
});

it.each([
  ['1960-01-01', undefined],
  ['', 'Please enter date of birth'],
  ['1990--01', 'Please enter date of birth'],
  ['1960-02-31', 'This month has no such day'],
  ['1990-01-01', 'Must be from 10 Mar 1915 to 10 Mar 1965'],
])('a senior citizen born on %s is told: %s', (dateOfBirth, message) => {
  const { booking, passenger } = flying('SNCT');
  expect(checkTraveller(booking, passenger, { ...travellerForm(passenger), dateOfBirth }).dateOfBirth).toBe(message);
});

it.each([
  ['AE', '971501234567', '501234567'],
  ['IN', '919876543210', '9876543210'],
  ['IN', '9876543210', '9876543210'],
])('a member (%s) whom the booking names %s has the number %s', (nationality, number, mobileNumberWithoutCC) => {
  const member = { passengerTravelDocumentKey: 'member', documentTypeCode: 'OAFF', number, nationality };
  const passenger = passengerOf('anna', { travelDocuments: [member] });
  expect(travellerForm(passenger).frequentFlyer).toMatchObject({ mobileNumberWithoutCC });
});

it('takes only a passport that holds beyond the journey', () => {
  const passenger = passengerOf('anna');
  const flight = segmentOf('DEL', 'DXB', '2025-03-10T10:00:00', '2025-03-10T13:00:00', { international: true });
  const booking = bookingOf({ passengers: [passenger], journeys: [journeyOf([flight])] });
  const messagesFor = (entries: Partial<TravellerForm>) =>
    checkTraveller(booking, passenger, { ...travellerForm(passenger), ...entries });
  expect(messagesFor({ number: 'Z1234567', expirationDate: '2025-03-10' })).toEqual({
    expirationDate: 'Must be from 11 Mar 2025 to 10 Mar 2045',
  });
  expect(messagesFor({ number: 'Z1234567' })).toEqual({ expirationDate: 'Please enter expiry date' });
  expect(messagesFor({ number: 'Z1234567', expirationDate: '2030-01-01' })).toEqual({});
});

it('takes a name that was booked elsewhere, whatever its letters', () => {
  const anna = passengerOf('anna', { name: { title: 'MR', first: 'José', last: "D'Arcy" } });
  expect(checkIfAllPassengersIsNotFilled({ anna })).toBe(false);
  expect(travellerForm(anna)).toMatchObject({ first: 'Jose', last: 'DArcy' });
});

it('shows of the contact what was typed, else what the booking, the device or the member knows', async () => {
  const { dispatch, getState, inject } = (await startTestApp()).store;
  inject('booking', bookingPageReducer);
  const form = () => selectContactForm(getState());
  const phone = { number: '', countryCode: '971', mobileNumberWithoutCC: '501234567' };
  const priya = { title: 'MS', first: 'Priya', last: 'Sharma' };
  const profile = { ...priya, first: 'Príya' };
  dispatch(updateUserInfo({ name: profile, emailAddresses: [{ email: 'priya@example.com' }], phoneNumbers: [phone] }));
  expect(form()).toMatchObject({ ...priya, mobile: { countryDetails: findCountry('AE') } });

  const earlier = { title: 'MR', first: 'Dev', last: 'Sharma', emailAddress: '', retainDetails: true };
  const customerNumber = '9876500000';
  dispatch(actions.setRetainedContact({ ...earlier, customerNumber, countryDetails: defaultCountryInfo }));
  expect(form()).toMatchObject({ first: 'Dev', emailAddress: 'priya@example.com' });
  expect(form().mobile).toEqual({ countryDetails: defaultCountryInfo, mobileNumberWithoutCC: customerNumber });

  const name = { title: 'MRS', first: 'Rita', last: 'Nair' };
  const P = { name, emailAddress: 'rita@example.com', phoneNumbers: [phone], address: { countryCode: 'IN' } };
  dispatch(actions.updatePassengerContactDetailsLocally({ emailAddress: '' }));
  dispatch(actions.setTravellersBooking(bookingOf({ contacts: { P } })));
  expect(form()).toMatchObject({ ...name, emailAddress: '', mobile: { mobileNumberWithoutCC: '501234567' } });
});
