import { actionChannel, call, put, select, take } from 'typed-redux-saga';
import { editOrder } from '#/api/payments';
import { storageUtils } from '#/utils/storageUtils';
import { setLoading } from '../../model/actions';
import { endBenefit } from '../../model/benefits/actions';
import * as types from '../../model/benefits/constants';
import type { PaymentAction } from '../../model/paymentAction';
import { orderCurrency } from '../../model/rules/orderRequest';
import { selectSale } from '../../model/selectors';
import type { LoadingFlag, Sale } from '../../model/types';
import { alone } from '../alone';
import { orderFor, selectUnsupportedCurrency } from '../order';
import { getPnrCredit, redeemPnrCredit } from './credit';
import { addGiftCard, balanceEnquiryGiftCard, removeGiftCard } from './giftCards';
import { redeemPoints } from './points';
import { applyPromocode, removePromocode } from './promoCodes';
import { applyVoucher, deleteVoucher } from './vouchers';

function* redeem(press: PaymentAction, sale: Sale) {
  switch (press.type) {
    case types.APPLY_VOUCHER:
      return yield* applyVoucher(press, sale);
    case types.DELETE_VOUCHER:
      return yield* deleteVoucher(press, sale);
    case types.APPLY_PROMOCODE:
      return yield* applyPromocode(press, sale);
    case types.REMOVE_PROMOCODE:
      return yield* removePromocode(press, sale);
    case types.VERIFY_OTP:
      return yield* redeemPoints(press, sale);
    case types.BALANCE_ENQUIRY_GIFTCARD:
      return yield* balanceEnquiryGiftCard(press);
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
function* updateJuspayOrder({ breakdown }: Sale['booking']) {
  const sale = yield* select(selectSale);
  if (!sale || sale.booking.breakdown.balanceDue === breakdown.balanceDue) return;
  const amount = sale.booking.breakdown.balanceDue;
  if (amount <= 0) return;
  try {
    const { orderId, isHandedOver } = yield* call(storageUtils.retrieveJuspayOrderId);
    const currency = orderCurrency(sale.booking, yield* selectUnsupportedCurrency());
    if (orderId && !isHandedOver) yield* call(editOrder, { orderId, amount, currency });
    yield* call(orderFor, sale);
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

function* answer(press: PaymentAction, sale: Sale) {
  const flag = loadingFlags[press.type];
  if (flag) yield* put(setLoading(flag, true));
  yield* call(redeem, press, sale);
  yield* call(updateJuspayOrder, sale.booking);
  if (flag) yield* put(setLoading(flag, false));
}

/** One press after the other: each answer brings the whole booking, and a late one would bring back an old price. */
export function* redeemInTurn() {
  const presses = yield* actionChannel<PaymentAction>([...types.BENEFIT_PRESSES]);
  while (true) {
    const press = yield* take(presses);
    const sale = yield* select(selectSale);
    if (sale) yield* alone(answer, press, sale);
    yield* put(endBenefit());
  }
}
