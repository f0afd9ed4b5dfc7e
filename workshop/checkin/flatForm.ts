/*
 * Builds and checks the entries of a check-in form that has one entry per passenger. flatEntry
 * extends the shared review entry with an address and a PIN code, and
 * checkIfContactDetailsAreCorrect turns an entry into messages by field, looking at the other
 * entries for a repeated number. duplicateNotice then reads those messages and gives false unless
 * the number was found to be a duplicate.
 */
import {
  addressOf,
  checkContact,
  type ReviewEntry,
  type ReviewMessages,
  reviewEntry,
} from '#/features/WebCheckIn/model/rules/reviewForm';
import type { Booking, Passenger } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { SECOND } from '#/utils/durations';
import { notice } from '#/utils/errorItem';
import { validations } from '#/utils/validations';

const MINIMUM_ADDRESS_LENGTH = 15;
/**
 * Serves as a marker as well as a text: duplicateNotice recognises a duplicate by comparing the
 * message with this constant.
 */
const DUPLICATE = 'Duplicate Number ';

/** An entry of the form from before, which is filled in once for all journeys. */
export interface FlatEntry extends ReviewEntry {
  /** Is reached by a guardian's number. */
  readonly isChildPassenger: boolean;
  readonly address: string;
  readonly pincode: string;
}

export interface FlatMessages extends ReviewMessages {
  readonly address?: string;
  readonly pincode?: string;
}

export function flatEntry(booking: Booking, journeyKey: string, passenger: Passenger): FlatEntry {
  const { text, postalCode } = addressOf(passenger, journeyKey);
  return {
    ...reviewEntry(booking, journeyKey, passenger),
    isChildPassenger: passenger.passengerTypeCode === 'CHD',
    address: text,
    pincode: postalCode,
  };
}

/** Whether another grown-up has this number. */
const checkIfNumberIsDuplicated = (entries: ByKey<FlatEntry>, passengerKey: string, number: string) =>
  Object.entries(entries).some(
    ([key, other]) => key !== passengerKey && !other?.isChildPassenger && other?.mobileNumberWithoutCC === number,
  );

/** Empty where all is well. Only the primary passenger needs an email address. */
export function checkIfContactDetailsAreCorrect(
  { primaryPassengerKey }: Booking,
  entries: ByKey<FlatEntry>,
  passengerKey: string,
): FlatMessages {
  const entry = entries[passengerKey];
  if (!entry) return {};
  // The email message is split off, so a wrong address alone does not prevent the search for
  // duplicates.
  const { emailAddress, ...reached } = checkContact(entry);
  // The search runs only when the other contact checks left no message. Children are exempt on
  // both sides: their own number is not searched for, and a grown-up may share a number with a
  // child.
  const isDuplicated =
    Object.keys(reached).length === 0 &&
    !entry.isChildPassenger &&
    checkIfNumberIsDuplicated(entries, passengerKey, entry.mobileNumberWithoutCC);
  const needsEmail = passengerKey === primaryPassengerKey || entry.emailAddress !== '';
  // A condition that is false spreads nothing, so a field without a fault gets no key. The address
  // is measured after trimming: 14 characters fail, 15 pass.
  return {
    ...reached,
    ...(isDuplicated && { mobileNumberWithoutCC: DUPLICATE }),
    ...(entry.address.trim().length < MINIMUM_ADDRESS_LENGTH && { address: 'Enter the full valid address' }),
    ...(needsEmail && emailAddress && { emailAddress }),
    ...(!validations.isPinCodeValid(entry.pincode) && { pincode: 'Enter valid pincode' }),
  };
}

/** Names who has another's number. */
export const duplicateNotice = ({ name }: Passenger, { mobileNumberWithoutCC }: FlatMessages) =>
  mobileNumberWithoutCC === DUPLICATE &&
  notice('', `Duplicate  numbers at ${name?.first} ${name?.last}`, { duration: 6 * SECOND });
