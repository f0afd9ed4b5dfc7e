import { call, put } from 'typed-redux-saga';
import * as api from '#/api/benefits';
import { addError, getCurrentUserInfo } from '#/features/App/model/actions';
import { errorFrom } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import type * as actions from '../../model/benefits/actions';
import { setVoucherRestrictions, setVoucherStatus } from '../../model/benefits/actions';
import { voucherNotRemoved } from '../../model/benefits/rules/benefitMessages';
import { flowOfPayment } from '../../model/rules/paymentFlow';
import { prePaymentTexts } from '../../model/texts';
import type { OpenSale } from '../../model/types';
import { changeBooking } from './changeBooking';

const { voucherApplied } = prePaymentTexts.voucher;

export function* showVoucher(referenceCode: string) {
  yield* put(setVoucherStatus({ text: voucherApplied, type: 'success', referenceCode }));
  try {
    yield* put(setVoucherRestrictions(yield* call(api.getVoucherRestrictions, referenceCode)));
  } catch {
    // Every way of paying stays open.
  }
}

export function* applyVoucher({ data }: ReturnType<typeof actions.applyVoucher>, { booking, flow }: OpenSale) {
  const { referenceCode } = data;
  try {
    yield* changeBooking(
      booking,
      async () => (await api.applyVoucher(booking, referenceCode, flowOfPayment(flow))).data,
    );
    storageUtils.storeSpentBalance(true);
    yield* call(showVoucher, referenceCode);
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    yield* put(setVoucherStatus({ text: errorFrom(failure).description ?? '', type: 'error' }));
  }
}

export function* deleteVoucher({ data }: ReturnType<typeof actions.deleteVoucher>, { booking }: OpenSale) {
  try {
    yield* changeBooking(booking, async () => {
      await api.deleteVoucherPayment(booking, data.appliedVoucherNumber);
      return undefined;
    });
    yield* put(setVoucherStatus({ text: '', type: '' }));
    yield* put(setVoucherRestrictions(null));
    yield* put(getCurrentUserInfo());
  } catch (failure) {
    yield* put(addError(voucherNotRemoved(failure)));
  }
}
