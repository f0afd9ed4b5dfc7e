import type { Booking, PassengerFee, Segment } from '#/types/booking';
import { feesOf, netAmount, sum } from './charges';
import { TARLA_CREDIT_FEE_KEY } from './feeCodes';
import { findJourney, isFeeOn, marketOf } from './segments';

/** These may name a flight, as the fees of add-ons do. */
const FEES_OTHER_THAN_ADDONS = ['RCXL', 'CHG'];

/** What the extras of a journey cost, also by the market of each segment ("DELBOM"). */
export interface JourneyExtras {
  readonly totalAddonsAmount: number;
  readonly [market: string]: number | { readonly addonsAmount: number };
}

const priceOf = (fees: readonly PassengerFee[]) => sum(fees.map(({ serviceCharges }) => netAmount(serviceCharges)));

/** What a cancelled journey's extras are worth. Convenience fees don't come back. */
export function getExtrasAmountJourneyWise(booking: Booking): Readonly<Record<string, JourneyExtras>> {
  const otherFees = [...booking.convenienceFeeCodes, ...FEES_OTHER_THAN_ADDONS];
  const addonFees = feesOf(booking.passengers).filter(
    ({ code, override }) => override === false && !otherFees.includes(code ?? ''),
  );
  const extrasOf = (segment: Segment) => ({
    addonsAmount: priceOf(addonFees.filter((fee) => isFeeOn(segment, fee))),
  });

  return Object.fromEntries(
    booking.journeys.map(({ journeyKey, segments }) => {
      const extras = segments.map((segment) => [marketOf(segment), extrasOf(segment)] as const);
      return [
        journeyKey,
        {
          ...Object.fromEntries(extras),
          totalAddonsAmount: sum(extras.map(([, { addonsAmount }]) => addonsAmount)),
        },
      ];
    }),
  );
}

/** The TarlaCredit fees of a journey. */
export function getExtrasAmountFeesJourneyWise(booking: Booking, journeyKey: string) {
  const origin = findJourney(booking, journeyKey)?.designator.origin;
  const creditFees = Object.values(booking.passengers).map(({ fees }) =>
    fees.find(({ code, note }) => code === TARLA_CREDIT_FEE_KEY && note === origin),
  );
  return sum(creditFees.map((fee) => netAmount(fee?.serviceCharges ?? [])));
}
