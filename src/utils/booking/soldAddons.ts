import type { AvailableSsrTable, LegSsrTable, SelectedSsr, SelectedSsrTable, SsrsByType } from '#/types/addons';
import type { Booking, Journey, PassengerFee, Segment, SegmentSsr } from '#/types/booking';
import { mapValues } from '#/utils/mapValues';
import { GLOBAL_SSR_TYPES, getSSRType } from './addonCatalogue';
import { netAmount } from './charges';
import { ADJACENT_SEAT_FEE_CODE, TARLA_CREDIT_FEE_KEY } from './feeCodes';
import { holdsSsr, marketOf, tabulate, tabulateSegments } from './segments';
import {
  ADJACENT_SEAT,
  MEAL_SSR_KEY,
  TARLA_CREDIT_SSR_KEY,
  TARLA_MAX_SSR_CODE,
  TARLA_PLUS_SSR_KEY_BACKEND,
} from './ssrCodes';

const NO_SSRS: SsrsByType = Object.fromEntries(GLOBAL_SSR_TYPES.map((type) => [type, []]));

/** Some fees are for a whole journey and name it in their note. */
function isJourneyFee(fee: PassengerFee, ssr: SegmentSsr, journey: Journey) {
  const type = getSSRType(ssr);
  if (type === ADJACENT_SEAT) return fee.code === ADJACENT_SEAT_FEE_CODE && fee.note?.includes(marketOf(journey));
  if (type === TARLA_CREDIT_SSR_KEY) {
    return fee.code === TARLA_CREDIT_FEE_KEY && fee.note?.includes(journey.designator.origin);
  }
  return false;
}

/** What a passenger holds on a segment, each add-on with its fee. */
function readSsrs(booking: Booking, passengerKey: string, segment: Segment, journey: Journey): readonly SelectedSsr[] {
  const fees = booking.passengers[passengerKey]?.fees ?? [];
  const references = [...segment.legs, segment].map(({ flightReference }) => flightReference);
  const segmentFees = fees.filter(({ flightReference }) => flightReference && references.includes(flightReference));

  return (segment.passengerSegment[passengerKey]?.ssrs ?? []).map((ssr) => {
    const fee =
      segmentFees.find(
        ({ code, ssrNumber }) => code && [ssr.ssrCode, ssr.feeCode].includes(code) && ssrNumber === ssr.ssrNumber,
      ) ?? fees.filter((candidate) => isJourneyFee(candidate, ssr, journey)).at(-1);
    // Spreading two records takes 20 times as long.
    return fee
      ? Object.assign({ finalAmountOfAddon: netAmount(fee.serviceCharges) }, fee, ssr)
      : { ...ssr, serviceCharges: [{ amount: 0 }], finalAmountOfAddon: 0 };
  });
}

function groupByType(ssrs: readonly SelectedSsr[]): SsrsByType {
  const groups: Record<string, readonly SelectedSsr[]> = { ...NO_SSRS };
  for (const ssr of ssrs) {
    const type = getSSRType(ssr);
    if (type) groups[type] = [...(groups[type] ?? []), ssr];
  }
  return groups;
}

const isMeal = (ssr: SelectedSsr) => getSSRType(ssr) === MEAL_SSR_KEY;

/** A free meal comes with a bundle or with a seat with extra legroom. */
const isIncluded = (meal: SelectedSsr, segment: Segment, passengerKey: string) =>
  meal.finalAmountOfAddon === 0 &&
  (holdsSsr(segment, passengerKey, TARLA_MAX_SSR_CODE) ||
    holdsSsr(segment, passengerKey, TARLA_PLUS_SSR_KEY_BACKEND) ||
    segment.passengerSegment[passengerKey]?.seats[0]?.seatInformation.propertyList.LEGROOM === 'TRUE');

/** Everything that the booking holds. */
export const getAddonsFromBookings = (booking: Booking): SelectedSsrTable =>
  tabulate(booking, (passengerKey, segment, journey) => groupByType(readSsrs(booking, passengerKey, segment, journey)));

/** What the booking holds, less the meals that are chosen leg by leg. */
export const getAddonsFromBookingsInAddonsPage = (booking: Booking): SelectedSsrTable =>
  tabulate(booking, (passengerKey, segment, journey) =>
    groupByType(
      readSsrs(booking, passengerKey, segment, journey).filter(
        (ssr) => !isMeal(ssr) || isIncluded(ssr, segment, passengerKey),
      ),
    ),
  );

/** A meal for the whole segment stands on its first leg. */
export const legServed = ({ market }: SelectedSsr, { legs }: Segment) =>
  legs.find(
    ({ designator }) => designator.origin === market?.origin && designator.destination === market.destination,
  ) ?? legs[0];

/** The meals chosen leg by leg. Where the offers don't tell a segment's legs apart, its meals stand on the first one. */
export function getAddonsLeglevelFromBookings(booking: Booking, offers: AvailableSsrTable = {}): LegSsrTable {
  const hasOffers = Object.keys(offers).length > 0;

  return tabulateSegments(booking, (segment, journey) => {
    const meals = mapValues(booking.passengers, (_, passengerKey) =>
      readSsrs(booking, passengerKey, segment, journey).filter(
        (ssr) => isMeal(ssr) && !isIncluded(ssr, segment, passengerKey),
      ),
    );
    const tellsLegs = !hasOffers || offers.meals?.[segment.segmentKey]?.legs !== undefined;
    const legOf = (meal: SelectedSsr) => (tellsLegs ? legServed(meal, segment) : segment.legs[0]);
    const legs = segment.legs.map((leg) => [
      leg.legKey,
      mapValues(meals, (ssrs) => groupByType(ssrs.filter((meal) => legOf(meal) === leg))),
    ]);
    return Object.fromEntries(legs);
  });
}
