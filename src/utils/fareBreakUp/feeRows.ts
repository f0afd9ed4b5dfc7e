import type { Booking, Journey } from '#/types/booking';
import { chargedJourneys } from '#/utils/booking/cancelledFlights';
import type { SplitData } from '#/utils/booking/splitData';
import type { FareBreakUpRow } from './types';

export const OTHER_CHARGES = 'OthersCharges';

/** The fees of the whole booking, each with the journey that it shows with. A held fare's fee is shared out. */
export function getFeeRows(booking: Booking, fees: SplitData, journey: Journey): readonly FareBreakUpRow[] {
  const charged = chargedJourneys(booking);
  const [first] = charged;
  const [, second] = booking.journeys;
  const changed = second?.segments[0]?.isConfirming ? second : first;
  const feeOf = (payer: Journey | undefined, id: string, title: string, value: number) =>
    payer === journey ? [{ id, title, value }] : [];

  return [
    {
      id: 'FARELOCK',
      title: 'Fare Lock Charges',
      value: charged.includes(journey) ? fees.fareLockFee / charged.length : 0,
    },
    ...feeOf(changed, 'CHG', 'Change/Cancel Fee', fees.modificationFeePaid),
    ...feeOf(first, 'TCPF', 'Travel Certificate Fee', fees.travelCertificate),
    ...feeOf(first, 'NCF', 'Name Correction Fee', fees.nameChangeFee),
    ...feeOf(first, OTHER_CHARGES, 'Other charges', fees.otherCharges),
  ];
}
