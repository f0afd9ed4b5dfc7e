import type { Segment } from '#/types/booking';
import { getCarrierStringForSegment } from './flight';

/** Views of a trip add the carrier string to their segments. */
type FlightSegment = Pick<Segment, 'identifier' | 'legs'> & { readonly carrierString?: string };

/** Takes "Sunvia (S9 909)" apart. */
export const readOperator = (operatedByText: string) => ({
  operatedBy: operatedByText.replace(/\([^)]*\)/, '').trim(),
  operatingCarrierString: operatedByText.match(/\(([^)]*)\)/)?.[1] ?? '',
  marketedBy: '',
});

function getCarrierData(segment: FlightSegment) {
  const marketingCarrierString = segment.carrierString || getCarrierStringForSegment(segment);
  const operatedByText = segment.legs[0]?.legInfo.operatedByText;
  return operatedByText
    ? ({ isOtherOperator: true, marketingCarrierString, ...readOperator(operatedByText) } as const)
    : ({ isOtherOperator: false, marketingCarrierString, carrierString: marketingCarrierString } as const);
}

/** Who flies each segment; the operator told for the whole journey is the last partner. */
export function getOperatingFlightDetails(originalCarrierString: string, segments: readonly FlightSegment[]) {
  const carrData = segments.map(getCarrierData);
  const partner = carrData.findLast((data) => data.isOtherOperator);
  return {
    originalCarrierString,
    carrData,
    isOtherOperator: partner !== undefined,
    operatedBy: partner?.operatedBy,
    operatingCarrierString: partner?.operatingCarrierString,
    marketedBy: partner?.marketedBy,
  };
}
