import { noteOfSale } from '#/utils/noteOfSale';
import { CREDIT, GIFT_CARDS, POINTS } from '#/utils/storageKeys';
import type { PnrCredit, RedeemedGiftCard } from './types';

// A booking holds what was redeemed for it, but not where it came from.

export const giftCardsNote = noteOfSale<readonly RedeemedGiftCard[]>(GIFT_CARDS);
export const creditNote = noteOfSale<PnrCredit>(CREDIT);
/** How many club points. */
export const pointsNote = noteOfSale<number>(POINTS);
