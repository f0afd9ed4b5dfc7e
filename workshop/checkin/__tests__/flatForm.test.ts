/*
 * Checks the contact rules of the flat form for a traveller who is not the primary passenger. Each
 * case changes a few fields of a copy of the mother's complete entry and compares the full set of
 * messages.
 */
import { reviewEntry } from '#/features/WebCheckIn/model/rules/reviewForm';
import { toBooking } from '../../../backend/domain/bookingRecord';
import { sampleReservations } from '../../../backend/domain/sampleReservations';
import { checkIfContactDetailsAreCorrect, type FlatEntry } from '../flatForm';

const now = new Date('2024-03-05T06:00:00Z');
/**
 * filter returns a list, so destructuring yields undefined when no sample has this locator; the
 * throw then stops the file before a test runs.
 */
const [reservation] = sampleReservations(now).filter(({ recordLocator }) => recordLocator === 'FAMOPN');
if (!reservation) throw new Error('The family is gone');
const booking = toBooking(reservation, now);
const mother = booking.passengers[booking.primaryPassengerKey];
if (!mother) throw new Error('The mother is gone');

/**
 * The fields after the spread replace what reviewEntry filled in. The address has 24 characters,
 * above the minimum of 15.
 */
const complete: FlatEntry = {
  ...reviewEntry(booking, '', mother),
  dial_code: '+91',
  mobileNumberWithoutCC: '9876543210',
  emailAddress: 'priya@example.com',
  isChildPassenger: false,
  address: '12 Beach Road, Calangute',
  pincode: '403516',
};
/**
 * The trailing space belongs to the message, and toEqual compares it exactly.
 */
const duplicate = { mobileNumberWithoutCC: 'Duplicate Number ' };

test.each<[string, Partial<FlatEntry>, object]>([
  ['a number of their own', { mobileNumberWithoutCC: '9876543211' }, {}],
  ["another's number", {}, duplicate],
  ["a guardian's number", { isChildPassenger: true }, {}],
  ['no email address', { isChildPassenger: true, emailAddress: '' }, {}],
  [
    'a wrong email address',
    { isChildPassenger: true, emailAddress: 'dev@' },
    { emailAddress: 'Enter valid email address' },
  ],
  [
    'a short address and PIN code',
    { isChildPassenger: true, address: `Goa${' '.repeat(20)}`, pincode: '4035' },
    { address: 'Enter the full valid address', pincode: 'Enter valid pincode' },
  ],
])('a fellow traveller with %s', (_, change, messages) => {
  // Without a change both entries share one number, which is why an empty change yields the
  // duplicate message.
  const entries = { [booking.primaryPassengerKey]: complete, other: { ...complete, ...change } };
  expect(checkIfContactDetailsAreCorrect(booking, entries, 'other')).toEqual(messages);
});
