import { call, delay, join, put, race, type SagaGenerator, select, spawn } from 'typed-redux-saga';
import * as api from '#/api/benefits';
import { findOpenBooking } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { thisPage } from '#/platform/navigation';
import type { PaymentRestrictions } from '#/types/payment';
import { choosePaymentMethod } from '../../model/actions';
import type * as actions from '../../model/benefits/actions';
import { setPromoRestrictions } from '../../model/benefits/actions';
import { promoCodeNote } from '../../model/benefits/notes';
import { promoFailure, promoForBank, promoNotRemoved } from '../../model/benefits/rules/benefitMessages';
import { flowOfPayment, isOnTrip } from '../../model/rules/paymentFlow';
import { selectPrePayment, selectSale } from '../../model/selectors';
import type { OpenSale, Sale } from '../../model/types';
import { changeBooking } from './changeBooking';

/** Keeps to the ways of paying that a code allows. */
function* restrict(restrictions: PaymentRestrictions) {
  yield* put(setPromoRestrictions(restrictions));
  const { selectedPaymentMethod } = yield* select(selectPrePayment);
  const isCardNeeded = restrictions.paymentMethodType === 'CARD' && selectedPaymentMethod !== 'saved-cards';
  if (isCardNeeded) yield* put(choosePaymentMethod('credit-debit-cards'));
}

function* askRestrictions(promocode: string): SagaGenerator<PaymentRestrictions> {
  try {
    return (yield* call(api.getAppliedPromoRestrictions, promocode)).data.restrictions;
  } catch {
    return {}; // Every way of paying stays open.
  }
}

/** For a code that was applied before. */
export function* loadPromoRestrictions(promocode: string) {
  yield* put(setPromoRestrictions({}));
  yield* restrict(yield* askRestrictions(promocode));
}

export function* applyPromocode({ data }: ReturnType<typeof actions.applyPromocode>, { booking, flow }: OpenSale) {
  const { promocode } = data;
  const isCheckin = flowOfPayment(flow) === 'webCheckInFlow';
  const isModify = isOnTrip(flow) && !isCheckin;
  let received: PaymentRestrictions | undefined;
  try {
    const changed = yield* changeBooking(booking, async () => {
      const answer = await api.applyPromocode(booking, { promocode, isCheckin, edit: false, isModify });
      received = answer.data.restrictions;
      return undefined;
    });
    const promotionCode = changed.typeOfSale.promotionCode ?? promocode;
    promoCodeNote.keep(changed, promotionCode);
    const restrictions = received ?? (yield* askRestrictions(promotionCode));
    yield* restrict(restrictions);
    if (restrictions.paymentCardIssuer) yield* put(addError(promoForBank(restrictions.paymentCardIssuer)));
  } catch (failure) {
    yield* put(addError(promoFailure(promocode, failure)));
  }
}

export function* removePromocode({ booking, flow }: OpenSale) {
  try {
    yield* changeBooking(booking, async () => {
      await api.removePromocode(booking, isOnTrip(flow));
      return undefined;
    });
    yield* put(setPromoRestrictions(null));
  } catch (failure) {
    yield* put(addError(promoNotRemoved(failure)));
  }
}

function* dropPromocode(sale: Sale | undefined) {
  try {
    const open = sale && (yield* call(findOpenBooking, sale.booking));
    if (open) yield* call(api.removePromocode, open, isOnTrip(sale.flow));
  } catch {
    // The price stays the one with the code.
  }
}

const PATIENCE = 1_000;

/** The way off the page is free, whatever becomes of the booking and its code. */
export function* leaveWithoutPromocode({ data }: ReturnType<typeof actions.leaveWithoutPromocode>) {
  const page = thisPage();
  const removal = yield* spawn(dropPromocode, yield* select(selectSale));
  yield* race([join(removal), delay(PATIENCE)]);
  page.backTo(data.nextPage);
}
