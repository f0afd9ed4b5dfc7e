import type { CheckinSelection } from '#/types/checkin';
import { toBooking } from '../../../../backend/domain/bookingRecord';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';
import { selectionOf } from '../model/rules/picks';
import { checkEntry, contactsRequest, entryKeyOf, reviewEntry, type TypedEntry } from '../model/rules/reviewForm';

const now = new Date('2024-03-05T06:00:00Z');

function open(pnr: string) {
  const reservation = sampleReservations(now).find(({ recordLocator }) => recordLocator === pnr);
  if (!reservation) throw new Error(`No booking ${pnr}`);
  const booking = toBooking(reservation, now);
  const [journey] = booking.journeys;
  const mother = booking.passengers.passenger1;
  if (!journey || !mother) throw new Error(`Nobody flies with ${pnr}`);
  return { booking, journey, mother };
}

const passport = { number: 'Z1234567', dateOfBirth: '1990-03-01', expirationDate: '2030-01-01' };
const complete: TypedEntry = { passport, infantPassport: { ...passport, dateOfBirth: '2023-05-20' } };
const wrongNumber = { passport: { number: 'Enter a valid passport number' } };

test.each<[string, string, TypedEntry, object]>([
  ['a complete entry', 'GULFAM', complete, {}],
  ['no passport at home', 'FAMOPN', {}, {}],
  ['a hyphen in the passport', 'GULFAM', { ...complete, passport: { ...passport, number: 'AB-12345' } }, wrongNumber],
  ['a short passport number', 'GULFAM', { ...complete, passport: { ...passport, number: 'Z12345' } }, wrongNumber],
  [
    'a passport that has run out, of a child',
    'GULFAM',
    { ...complete, passport: { ...passport, dateOfBirth: '2017-02-11', expirationDate: '2024-03-01' } },
    {
      passport: {
        dateOfBirth: 'Must be from 6 Mar 1924 to 5 Mar 2012',
        expirationDate: 'Must be from 15 Mar 2024 to 14 Mar 2044',
      },
    },
  ],
  [
    'an infant without a birthday',
    'GULFAM',
    { ...complete, infantPassport: { ...passport, dateOfBirth: '' } },
    { infantPassport: { dateOfBirth: 'Enter a valid date of birth' } },
  ],
  [
    'neither address nor number',
    'FAMOPN',
    { emailAddress: '', dial_code: '+', mobileNumberWithoutCC: '' },
    {
      emailAddress: 'Enter valid email address',
      dial_code: 'Invalid code',
      mobileNumberWithoutCC: 'Please enter a valid mobile number',
    },
  ],
])('%s', (_, pnr, typed, messages) => {
  const { booking, journey, mother } = open(pnr);
  expect(checkEntry(booking, mother, reviewEntry(booking, journey.journeyKey, mother, typed))).toEqual(messages);
});

test('only those who check in are saved, with what was typed for this journey', () => {
  const { booking, journey } = open('GULFAM');
  const { journeyKey } = journey;
  const [selection] = selectionOf(booking, { [journeyKey]: ['passenger1'] });
  const typed = { [entryKeyOf(booking, journeyKey, 'passenger1')]: complete };
  const { contactDetails } = contactsRequest(booking, selection as CheckinSelection, typed);
  expect(Object.keys(contactDetails)).toEqual(['passenger1']);
  expect(contactDetails.passenger1).toMatchObject({
    emailAddress: booking.contacts.P?.emailAddress,
    travelDocuments: { documentTypeCode: 'P', number: 'Z1234567', nationality: 'IN', name: { first: 'Priya' } },
    infantTravelDocuments: { expirationDate: '2030-01-01T00:00:00.000Z', name: { first: 'Veer' } },
  });
});
