import type { ClubWalletInfo } from '#/types/user';
import { getClubStatusInfo } from '#/utils/clubTiers';

const tierIds = ['classic', 'silver', 'gold', 'platinum'] as const;
export type TierId = (typeof tierIds)[number];

/** What a tier period takes to reach each tier; the amounts in rupees. */
const tierChangeRequirements: Readonly<Record<TierId, { readonly flightCount: number; readonly amount: number }>> = {
  classic: { flightCount: 0, amount: 0 },
  silver: { flightCount: 5, amount: 20_000 },
  gold: { flightCount: 15, amount: 60_000 },
  platinum: { flightCount: 30, amount: 120_000 },
};

const getNextTier = (id: TierId) => tierIds[Math.min(tierIds.indexOf(id) + 1, tierIds.length - 1)] ?? id;

/** The way from the member's tier to the next one; on the highest tier, the way that led there. */
export function tierProgress({ Current_Tier, TierFlightsCount = 0, TotalBookingAmountCharged = 0 }: ClubWalletInfo) {
  const current = tierIds.find((id) => id === getClubStatusInfo(Current_Tier)?.id) ?? 'classic';
  const isTop = current === 'platinum';
  const next = getNextTier(current);
  const { flightCount, amount } = tierChangeRequirements[next];
  return {
    from: isTop ? 'gold' : current,
    to: next,
    isTop,
    flights: TierFlightsCount,
    flightsRequired: flightCount,
    spent: TotalBookingAmountCharged,
    /** Of the way, 0 to 1; flights alone are not enough for the next tier. */
    progress: isTop ? 1 : Math.min(TierFlightsCount / flightCount, 1),
    flightsNeeded: Math.max(flightCount - TierFlightsCount, 0),
    spendNeeded: Math.max(amount - TotalBookingAmountCharged, 0),
  } as const;
}
