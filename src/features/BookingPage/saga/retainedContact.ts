import { call, put, select } from 'typed-redux-saga';
import { selectApp } from '#/features/App/model/selectors';
import type { UserInfo } from '#/types/user';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';

/** Each member has a contact of their own on the device; guests share one. */
export const retainedContactKey = ({ emailAddresses }: UserInfo) =>
  `${emailAddresses?.[0]?.email ?? 'primarycontactdetails'}-retain`;

export function* fetchRetainedContact() {
  const { currentUserInfo } = yield* select(selectApp);
  const { value } = yield* call(storageUtils.retrieveRetainDetails, retainedContactKey(currentUserInfo));
  if (value) yield* put(actions.setRetainedContact(value));
}
