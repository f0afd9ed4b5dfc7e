/*
 * Pays for the open booking with the credit of another PNR. `getPnrCredit` has to come first: it
 * puts the balance into the store, where `redeemPnrCredit` finds it. What fails on the way is
 * shown as an error and not thrown on to the caller.
 */
import { call, put, select } from 'typed-redux-saga';
import * as api from '#/api/benefits';
import { addError } from '#/features/App/model/actions';
import { roundToCents } from '#/utils/booking/charges';
import { storageUtils } from '#/utils/storageUtils';
import type * as actions from '../../model/benefits/actions';
import { setPnrCredit } from '../../model/benefits/actions';
import { creditNote } from '../../model/benefits/notes';
import { creditFailure, creditNotFound, noCredit } from '../../model/benefits/rules/benefitMessages';
import { redeemable, takenFrom } from '../../model/benefits/rules/benefits';
import { selectPrePayment } from '../../model/selectors';
import type { OpenSale } from '../../model/types';
import { loadFee } from '../fee';
import { changeBooking } from './changeBooking';

export function* getPnrCredit({ data: { pnr } }: ReturnType<typeof actions.getPnrCredit>, { booking }: OpenSale) {
  try {
    const { data: balanceInfo } = yield* call(api.getPnrCredit, pnr, booking.currencyCode);
    // A credit with nothing left is not stored, so there is nothing to redeem from it.
    yield* put(balanceInfo.amount > 0 ? setPnrCredit({ pnr, balanceInfo }) : addError(noCredit));
  } catch (failure) {
    yield* put(addError(creditNotFound(failure)));
  }
}

export function* redeemPnrCredit({ data }: ReturnType<typeof actions.redeemPnrCredit>, { booking }: OpenSale) {
  const { pnrCredit } = yield* select(selectPrePayment);
  if (!pnrCredit) return;
  const { pnr, balanceInfo } = pnrCredit;
  const { exchangeRate } = balanceInfo.currencyConversionData;
  // Whatever was asked for, no more than the redeemable part is wanted.
  const wanted = Math.min(data.amount, redeemable(booking, balanceInfo.amount, exchangeRate));
  const amount = takenFrom(booking, balanceInfo.amount, wanted, exchangeRate);
  try {
    const member = yield* call(storageUtils.retrieveUserDetails);
    // A lost answer doesn't always end in the `catch`: if the booking read afterwards shows the
    // benefit, the steps below run as after a success.
    const paidBooking = yield* changeBooking(booking, async () => {
      const { bookingData } = await api.redeemPnrCredit(
        booking,
        {
          amount: amount.toFixed(2),
          totalAmount: balanceInfo.amount,
          recordLocator: pnr,
          currencyCode: balanceInfo.currencyCode,
        },
        member,
      );
      return bookingData;
    });
    // The rest is worked out here and not asked for again. Rounding removes what floating point
    // adds: 0.3 - 0.1 would leave 0.19999999999999998.
    const left = { pnr, balanceInfo: { ...balanceInfo, amount: roundToCents(balanceInfo.amount - amount) } };
    yield* put(setPnrCredit(left));
    creditNote.keep(paidBooking, left);
    yield* call(loadFee, booking);
  } catch (failure) {
    yield* put(addError(creditFailure(failure)));
  }
}
