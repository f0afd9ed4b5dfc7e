import { call, put, select } from 'typed-redux-saga';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { knownMember } from '#/sagas/knownMember';
import { EMPTY } from '#/utils/empty';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';

/**
 * Each member has a contact of their own on the device, told apart by their e-mail address; without one they have none.
 * Guests share one. Who isn't known yet would get it, and their ticket would go there.
 */
export function* findRetainedContactKey() {
  const { emailAddresses } = yield* call(knownMember);
  const owner = (yield* select(selectIsLoggedIn)) ? emailAddresses?.[0]?.email : 'primarycontactdetails';
  return owner && (`${owner}-retain` as const);
}

export function* fetchRetainedContact() {
  const key = yield* call(findRetainedContactKey);
  const kept = key ? yield* call(storageUtils.retrieveRetainDetails, key) : undefined;
  yield* put(actions.setRetainedContact(kept?.value ?? EMPTY));
}
