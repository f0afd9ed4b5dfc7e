import type { LegInfo, Segment } from '#/types/booking';
import { settings } from '#/utils/settings';
import { getCarrierStringForSegment } from './flight';

/** Views of a trip add the carrier string to their segments. */
type FlightSegment = Pick<Segment, 'identifier' | 'legs'> & { readonly carrierString?: string };

/** Takes "Sunvia (S9 909)" apart. */
const readOperator = (operatedByText: string) => ({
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

export function getLegOperatingFlightDetails(
  carrierString: string,
  { operatedByText }: Pick<LegInfo, 'operatedByText'>,
) {
  if (!operatedByText?.includes(settings.partnerBrandName)) return { isOtherOperator: false, carrierString } as const;
  const { operatingCarrierString, ...operator } = readOperator(operatedByText);
  return { isOtherOperator: true, carrierString: operatingCarrierString, ...operator } as const;
}

const PARTNER_SCHEDULE = [
  { OperatingFlightNo: '9009', Origin: 'MAA', Destination: 'CCU', MarketingFlightNumber: '8022' },
  { OperatingFlightNo: '909', Origin: 'MAA', Destination: 'CCU', MarketingFlightNumber: '9458' },
  { OperatingFlightNo: '309', Origin: 'DEL', Destination: 'PAT', MarketingFlightNumber: '8449' },
  { OperatingFlightNo: '403', Origin: 'DEL', Destination: 'PAT', MarketingFlightNumber: '473' },
  { OperatingFlightNo: '306', Origin: 'PAT', Destination: 'DEL', MarketingFlightNumber: '478' },
];

export const MAP_OTHER_OPERATOR_FLIGHT = PARTNER_SCHEDULE.map((flight) => ({
  ...flight,
  Route: `${flight.Origin}-${flight.Destination}`,
  OperatedByCarrierCode: 'S9',
  OperatedByText: settings.partnerBrandName,
  STD: '11:15:00',
  STA: '13:35:00',
  Frequency: '1234567',
  ScheduleBeginDate: '2025-03-27T00:00:00',
  ScheduleEndDate: '2025-04-30T00:00:00',
  MarketingCarrierCode: 'ZV',
  MarketingByText: 'Velora',
}));
