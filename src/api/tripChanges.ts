import type { ContactChange } from '#/types/travellers';
import type { StoredUserDetails } from '#/types/user';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import type { OpenBooking } from './openBooking';
import { readBookingAnswer } from './records/booking';

export async function updateAndCommitPrimaryContact(_: OpenBooking, contact: ContactChange) {
  const answer = await clientApi.put<{ readonly status?: string }>(endpoints.updateAndCommitPrimaryContact, contact);
  if (answer.status === 'Fail') throw answer;
  return readBookingAnswer(answer);
}

/** Pays for the cancellation of one flight. */
export interface CancellationVoucher {
  readonly VoucherNumber: string | null;
}

export const findCancellationVoucher = (_: OpenBooking) =>
  clientApi.post<{ readonly data: CancellationVoucher }>(endpoints.isCancellationVoucherPresent);

export interface Cancellation {
  readonly journeyKey: string;
  /** Once the traveller was asked; null where they keep the voucher. */
  readonly voucherNumber?: string | null;
  readonly credentials?: { readonly domain?: 'WWW'; readonly existingUserDetails?: StoredUserDetails };
}

/** Gives the booking without the flight. */
export const cancelJourney = (_: OpenBooking, cancellation: Cancellation) =>
  clientApi
    .post(
      endpoints.cancellationWithVoucherApplication,
      { modificationFlow: true, ...cancellation },
      undefined,
      MONEY_LIMIT,
    )
    .then(readBookingAnswer);
