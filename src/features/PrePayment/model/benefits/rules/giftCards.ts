import type { Booking } from '#/types/booking';
import type { RedeemedGiftCard } from '../types';
import { pendingBenefits } from './benefits';

/** The gift cards that the booking is paid with. The device may know their numbers, and the booking what they paid. */
export function giftCardsOn(booking: Booking, known: readonly RedeemedGiftCard[]) {
  const others = [...known];
  return pendingBenefits(booking, 'GC').map(({ amounts: { amount } }) => {
    const place = others.findIndex(({ paid }) => paid === amount);
    const [card] = place < 0 ? [] : others.splice(place, 1);
    return { paid: amount, card };
  });
}
