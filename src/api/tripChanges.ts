import type { Booking } from '#/types/booking';
import type { ContactChange } from '#/types/travellers';
import type { StoredUserDetails } from '#/types/user';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { endpoints } from './endpoints';

// They all change the booking that the session has open.

export async function updateAndCommitPrimaryContact(contact: ContactChange) {
  const answer = await clientApi.put<{ readonly data: Booking; readonly status?: string }>(
    endpoints.updateAndCommitPrimaryContact,
    contact,
  );
  if (answer.status === 'Fail') throw answer;
  return answer;
}

/** Pays for the cancellation of one flight. */
export interface CancellationVoucher {
  readonly VoucherNumber: string | null;
}

export const findCancellationVoucher = () =>
  clientApi.post<{ readonly data: CancellationVoucher }>(endpoints.isCancellationVoucherPresent);

export interface Cancellation {
  readonly journeyKey: string;
  /** Once the traveller was asked; null where they keep the voucher. */
  readonly voucherNumber?: string | null;
  readonly credentials?: { readonly domain?: 'WWW'; readonly existingUserDetails?: StoredUserDetails };
}

/** Gives the booking without the flight. */
export const cancelJourney = (cancellation: Cancellation) =>
  clientApi.post<{ readonly data: Booking }>(
    endpoints.cancellationWithVoucherApplication,
    { modificationFlow: true, ...cancellation },
    undefined,
    MONEY_LIMIT,
  );
