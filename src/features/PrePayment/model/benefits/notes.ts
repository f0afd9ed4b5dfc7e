import { noteOfSale } from '#/utils/noteOfSale';
import { CREDIT, GIFT_CARDS, POINTS, PROMO_CODE } from '#/utils/storageKeys';
import type { PnrCredit, RedeemedGiftCard } from './types';

// A booking holds what was redeemed for it, but not where it came from.

export const giftCardsNote = noteOfSale<readonly RedeemedGiftCard[]>(GIFT_CARDS);
export const creditNote = noteOfSale<PnrCredit>(CREDIT);
/** The code that was applied. */
export const promoCodeNote = noteOfSale<string>(PROMO_CODE);
/** How many club points. */
export const pointsNote = noteOfSale<number>(POINTS);
