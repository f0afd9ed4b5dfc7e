import type { AdjacentSeatTable } from '#/types/addons';

export interface AddonsState {
  readonly insuranceTermsAndConditions: boolean;
  /** The empty seats that the traveller blocks beside passengers. */
  readonly emptyAdjacentSeats: AdjacentSeatTable;
}
