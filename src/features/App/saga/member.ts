import { call, put, select } from 'typed-redux-saga';
import { closeSession, joinClub, readMember } from '#/api/members';
import { navigation } from '#/platform/navigation';
import { isClubMember } from '#/utils/clubMember';
import { EMPTY } from '#/utils/empty';
import { ErrorItem, errorFrom, reasonFrom } from '#/utils/errorItem';
import { forgetVisit } from '#/utils/forgetVisit';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { selectCurrentUserInfo } from '../model/selectors';

const unknownMember = {
  id: 'no_member',
  title: 'Your details could not be loaded',
  description: 'Please log in again',
};

/** A member whose record can't be read again stays as they are; one who has just come goes on as a guest. */
export function* getCurrentUserInfo() {
  try {
    const { data } = yield* call(readMember);
    const { customerNumber } = yield* select(selectCurrentUserInfo);
    const isAnother = customerNumber && data.customerNumber && customerNumber !== data.customerNumber;
    // A tab that has slept learns of a log-out and the sign-in after it at once.
    if (isAnother) yield* call(forgetMember);
    yield* put(actions.updateUserInfo(data));
  } catch (failure) {
    const known = yield* select(selectCurrentUserInfo);
    yield* put(actions.updateUserInfo(known));
    if (known === EMPTY) yield* put(actions.addError(errorFrom(failure, unknownMember)));
  }
}

/** Leaves nothing of the member to the next person. */
export function* forgetMember(leave = () => navigation.backForGood('/')) {
  forgetVisit();
  yield* put(actions.updateUserInfo(EMPTY));
  yield* put(actions.setSuccessLogout());
  leave();
}

const LOG_OUT_NOTICE = { id: 'user_logout' };

/** Whether a payment may be unfinished: a log-out would lose sight of it. */
export function* mayHavePaid() {
  if ((yield* call(storageUtils.retrieveOrdersAtBank)).length === 0) return false;
  try {
    const { isPaymentUnderWay } = yield* call(() => import('#/features/PrePayment/model/findUnfinishedPayment'));
    return yield* call(isPaymentUnderWay);
  } catch {
    return true;
  }
}

export function* logoutCurrentUser({ data: { isSure } }: ReturnType<typeof actions.logoutCurrentUser>) {
  yield* put(actions.deleteErrorItem(LOG_OUT_NOTICE));
  if (!isSure && (yield* call(mayHavePaid))) {
    yield* put(actions.doubtLogout(true));
    return;
  }
  try {
    const { data } = yield* call(closeSession);
    storageUtils.storeToken(data.token);
    storageUtils.storeUserDetails('');
    yield* put(actions.setUserTokenDetails({ userToken: null, authToken: data.token }));
    yield* put(actions.setSession(data.token));
    yield* call(forgetMember);
    const description = 'You have been successfully logged out.';
    yield* put(actions.addError(new ErrorItem({ ...LOG_OUT_NOTICE, description, action: 'DISMISS' })));
  } catch (failure) {
    yield* put(actions.logoutFailed());
    yield* put(actions.addError(errorFrom(failure, LOG_OUT_NOTICE)));
  }
}

const JOINING_NOTICE = { id: 'profile_createwallet' };

/** Whether an earlier try has worked although its answer was lost: the next one is refused then. */
function* hasJoined() {
  try {
    const { data } = yield* call(readMember);
    if (isClubMember(data)) yield* put(actions.updateUserInfo(data));
    return isClubMember(data);
  } catch {
    return false;
  }
}

export function* enableTarlaClub() {
  yield* put(actions.deleteErrorItem(JOINING_NOTICE));
  yield* put(actions.updateTarlaClubLoader());
  try {
    const { data } = yield* call(joinClub);
    yield* put(actions.updateUserInfo(data));
  } catch (failure) {
    if (yield* hasJoined()) return;
    yield* put(actions.updateTarlaClubLoader({ hideLoader: true }));
    yield* put(actions.addError(reasonFrom(failure, JOINING_NOTICE)));
  }
}
