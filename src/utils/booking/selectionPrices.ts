import type {
  AddonType,
  BundlePaxMap,
  LegSsrTable,
  Place,
  SelectedSeatTable,
  SelectedSsr,
  SelectedSsrTable,
  SsrsByType,
} from '#/types/addons';
import type { Booking, Journey, PassengerFare, PassengerFee } from '#/types/booking';
import { mapValues } from '#/utils/mapValues';
import { GLOBAL_SSR_TYPES, JOURNEY_SPECIFIC_SSRS } from './addonCatalogue';
import { netAmount, PASSENGER_FARE_SERVICE_CHARGE_TPYE, sum } from './charges';
import { TARLA_CREDIT_FEE_KEY, ZERO_CANCELLATION_FEE_KEY, ZERO_CANCELLATION_INTL_FEE_KEY } from './feeCodes';
import { findJourney, marketOf } from './segments';
import {
  ADJACENT_SEAT,
  BAR_SSR_CODES,
  MEAL_SSR_KEY,
  SEAT_MEAL_COMBO_MEALS,
  TARLA_CREDIT_SSR_KEY,
  ZERO_CANCELLATION_SSR_KEY,
} from './ssrCodes';
import { isSSRSold } from './ssrSold';

/** The add-ons of one segment: in one group, or in one for each leg. Groups are by passenger. */
interface SegmentAddons {
  readonly segmentKey: string;
  readonly groups: readonly Readonly<Record<string, SsrsByType>>[];
}

/** Blocked adjacent seats are priced by their fee. */
const PRICED_TYPES = GLOBAL_SSR_TYPES.filter((type) => type !== ADJACENT_SEAT);

/** Only adults get the discount that has no code of its own. */
export const chargesOf = ({ passengerType, serviceCharges }: PassengerFare) =>
  serviceCharges.filter(
    ({ code, type }) =>
      passengerType === 'ADT' || code !== null || type !== PASSENGER_FARE_SERVICE_CHARGE_TPYE.Discount,
  );

/** A combo pays for its seat. */
export const priceOfSeats = ({ passengers }: Booking, selectedSeats: SelectedSeatTable, combos: BundlePaxMap) =>
  sum(
    Object.values(selectedSeats)
      .flatMap((segments) => Object.entries(segments))
      .flatMap(([segmentKey, seats]) =>
        Object.keys(passengers)
          .filter((passengerKey) => seats[passengerKey]?.amount && !combos[segmentKey]?.includes(passengerKey))
          .map((passengerKey) => seats[passengerKey]?.finalAmountOfAddon ?? 0),
      ),
  );

const isPriced = ({ serviceCharges }: SelectedSsr) => Boolean(serviceCharges[0]?.amount);

/** What a passenger pays for one kind of add-on on a journey. */
function priceOfType(segments: readonly SegmentAddons[], passengerKey: string, type: AddonType) {
  let total = 0;
  for (const { groups } of segments) {
    let isOnSegment = false;
    for (const group of groups) {
      for (const ssr of group[passengerKey]?.[type] ?? []) {
        if (!isPriced(ssr)) continue;
        total += ssr.finalAmountOfAddon * ssr.count;
        isOnSegment = true;
      }
    }
    if (isOnSegment && JOURNEY_SPECIFIC_SSRS.includes(type)) break;
  }
  return total;
}

/** The meals that a combo may pay for: its own ones, if there are any. Drinks stand among the meals. */
export function mealsForCombo<Meal extends Pick<SelectedSsr, 'ssrCode'>>(meals: readonly Meal[]) {
  const own = meals.filter(({ ssrCode }) => SEAT_MEAL_COMBO_MEALS.includes(ssrCode));
  return own.length > 0 ? own : meals.filter(({ ssrCode }) => !BAR_SSR_CODES.includes(ssrCode));
}

/** In the booking the combo's meal has its price taken off again. */
export const isPaidByCombo = (meal: SelectedSsr) => isPriced(meal) && meal.finalAmountOfAddon === 0;

