/*
 * Saves a changed primary contact. The wanted change is first laid over the contact of the current
 * trip, then sent through `bookChange`, and success and failure are both told through `addError`.
 */
import { takeLeading } from 'typed-redux-saga';
import { updateAndCommitPrimaryContact } from '#/api/tripChanges';
import { addError } from '#/features/App/model/actions';
import { bookChange } from '#/sagas/sendChange';
import { tripChange } from '#/sagas/tripChange';
import type { PrimaryContact } from '#/types/booking';
import type { ContactChange } from '#/types/travellers';
import { ErrorItem, notice, tripChanged } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { UPDATE_PRIMARY_CONTACT } from '../model/constants';
import { withChanges } from './contactEntries';

const done = notice('primary_contact_update_updated_success', 'Booking contact details updated successfully', {
  status: 200,
  duration: 6000,
});

const failed = notice('primary_contact_update_error', 'Please try again after some time.', {
  title: 'Failed to update primary contact details.',
});

/**
 * Compares only the e-mail and the first number without its country code; a missing contact never
 * matches.
 */
const holds = (contact: PrimaryContact | undefined, { emailAddress, phoneNumbers: [phone] }: ContactChange) =>
  contact?.emailAddress === emailAddress &&
  contact.phoneNumbers[0]?.mobileNumberWithoutCC === phone?.mobileNumberWithoutCC;

const updatePrimaryContact = tripChange({
  *make(trip, wanted: ContactChange, shown) {
    // If the trip has no primary contact now, the wanted one serves as the base.
    const { P: current = wanted } = trip.contacts;
    // If only the e-mail was changed here while the number changed elsewhere, the merged contact
    // carries that other number and the check below throws.
    const contact = withChanges(current, shown.contacts.P ?? current, wanted);
    // The code has proven the number that the page showed.
    if (contact.phoneNumbers[0]?.number !== wanted.phoneNumbers[0]?.number) throw tripChanged;
    const changed = yield* bookChange(
      trip,
      () => updateAndCommitPrimaryContact(trip, contact),
      ({ contacts }) => holds(contacts.P, contact),
    );
    return { trip: changed, tell: () => addError(done) };
  },
  // An `ErrorItem` keeps its own message; anything else gets the general one.
  failed: (failure) => addError(failure instanceof ErrorItem ? failure : failed),
  done: actions.primaryContactDone,
});

/**
 * While one update runs, `takeLeading` ignores further requests.
 */
export function* changesContacts() {
  yield* takeLeading(UPDATE_PRIMARY_CONTACT, updatePrimaryContact);
}
