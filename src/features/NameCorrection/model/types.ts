import type { Booking, PersonName } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { Maybe } from '#/types/maybe';

export interface NameCorrectionState {
  /** The booking is awaited, or the answer to its corrections. */
  readonly loading: boolean;
  readonly bookingByPNR: Maybe<Booking>;
  readonly error: { readonly bookingByPNR: boolean };
}

/** What was typed of a name. */
export type NameEntry = Partial<Pick<PersonName, 'title' | 'first' | 'last'>>;

/** By passenger. */
export type NameEntries = ByKey<NameEntry>;
