import { createSelector } from 'reselect';
import type { AppState } from '#/features/App/model/appState';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { customerIdOf } from './rules/orderRequest';
import type { Sale } from './types';

/** The pages of the payment show once its state is there. */
export function selectPrePayment({ prePayment }: AppState) {
  if (!prePayment) throw new Error('The payment page brings its own state.');
  return prePayment;
}

/** What is being paid, as soon as it is known. */
export const selectSale = createSelector(
  (state: AppState) => selectPrePayment(state).currentBooking,
  (state: AppState) => selectPrePayment(state).flow,
  (state: AppState) => selectPrePayment(state).convenienceFee.feeAmount,
  (booking, flow, fee): Sale | undefined => (booking.journeys && flow.redirect ? { booking, flow, fee } : undefined),
);

/** Whose saved cards are still to be loaded, by mobile number. */
export function selectMemberWithoutCards(state: AppState) {
  const { phoneNumbers = [] } = selectCurrentUserInfo(state);
  const mobileNumber = phoneNumbers[0]?.mobileNumberWithoutCC;
  if (!selectIsLoggedIn(state) || !mobileNumber) return undefined;
  return customerIdOf(mobileNumber) === selectPrePayment(state).juspayCustomerId ? undefined : mobileNumber;
}
