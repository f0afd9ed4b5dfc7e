import type { Booking } from '#/types/booking';
import type { SplitData } from '#/utils/booking/splitData';
import type { FareBreakUpRow } from './types';

export const OTHER_CHARGES = 'OthersCharges';

/** The fees of the whole booking, each with the journey that it shows with. A held fare's fee is shared out. */
export function getFeeRows({ journeys }: Booking, fees: SplitData, journeyIndex: number): readonly FareBreakUpRow[] {
  const changedJourney = journeys[1]?.segments[0]?.isConfirming ? 1 : 0;
  const feeOf = (journey: number, id: string, title: string, value: number) =>
    journey === journeyIndex ? [{ id, title, value }] : [];

  return [
    { id: 'FARELOCK', title: 'Fare Lock Charges', value: fees.fareLockFee / journeys.length },
    ...feeOf(changedJourney, 'CHG', 'Change/Cancel Fee', fees.modificationFeePaid),
    ...feeOf(0, 'TCPF', 'Travel Certificate Fee', fees.travelCertificate),
    ...feeOf(0, 'NCF', 'Name Correction Fee', fees.nameChangeFee),
    ...feeOf(0, OTHER_CHARGES, 'Other charges', fees.otherCharges),
  ];
}
