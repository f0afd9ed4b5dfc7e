import type { ClaimedPnrRecord, ClaimPnrPassenger, ClaimResult, LoyaltyTransaction } from '#/types/club';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const listPointTransactions = () =>
  clientApi.get<readonly LoyaltyTransaction[] | null>(endpoints.getLoyaltyPointTransactions);

/** The bookings whose points were claimed later. */
export const listClaims = () =>
  clientApi.get<{ readonly data?: readonly ClaimedPnrRecord[] } | null>(endpoints.getClaimedPnrStatusDetails);

/** By record locator or ticket number. */
export const listClaimPassengers = (pnr: string) =>
  clientApi.post<readonly ClaimPnrPassenger[]>(endpoints.getPassengerDetailsByPnr, { pnr });

export const claimPoints = (passengerList: readonly ClaimPnrPassenger[]) =>
  clientApi.post<{ readonly codeArr?: readonly ClaimResult[] }>(endpoints.claimPnr, { passengerList });
