import { all, call, put } from 'typed-redux-saga';
import type { Booking } from '#/types/booking';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { setGiftCardInfo, setLoyaltyPoints, setPnrCredit } from '../../model/benefits/actions';
import { pendingBenefits } from '../../model/benefits/rules/benefits';
import { giftCardsOn } from '../../model/benefits/rules/giftCards';
import { voucherOn } from '../../model/benefits/rules/vouchers';
import type { PnrCredit, RedeemedGiftCard } from '../../model/benefits/types';
import { LOYALTY_POINTS_STORAGE_CONSTANT } from '../../model/constants';
import { loadPromoRestrictions } from './promoCodes';
import { showVoucher } from './vouchers';

function* restoreVoucher(booking: Booking) {
  const code = yield* call(storageUtils.fetchLocallyAddedVoucherKey);
  if (code && voucherOn(booking)?.code === code) yield* call(showVoucher, code);
}

function* restoreGiftCards(booking: Booking) {
  const known = (yield* call(storageUtils.retrieveGCInfo<RedeemedGiftCard>)) ?? [];
  const redeemed = giftCardsOn(booking, known).flatMap(({ card }) => card ?? []);
  yield* put(setGiftCardInfo({ redeemed }));
}

function* restoreCredit(booking: Booking) {
  const known = yield* call(storageUtils.retrieveCSInfo<PnrCredit>);
  if (known && pendingBenefits(booking, 'CF').length > 0) yield* put(setPnrCredit(known));
}

function* restorePoints(booking: Booking) {
  const points = yield* call(() => storage.load<number>(LOYALTY_POINTS_STORAGE_CONSTANT).catch(() => 0));
  if (points && pendingBenefits(booking, 'TL').length > 0) yield* put(setLoyaltyPoints(points));
}

/** The booking tells what it is paid with. The device adds what a booking doesn't hold. */
export function* restoreBenefits(booking: Booking) {
  const { promotionCode } = booking.typeOfSale;
  yield* all([
    call(restoreVoucher, booking),
    call(restoreGiftCards, booking),
    call(restoreCredit, booking),
    call(restorePoints, booking),
    ...(promotionCode ? [call(loadPromoRestrictions, promotionCode)] : []),
  ]);
}