/** A combo includes one meal: the cheapest of those that are not paid yet. */
export function priceOfIncludedMeal(booking: Booking, place: Place, meals: readonly SelectedSsr[]) {
  if (meals.some(isPaidByCombo)) return 0;
  const unpaid = meals
    .filter(isPriced)
    .filter(({ ssrCode, ssrNumber }) => !ssrNumber || !isSSRSold(booking, place, ssrCode, ssrNumber));
  const prices = mealsForCombo(unpaid).map(({ finalAmountOfAddon }) => finalAmountOfAddon);
  return prices.length > 0 ? Math.min(...prices) : 0;
}

const priceOfIncludedMeals = (
  booking: Booking,
  journeyKey: string,
  { segmentKey, groups }: SegmentAddons,
  combos: BundlePaxMap,
) =>
  sum(
    (combos[segmentKey] ?? []).flatMap((passengerKey) =>
      groups.map((group) =>
        priceOfIncludedMeal(
          booking,
          { journeyKey, segmentKey, passengerKey },
          group[passengerKey]?.[MEAL_SSR_KEY] ?? [],
        ),
      ),
    ),
  );

function priceOfJourney(
  booking: Booking,
  journeyKey: string,
  segments: readonly SegmentAddons[],
  combos: BundlePaxMap,
) {
  const addons = Object.keys(booking.passengers).flatMap((passengerKey) =>
    PRICED_TYPES.map((type) => priceOfType(segments, passengerKey, type)),
  );
  return sum(addons) - sum(segments.map((segment) => priceOfIncludedMeals(booking, journeyKey, segment, combos)));
}

export const priceOfAddons = (booking: Booking, selectedSsrs: SelectedSsrTable, combos: BundlePaxMap) =>
  sum(
    Object.entries(selectedSsrs).map(([journeyKey, segments]) => {
      const addons = Object.entries(segments).map(([segmentKey, group]) => ({ segmentKey, groups: [group] }));
      return priceOfJourney(booking, journeyKey, addons, combos);
    }),
  );

export const priceOfLegAddons = (booking: Booking, selectedSsrs: LegSsrTable, combos: BundlePaxMap) =>
  sum(
    Object.entries(selectedSsrs).map(([journeyKey, segments]) => {
      const addons = Object.entries(segments).map(([segmentKey, legs]) => ({
        segmentKey,
        groups: Object.values(legs),
      }));
      return priceOfJourney(booking, journeyKey, addons, combos);
    }),
  );

/** Add-ons that cost what the booking's fee for the journey says; the fee's note names the journey. */
const JOURNEY_FEES: Readonly<Record<string, (fee: PassengerFee, journey: Journey) => boolean>> = {
  [ZERO_CANCELLATION_SSR_KEY]: ({ code, note }, journey) =>
    (code === ZERO_CANCELLATION_FEE_KEY || code === ZERO_CANCELLATION_INTL_FEE_KEY) && note === marketOf(journey, '-'),
  [TARLA_CREDIT_SSR_KEY]: ({ code, note }, { designator }) =>
    code === TARLA_CREDIT_FEE_KEY && note === designator.origin,
};

function withPrice(ssr: SelectedSsr, amount: number): SelectedSsr {
  const [first, ...others] = ssr.serviceCharges;
  return { ...ssr, serviceCharges: [{ ...first, amount }, ...others], finalAmountOfAddon: amount };
}

export const applyJourneyFees = (booking: Booking, selectedSsrs: SelectedSsrTable): SelectedSsrTable =>
  mapValues(selectedSsrs, (segments, journeyKey) => {
    const journey = findJourney(booking, journeyKey);
    if (!journey) return segments;

    const applyFees = (ssrs: SsrsByType, passengerKey: string) => {
      const changed = Object.entries(JOURNEY_FEES).flatMap(([type, isFee]) => {
        const chosen = ssrs[type] ?? [];
        const fee = booking.passengers[passengerKey]?.fees.find((candidate) => isFee(candidate, journey));
        return fee ? [[type, chosen.map((ssr) => withPrice(ssr, netAmount(fee.serviceCharges)))]] : [];
      });
      return changed.length > 0 ? { ...ssrs, ...Object.fromEntries(changed) } : ssrs;
    };
    return mapValues(segments, (passengers) => mapValues(passengers, applyFees));
  });
