import type { Booking, PassengerFee, Segment } from '#/types/booking';
import { feesOf, netAmount, sum } from './charges';
import { TARLA_CREDIT_FEE_KEY } from './feeCodes';
import { findJourney, isFeeOn, marketOf, segmentsOf } from './segments';

/** These may name a flight, as the fees of add-ons do. */
const FEES_OTHER_THAN_ADDONS = ['RCXL', 'CHG'];

/** What the extras of a journey cost, also by the market of each segment ("DELBOM"). */
export interface JourneyExtras {
  readonly totalAddonsAmount: number;
  readonly totalConvenienceAmount: number;
  readonly [market: string]: number | { readonly addonsAmount: number; readonly convenienceAmount: number };
}

const priceOf = (fees: readonly PassengerFee[]) => sum(fees.map(({ serviceCharges }) => netAmount(serviceCharges)));

/** What a cancelled journey's extras are worth. Convenience fees are spread evenly over the flights. */
export function getExtrasAmountJourneyWise(booking: Booking): Readonly<Record<string, JourneyExtras>> {
  const fees = feesOf(booking.passengers);
  const isConvenienceFee = ({ code }: PassengerFee) => code !== null && booking.convenienceFeeCodes.includes(code);
  const isAddonFee = (fee: PassengerFee) =>
    !isConvenienceFee(fee) && fee.override === false && !FEES_OTHER_THAN_ADDONS.includes(fee.code ?? '');

  const markets = new Set(segmentsOf(booking).map((segment) => marketOf(segment)));
  const convenienceAmount = priceOf(fees.filter(isConvenienceFee)) / markets.size;
  const addonFees = fees.filter(isAddonFee);
  const extrasOf = (segment: Segment) => ({
    addonsAmount: priceOf(addonFees.filter((fee) => isFeeOn(segment, fee))),
    convenienceAmount,
  });

  return Object.fromEntries(
    booking.journeys.map(({ journeyKey, segments }) => {
      const extras = segments.map((segment) => [marketOf(segment), extrasOf(segment)] as const);
      return [
        journeyKey,
        {
          ...Object.fromEntries(extras),
          totalAddonsAmount: sum(extras.map(([, { addonsAmount }]) => addonsAmount)),
          totalConvenienceAmount: convenienceAmount * segments.length,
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
