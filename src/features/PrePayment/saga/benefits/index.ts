import { actionChannel, call, flush, put, select, take } from 'typed-redux-saga';
import { readChanged } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { errorFrom } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { setLoading } from '../../model/actions';
import { endBenefit } from '../../model/benefits/actions';
import * as types from '../../model/benefits/constants';
import type { PaymentAction } from '../../model/paymentAction';
import { paymentUnderWay } from '../../model/rules/messages';
import { selectSale } from '../../model/selectors';
import type { LoadingFlag, OpenSale, PressedSale } from '../../model/types';
import { oneAtATime } from '../oneAtATime';
import { openAsShown } from '../openAsShown';
import { prepareOrder, updateOrder } from '../order';
import { pressedSale } from '../pressedSale';
import { getPnrCredit, redeemPnrCredit } from './credit';
import { addGiftCard, balanceEnquiryGiftCard, removeGiftCard } from './giftCards';
import { redeemPoints } from './points';
import { applyPromocode, removePromocode } from './promoCodes';
import { applyVoucher, deleteVoucher } from './vouchers';

function* redeem(press: PaymentAction, sale: OpenSale) {
  switch (press.type) {
    case types.APPLY_VOUCHER:
      return yield* applyVoucher(press, sale);
    case types.DELETE_VOUCHER:
      return yield* deleteVoucher(press, sale);
    case types.APPLY_PROMOCODE:
      return yield* applyPromocode(press, sale);
    case types.REMOVE_PROMOCODE:
      return yield* removePromocode(sale);
    case types.VERIFY_OTP:
      return yield* redeemPoints(press, sale);
    case types.BALANCE_ENQUIRY_GIFTCARD:
      return yield* balanceEnquiryGiftCard(press, sale);
    case types.ADD_GIFTCARD:
      return yield* addGiftCard(press, sale);
    case types.REMOVE_GIFTCARD:
      return yield* removeGiftCard(press, sale);
    case types.GET_PNR_CREDIT:
      return yield* getPnrCredit(press, sale);
    case types.REDEEM_PNR_CREDIT:
      return yield* redeemPnrCredit(press, sale);
  }
}

/** The order follows the price. Where that fails, Pay brings them together. */
function* updateJuspayOrder({ booking: before, page }: OpenSale) {
  const shown = yield* select(selectSale);
  if (!shown || shown.booking.breakdown.balanceDue === before.breakdown.balanceDue) return;
  if (shown.booking.breakdown.balanceDue <= 0) return;
  try {
    const sale = { ...shown, page, booking: yield* call(readChanged, before) };
    const order = yield* call(storageUtils.retrieveJuspayOrderId);
    // Without the fee, a new order takes its place.
    if (order.orderId && !order.isHandedOver && sale.fee !== undefined)
      yield* call(storageUtils.setJuspayOrderId, yield* updateOrder(sale, order));
    yield* call(prepareOrder, sale);
  } catch {
    // The order stays as it is for now.
  }
}

/** What names the loader. */
const loadingFlags: Readonly<Partial<Record<string, LoadingFlag>>> = {
  [types.APPLY_PROMOCODE]: 'applyPromocode',
  [types.REMOVE_PROMOCODE]: 'removePromocode',
  [types.DELETE_VOUCHER]: 'deleteVoucherPayment',
};

function* answer(press: PaymentAction, sale: PressedSale) {
  const flag = loadingFlags[press.type];
  if (flag) yield* put(setLoading(flag, true));
  try {
    const open = yield* call(openAsShown, sale);
    if (open) {
      yield* call(redeem, press, open);
      yield* call(updateJuspayOrder, open);
    }
  } catch (failure) {
    yield* put(addError(errorFrom(failure)));
  }
  if (flag) yield* put(setLoading(flag, false));
}

const isSame = (one: PaymentAction, other?: PaymentAction) => JSON.stringify(one) === JSON.stringify(other);

/**
 * One press after the other: each answer brings the whole booking, and a late one would bring back an old price. What
 * is pressed again before its answer has come is meant once.
 */
export function* redeemInTurn() {
  const presses = yield* actionChannel<PaymentAction>([...types.BENEFIT_PRESSES]);
  const waiting: PaymentAction[] = [];
  while (true) {
    const press = waiting.shift() ?? (yield* take(presses));
    const sale = yield* pressedSale();
    if (sale && !(yield* oneAtATime(answer, press, sale))) yield* put(addError(paymentUnderWay));
    yield* put(endBenefit());
    waiting.push(...(yield* flush(presses)));
    while (isSame(press, waiting[0])) {
      waiting.shift();
      yield* put(endBenefit());
    }
  }
}
