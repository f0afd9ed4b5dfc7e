import { call, put, select, takeLeading } from 'typed-redux-saga';
import { updateAndCommitPrimaryContact } from '#/api/tripChanges';
import { addError } from '#/features/App/model/actions';
import { openForChange } from '#/sagas/openForChange';
import { bookChange } from '#/sagas/sendChange';
import { showChanged } from '#/sagas/showChanged';
import { toTheEnd } from '#/sagas/toTheEnd';
import type { PrimaryContact } from '#/types/booking';
import type { ContactChange } from '#/types/travellers';
import { ErrorItem, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { UPDATE_PRIMARY_CONTACT } from '../model/constants';
import { selectBookingByPNR } from '../model/selectors';

const done = notice('primary_contact_update_updated_success', 'Booking contact details updated successfully', {
  status: 200,
  duration: 6000,
});

const failed = notice('primary_contact_update_error', 'Please try again after some time.', {
  title: 'Failed to update primary contact details.',
});

const holds = (contact: PrimaryContact | undefined, { emailAddress, phoneNumbers: [phone] }: ContactChange) =>
  contact?.emailAddress === emailAddress &&
  contact.phoneNumbers[0]?.mobileNumberWithoutCC === phone?.mobileNumberWithoutCC;

function* updatePrimaryContact({ data: contact }: ReturnType<typeof actions.updatePrimaryContact>) {
  const shown = yield* select(selectBookingByPNR);
  if (!shown.journeys) return;
  try {
    const trip = yield* call(openForChange, shown);
    const changed = yield* bookChange(
      trip,
      () => updateAndCommitPrimaryContact(trip, contact),
      ({ contacts }) => holds(contacts.P, contact),
    );
    yield* showChanged(changed);
    yield* put(addError(done));
  } catch (failure) {
    yield* put(addError(failure instanceof ErrorItem ? failure : failed));
  }
  yield* put(actions.primaryContactDone());
}

export function* changesContacts() {
  yield* takeLeading(UPDATE_PRIMARY_CONTACT, toTheEnd(updatePrimaryContact));
}
