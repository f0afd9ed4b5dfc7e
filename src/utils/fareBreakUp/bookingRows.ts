import type { Booking } from '#/types/booking';
import { roundToCents } from '#/utils/booking/charges';
import {
  ADJACENT_SEAT_FEE_CODE,
  FARE_HOLD_FEE_CODES,
  INSURANCE_FEE_KEY,
  TARLA_CREDIT_FEE_KEY,
  ZERO_CANCELLATION_FEE_KEY,
  ZERO_CANCELLATION_INTL_FEE_KEY,
} from '#/utils/booking/feeCodes';
import { priceOfFees, type SplitData } from '#/utils/booking/splitData';
import { ADJACENT_SEAT, TARLA_CREDIT_SSR_KEY, ZERO_CANCELLATION_SSR_KEY } from '#/utils/booking/ssrCodes';
import { titleOfAddon } from './addonRows';
import { type AddonRow, type FareBreakUpRow, totalOf } from './types';

/** Fees that have a row of their own. */
const FEES: readonly (readonly [id: string, title: string, codes: readonly string[]])[] = [
  ['FARELOCK', 'Fare Lock Charges', FARE_HOLD_FEE_CODES],
  ['CHG', 'Change/Cancel Fee', ['CHG']],
  ['RCXL', 'Cancellation Charges', ['RCXL']],
  ['TCPF', 'Travel Certificate Fee', ['TCPF']],
  ['NCF', 'Name Correction Fee', ['NCF', 'SNCF']],
];

/** Fees that may outlive their flight: until then the add-on's row tells them. */
const ADDON_FEES: readonly (readonly [id: string, codes: readonly string[]])[] = [
  [TARLA_CREDIT_SSR_KEY, [TARLA_CREDIT_FEE_KEY]],
  [ZERO_CANCELLATION_SSR_KEY, [ZERO_CANCELLATION_FEE_KEY, ZERO_CANCELLATION_INTL_FEE_KEY]],
  [ADJACENT_SEAT, [ADJACENT_SEAT_FEE_CODE]],
  [INSURANCE_FEE_KEY, [INSURANCE_FEE_KEY]],
];

/**
 * What a booking costs beside its flights. The last row has whatever no other row tells, so that all of them add up to
 * the total.
 */
export function getBookingRows(
  booking: Booking,
  { convenienceAmountPaid }: SplitData,
  bookedAddons: readonly AddonRow[],
  total: number,
): readonly FareBreakUpRow[] {
  const rows = [
    ...FEES.map(([id, title, codes]) => ({ id, title, value: priceOfFees(booking, codes) })),
    ...ADDON_FEES.map(([id, codes]) => ({
      id,
      title: titleOfAddon(id),
      value: roundToCents(priceOfFees(booking, codes) - totalOf(bookedAddons.filter((row) => row.id === id))),
    })),
    { id: 'CNV', title: 'Convenience Fee', value: convenienceAmountPaid },
  ];
  const others = { id: 'OthersCharges', title: 'Other charges', value: roundToCents(total - totalOf(rows)) };
  return [...rows, others].filter(({ value }) => value !== 0);
}
