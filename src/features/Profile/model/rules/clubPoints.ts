import type { ClubWalletInfo } from '#/types/user';

/** Loyalty points and incentives together: both can be spent. */
export const clubPoints = (wallet: ClubWalletInfo = {}) => ({
  available: (wallet.AvailableLoyaltyPoints ?? 0) + (wallet.AvailableIncentives ?? 0),
  earned: (wallet.EarnedLoyaltyPoints ?? 0) + (wallet.EarnedIncentives ?? 0),
  used: (wallet.UsedLoyaltyPoints ?? 0) + (wallet.UsedIncentives ?? 0),
});
