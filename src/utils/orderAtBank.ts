import { keptText } from '#/platform/keptText';

/** The order that this tab has left for the bank with. Phones stay where they are, and open another app beside. */
export const orderAtBank = keptText('orderAtBank');
