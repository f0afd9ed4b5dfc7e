/*
 * Checks the balance of gift cards, pays with them and takes them back. A checked card waits in
 * `checked`; `addGiftCard` accepts only that one and moves it to the end of `redeemed`, with what
 * it paid. Requests name a card by its position in that list, so its order has to be kept.
 * Failures are shown as errors.
 */
import { call, put, select } from 'typed-redux-saga';
import * as api from '#/api/benefits';
import { addError } from '#/features/App/model/actions';
import type { Booking } from '#/types/booking';
import { roundToCents } from '#/utils/booking/charges';
import type * as actions from '../../model/benefits/actions';
import { setGiftCardInfo } from '../../model/benefits/actions';
import { giftCardsNote } from '../../model/benefits/notes';
import { giftCardFailure } from '../../model/benefits/rules/benefitMessages';
import { pendingBenefits, rateFromRupees, redeemable, takenFrom } from '../../model/benefits/rules/benefits';
import type { RedeemedGiftCard } from '../../model/benefits/types';
import { selectPrePayment } from '../../model/selectors';
import type { OpenSale } from '../../model/types';
import { changeBooking } from './changeBooking';

/**
 * Store and note are written together, so that both hold the same list.
 */
function* keep(booking: Booking, redeemed: readonly RedeemedGiftCard[]) {
  yield* put(setGiftCardInfo({ redeemed }));
  giftCardsNote.keep(booking, redeemed);
}

export function* balanceEnquiryGiftCard(
  { data }: ReturnType<typeof actions.balanceEnquiryGiftCard>,
  { booking }: OpenSale,
) {
  const { redeemed } = (yield* select(selectPrePayment)).giftCard;
  try {
    // The card gets the next free position: with two cards redeemed, its index is 2. An answer
    // without an amount counts as 0.
    const { Amount = 0 } = (yield* call(api.balanceEnquiryGC, booking, { index: redeemed.length, ...data })).data;
    yield* put(setGiftCardInfo({ checked: { cardNumber: data.cardNumber, Amount } }));
  } catch (failure) {
    yield* put(addError(giftCardFailure(failure)));
  }
}

/** Takes no more from a card than is due when its turn comes. */
export function* addGiftCard({ data }: ReturnType<typeof actions.addGiftCard>, { booking }: OpenSale) {
  const { giftCard, currencyConversionData } = yield* select(selectPrePayment);
  const { checked, redeemed } = giftCard;
  const rate = rateFromRupees(booking, currencyConversionData);
  // Without a rate the amount in rupees can't be worked out, so nothing is sent.
  if (checked?.cardNumber !== data.cardNumber || !rate) return;
  const amount = takenFrom(booking, checked.Amount, redeemable(booking, checked.Amount, rate), rate);
  // An amount of 0 needs no request.
  if (amount === 0) return;
  try {
    // The bill is sent in rupees: 50 due at a rate of 0.0125 makes 4,000.
    const paidBooking = yield* changeBooking(booking, async () => {
      const { bookingData } = await api.addGC(booking, {
        index: redeemed.length,
        ...data,
        amount,
        billAmount: roundToCents(booking.breakdown.balanceDue / rate),
        notes: booking.recordLocator ?? '',
        currencyCode: 'INR',
      });
      return bookingData;
    });
    // What was paid is read from the last pending gift card payment of the changed booking, not
    // taken from the amount asked for. This relies on the newest standing last.
    const paid = pendingBenefits(paidBooking, 'GC').at(-1)?.amounts.amount ?? 0;
    // To be used again, the same card has to be checked again.
    yield* put(setGiftCardInfo({ checked: null }));
    yield* call(keep, paidBooking, [...redeemed, { ...checked, paid }]);
  } catch (failure) {
    yield* put(addError(giftCardFailure(failure)));
  }
}

export function* removeGiftCard({ data }: ReturnType<typeof actions.removeGiftCard>, { booking }: OpenSale) {
  const { redeemed } = (yield* select(selectPrePayment)).giftCard;
  // Looked up before the card leaves the list. Of three cards the second has index 1, and once it
  // is gone the third moves to that place.
  const index = redeemed.findIndex(({ cardNumber }) => cardNumber === data.cardNumber);
  try {
    // If this throws, `keep` isn't reached and the card stays in the list.
    const changed = yield* changeBooking(
      booking,
      async () => (await api.removeGC(booking, { index, ...data })).bookingData,
    );
    yield* call(
      keep,
      changed,
      redeemed.filter(({ cardNumber }) => cardNumber !== data.cardNumber),
    );
  } catch (failure) {
    yield* put(addError(giftCardFailure(failure)));
  }
}
