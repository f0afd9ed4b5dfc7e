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
import { type AddonRow, type FareBreakUpRow, totalOf } from './types';

/** Fees with a heading of their own. Those of an add-on have the id of its row, which tells them while it is flown. */
const HEADINGS: readonly (readonly [id: string, title: string, codes: readonly string[]])[] = [
  ['FARELOCK', 'Fare Lock Charges', FARE_HOLD_FEE_CODES],
  ['CHG', 'Change/Cancel Fee', ['CHG']],
  ['RCXL', 'Cancellation Charges', ['RCXL']],
  ['TCPF', 'Travel Certificate Fee', ['TCPF']],
  ['NCF', 'Name Correction Fee', ['NCF', 'SNCF']],
  [TARLA_CREDIT_SSR_KEY, 'Tarla Credit', [TARLA_CREDIT_FEE_KEY]],
  [ZERO_CANCELLATION_SSR_KEY, 'Zero Cancellation Fee', [ZERO_CANCELLATION_FEE_KEY, ZERO_CANCELLATION_INTL_FEE_KEY]],
  [ADJACENT_SEAT, 'Extra Seat Fees', [ADJACENT_SEAT_FEE_CODE]],
  [INSURANCE_FEE_KEY, 'Travel Assistance', [INSURANCE_FEE_KEY]],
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
    ...HEADINGS.map(([id, title, codes]) => ({
      id,
      title,
      value: roundToCents(priceOfFees(booking, codes) - totalOf(bookedAddons.filter((row) => row.id === id))),
    })),
    { id: 'CNV', title: 'Convenience Fee', value: convenienceAmountPaid },
  ];
  const others = { id: 'OthersCharges', title: 'Other charges', value: roundToCents(total - totalOf(rows)) };
  return [...rows, others].filter(({ value }) => value !== 0);
}
