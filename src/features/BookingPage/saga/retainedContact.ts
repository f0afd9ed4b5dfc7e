import { call, put } from 'typed-redux-saga';
import { knownMember } from '#/sagas/knownMember';
import type { UserInfo } from '#/types/user';
import { EMPTY } from '#/utils/empty';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';

/** Each member has a contact of their own on the device; guests share one. */
export const retainedContactKey = ({ emailAddresses }: UserInfo) =>
  `${emailAddresses?.[0]?.email ?? 'primarycontactdetails'}-retain`;

/** A member who isn't known yet would get the guests' contact, and their ticket would go there. */
export function* fetchRetainedContact() {
  const member = yield* call(knownMember);
  const { value = EMPTY } = yield* call(storageUtils.retrieveRetainDetails, retainedContactKey(member));
  yield* put(actions.setRetainedContact(value));
}
