import type { ExchangeRate } from '#/types/exchangeRate';
import type { UserInfo } from '#/types/user';
import { roundToCents } from './booking/charges';

/** Club points earned for each `pUOM` rupees: without a tier, and by tier. */
const EARN_VALUE = 4;
const clubFlightRewards: Readonly<Record<string, number>> = { classic: 4, silver: 6, gold: 8, platinum: 10 };
/** Per cent of an amount that earns points. */
const AMOUNT_QUALIFIED_FOR_EARN = 100;
const pUOM = 100;
const EARNING_STEP = 100;

export const getEarnRate = ({ clubInfo }: UserInfo) =>
  clubFlightRewards[clubInfo?.clubWalletInfo?.Current_Tier?.toLowerCase() ?? ''] ?? EARN_VALUE;

/** The club points for an amount spent: only whole hundreds of rupees earn any, and none before the rate is known. */
export function estimateClubPoints(
  amount: number,
  currencyCode: string,
  toRupees: ExchangeRate | undefined,
  member: UserInfo,
) {
  const inRupees = currencyCode === 'INR' ? amount : amount * (toRupees?.exchangeRate ?? 0);
  const wholeHundreds = Math.floor(roundToCents(inRupees) / EARNING_STEP) * EARNING_STEP;
  const qualified = Math.trunc((wholeHundreds * AMOUNT_QUALIFIED_FOR_EARN) / 100);
  return Math.max(0, Math.trunc((getEarnRate(member) * qualified) / pUOM));
}
