import type { ContactChange } from '#/types/travellers';
import type { StoredUserDetails } from '#/types/user';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { type OpenBooking, readBooked } from './openBooking';
import { record } from './records/reading';

export async function updateAndCommitPrimaryContact(trip: OpenBooking, contact: ContactChange) {
  const answer = await clientApi.put<{ readonly status?: string }>(endpoints.updateAndCommitPrimaryContact, contact);
  if (answer.status === 'Fail') throw answer;
  return readBooked(trip)(answer);
}

/** Pays for the cancellation of one flight. */
export interface CancellationVoucher {
  readonly VoucherNumber: string | null;
}

const readVoucher = record<{ readonly data: CancellationVoucher }>({ data: { VoucherNumber: null } });

export const findCancellationVoucher = (_: OpenBooking) =>
  clientApi.post(endpoints.isCancellationVoucherPresent).then(readVoucher);

export interface Cancellation {
  readonly journeyKey: string;
  /** Once the traveller was asked; null where they keep the voucher. */
  readonly voucherNumber?: string | null;
  readonly credentials?: { readonly domain?: 'WWW'; readonly existingUserDetails?: StoredUserDetails };
}

/** Gives the booking without the flight. */
export const cancelJourney = (trip: OpenBooking, cancellation: Cancellation) =>
  clientApi
    .post(
      endpoints.cancellationWithVoucherApplication,
      { modificationFlow: true, ...cancellation },
      undefined,
      MONEY_LIMIT,
    )
    .then(readBooked(trip));
