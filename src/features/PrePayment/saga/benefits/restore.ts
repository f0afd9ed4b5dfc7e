import { all, call, put } from 'typed-redux-saga';
import type { Booking } from '#/types/booking';
import { setGiftCardInfo, setLoyaltyPoints, setPnrCredit } from '../../model/benefits/actions';
import { creditNote, giftCardsNote, pointsNote, promoCodeNote } from '../../model/benefits/notes';
import { isPaidBefore, pendingBenefits } from '../../model/benefits/rules/benefits';
import { giftCardsOn } from '../../model/benefits/rules/giftCards';
import { voucherOn } from '../../model/benefits/rules/vouchers';
import { loadPromoRestrictions } from './promoCodes';
import { showVoucher } from './vouchers';

function* restoreGiftCards(booking: Booking) {
  const known = (yield* call(giftCardsNote.find, booking)) ?? [];
  const redeemed = giftCardsOn(booking, known).flatMap(({ card }) => card ?? []);
  yield* put(setGiftCardInfo({ redeemed }));
}

function* restoreCredit(booking: Booking) {
  const known = yield* call(creditNote.find, booking);
  if (known && pendingBenefits(booking, 'CF').length > 0) yield* put(setPnrCredit(known));
}

function* restorePoints(booking: Booking) {
  const points = yield* call(pointsNote.find, booking);
  if (points && pendingBenefits(booking, 'TL').length > 0) yield* put(setLoyaltyPoints(points));
}

/** What a code has paid for is done: it binds a later payment only where it was applied for that one, too. */
function* restorePromoCode(booking: Booking) {
  const { promotionCode } = booking.typeOfSale;
  const isOwn = !isPaidBefore(booking) || (yield* call(promoCodeNote.find, booking)) === promotionCode;
  if (promotionCode && isOwn) yield* call(loadPromoRestrictions, promotionCode);
}

/** The booking tells what it is paid with. The tab adds what a booking doesn't hold. */
export function* restoreBenefits(booking: Booking) {
  const voucher = voucherOn(booking);
  yield* all([
    call(restoreGiftCards, booking),
    call(restoreCredit, booking),
    call(restorePoints, booking),
    ...(voucher ? [call(showVoucher, voucher.code)] : []),
    call(restorePromoCode, booking),
  ]);
}
