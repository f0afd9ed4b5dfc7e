import type { Action } from 'redux';
import { call, put } from 'typed-redux-saga';
import * as api from '#/api/club';
import { addError, getCurrentUserInfo } from '#/features/App/model/actions';
import type { ClaimPnrPassenger, ClaimResult } from '#/types/club';
import { isExplained, notice, reasonFrom } from '#/utils/errorItem';

const notFound = notice('loyalty_get_passengers_pnr_failure', 'Please verify the PNR and try again', {
  title: 'PNR not found',
});

/** A cancelled booking has nobody to claim for, which is as good as none. */
export function* lookUpClaimants(pnr: string, show: (passengers: readonly ClaimPnrPassenger[]) => Action) {
  try {
    const passengers = (yield* call(api.listClaimPassengers, pnr)) ?? [];
    yield* put(show(passengers));
    if (!passengers.length) yield* put(addError(notFound));
  } catch (failure) {
    yield* put(show([]));
    yield* put(addError(isExplained(failure) ? notFound : reasonFrom(failure)));
  }
}

/** After a failure the passengers stay for another try: `show` gets no result then. */
export function* claimPoints(
  passengerList: readonly ClaimPnrPassenger[],
  show: (results?: readonly ClaimResult[]) => Action,
  clearPassengers: () => Action,
) {
  try {
    const { codeArr } = yield* call(api.claimPoints, passengerList);
    yield* put(show(codeArr));
    yield* put(clearPassengers());
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    yield* put(show());
    yield* put(addError(reasonFrom(failure)));
  }
}
