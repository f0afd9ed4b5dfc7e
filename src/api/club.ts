import type { ClaimPnrPassenger } from '#/types/club';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { readClaimResults, readClaims, readTransactions } from './records/club';

export const listPointTransactions = () => clientApi.get(endpoints.getLoyaltyPointTransactions).then(readTransactions);

/** The bookings whose points were claimed later. */
export const listClaims = () => clientApi.get(endpoints.getClaimedPnrStatusDetails).then(readClaims);

/** By record locator or ticket number. */
export const listClaimPassengers = (pnr: string) =>
  clientApi.post<readonly ClaimPnrPassenger[]>(endpoints.getPassengerDetailsByPnr, { pnr });

export const claimPoints = (passengerList: readonly ClaimPnrPassenger[]) =>
  clientApi.post(endpoints.claimPnr, { passengerList }).then(readClaimResults);
