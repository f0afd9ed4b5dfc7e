import { call, put } from 'typed-redux-saga';
import * as api from '#/api/club';
import { claimPoints, lookUpClaimants } from '#/sagas/claimPoints';
import * as actions from '../model/actions';

export function* getLoyaltyPointTransactions() {
  try {
    const transactions = yield* call(api.listPointTransactions);
    yield* put(actions.setLoyaltyPointTransactions(transactions));
  } catch {
    yield* put(actions.setLoyaltyPointTransactions(null));
  }
}

export function* getClaimedPnrStatusDetails() {
  try {
    const { data } = yield* call(api.listClaims);
    yield* put(actions.setClaimedPnrStatuses(data));
  } catch {
    yield* put(actions.setClaimedPnrStatuses(null));
  }
}

export const getPassengerDetailsByPnr = ({ data }: ReturnType<typeof actions.getPassengerListByPnrRequest>) =>
  lookUpClaimants(data.pnr, actions.setClaimPnrPassengerList);

export const claimPnr = ({ data }: ReturnType<typeof actions.postClaimPnrRequest>) =>
  claimPoints(data.passengerList, actions.updateClaimPnrStatus, actions.clearClaimPnrPassengerList);
