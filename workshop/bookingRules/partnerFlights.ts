/*
 * Tells who flies a leg, and under which carrier code, from the text that names its operator.
 */
import type { LegInfo } from '#/types/booking';
import { readOperator } from '#/utils/booking/partnerFlights';
import { settings } from '#/utils/settings';

export function getLegOperatingFlightDetails(
  carrierString: string,
  { operatedByText }: Pick<LegInfo, 'operatedByText'>,
) {
  // A missing text, or one without the partner's brand name, leaves the given carrier code in
  // place.
  if (!operatedByText?.includes(settings.partnerBrandName)) return { isOtherOperator: false, carrierString } as const;
  const { operatingCarrierString, ...operator } = readOperator(operatedByText);
  return { isOtherOperator: true, carrierString: operatingCarrierString, ...operator } as const;
}
