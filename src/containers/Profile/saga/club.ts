/*
 * Loads the member's point transactions and claims, finds the passengers of a booking and claims
 * points for them. Each saga turns an answer into actions for the store and catches failed calls
 * itself, since an uncaught error in a forked worker would also end the saga that started it.
 */
import { call, put } from 'typed-redux-saga';
import * as api from '#/api/club';
import { addError, getCurrentUserInfo } from '#/containers/App/model/actions';
import { ErrorItem, errorFrom, isRefusal, NO_ANSWER } from '#/utils/errorItem';
import * as actions from '../model/actions';

export function* getLoyaltyPointTransactions() {
  try {
    const transactions = yield* call(api.listPointTransactions);
    yield* put(actions.setLoyaltyPointTransactions(transactions ?? []));
  } catch {
    // Null tells a failed request apart from an empty list, which is what a member without
    // transactions gets.
    yield* put(actions.setLoyaltyPointTransactions(null));
  }
}

export function* getClaimedPnrStatusDetails() {
  try {
    const answer = yield* call(api.listClaims);
    yield* put(actions.setClaimedPnrStatuses(answer?.data ?? []));
  } catch {
    yield* put(actions.setClaimedPnrStatuses(null));
  }
}

const notFound = new ErrorItem({
  id: 'loyalty_get_passengers_pnr_failure',
  status: 400,
  title: 'PNR not found',
  description: 'Please verify the PNR and try again',
  action: 'DISMISS',
  duration: 5000,
});

/** A cancelled booking has nobody to claim for, which is as good as none. */
export function* getPassengerDetailsByPnr({ data: { pnr } }: ReturnType<typeof actions.getPassengerListByPnrRequest>) {
  try {
    // A missing answer counts as an empty list. The list is stored either way, and the error is
    // added only when it has no passengers.
    const passengers = (yield* call(api.listClaimPassengers, pnr)) ?? [];
    yield* put(actions.setClaimPnrPassengerList(passengers));
    if (!passengers.length) yield* put(addError(notFound));
  } catch (failure) {
    // Empties the list first, so that passengers of an earlier look-up don't stay beside the
    // error. A refusal is told as a PNR that wasn't found; other failures keep their own error.
    yield* put(actions.setClaimPnrPassengerList([]));
    yield* put(addError(isRefusal(failure) ? notFound : errorFrom(failure, NO_ANSWER)));
  }
}

/** After a failure the passengers stay for another try. */
export function* claimPnr({ data: { passengerList } }: ReturnType<typeof actions.postClaimPnrRequest>) {
  try {
    // An answer without codeArr still counts as a success, with no codes. The member is fetched
    // again last, because a claim may change the points.
    const { codeArr = [] } = yield* call(api.claimPoints, passengerList);
    yield* put(actions.updateClaimPnrStatus(codeArr));
    yield* put(actions.clearClaimPnrPassengerList());
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    yield* put(actions.updateClaimPnrStatus());
    yield* put(addError(errorFrom(failure, isRefusal(failure) ? {} : NO_ANSWER)));
  }
}
