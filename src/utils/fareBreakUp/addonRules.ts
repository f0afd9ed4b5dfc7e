import type { SelectedSsr } from '#/types/addons';
import { sum } from '#/utils/booking/charges';
import { drinksCode, extraPieceBaggagesCode } from '#/utils/booking/codeLists';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { priceOfIncludedMeal } from '#/utils/booking/selectionPrices';
import {
  ADDITIONAL_BAG_SSR_KEY,
  BAGGAGE_SSR_KEY,
  BAR_SSR_KEY,
  CARRYONBOARD_SSR_KEY,
  RT_PCR_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import type { JourneyAddons } from './journeyAddons';

/** What one entry adds to its row. */
export interface Tally {
  readonly count: number;
  readonly value: number;
  readonly valueWithoutDiscount: number;
  /** Replaces the row's title. */
  readonly title?: string;
}

/** Gives the entries of the row with the given id. */
export type AddonRule = (addons: JourneyAddons, id: string) => readonly Tally[];

const [, TWO_PIECES] = extraPieceBaggagesCode;

const tally = (value: number, count = 1, valueWithoutDiscount = value): Tally => ({
  count,
  value,
  valueWithoutDiscount,
});

const firstCharge = ({ serviceCharges: [first] }: SelectedSsr) => first?.amount ?? 0;
const isDrink = ({ ssrCode }: SelectedSsr) => drinksCode.includes(ssrCode);

/** Meals and drinks may come several at a time. */
const tallyUnits = (ssr: SelectedSsr) =>
  tally(ssr.finalAmountOfAddon * ssr.count, ssr.count, firstCharge(ssr) * ssr.count);

export const services: AddonRule = ({ byType }, type) =>
  (byType[type] ?? []).map(({ finalAmountOfAddon, ssrCode }) =>
    tally(finalAmountOfAddon, ssrCode === TWO_PIECES ? 2 : 1),
  );

/** Baggage has a row for each weight. */
export const baggage: AddonRule = ({ byType }, code) =>
  [...(byType[BAGGAGE_SSR_KEY] ?? []), ...(byType[CARRYONBOARD_SSR_KEY] ?? [])]
    .filter(({ ssrCode, feeCode }) => (feeCode ?? ssrCode) === code)
    .map(({ finalAmountOfAddon }) => tally(finalAmountOfAddon));

/** Additional bags have a row for each number of pieces. */
export const pieces: AddonRule = ({ byType }, code) =>
  (byType[ADDITIONAL_BAG_SSR_KEY] ?? [])
    .filter(({ ssrCode }) => ssrCode === code)
    .map(({ finalAmountOfAddon }) => tally(finalAmountOfAddon));

export const bundles: AddonRule = ({ byType }, type) =>
  (byType[type] ?? []).map((bundle) => tally(bundle.finalAmountOfAddon, 1, firstCharge(bundle)));

const hasFreeTests = ({ booking, journey }: JourneyAddons) =>
  extractTarlaFlexData(booking).tarlaFlexFareJourneys.includes(journey.journeyKey);

export const virusTests: AddonRule = (addons, type) => {
  const tests = services(addons, type);
  return hasFreeTests(addons) ? tests.map(() => tally(0)) : tests;
};

/** What the booking's totals hold for tests that come with the fare. */
export const priceOfFreeTests = (addons: JourneyAddons) =>
  hasFreeTests(addons) ? sum(services(addons, RT_PCR_SSR_KEY).map(({ value }) => value)) : 0;

/** A combo pays for the seat. */
export const seats: AddonRule = ({ journey, extras }) =>
  Object.entries(extras.seats[journey.journeyKey] ?? {}).flatMap(([segmentKey, passengers]) =>
    Object.entries(passengers)
      .filter(([, { unitDesignator }]) => unitDesignator)
      .map(([passengerKey, { finalAmountOfAddon = 0 }]) =>
        tally(extras.combos[segmentKey]?.includes(passengerKey) ? 0 : finalAmountOfAddon),
      ),
  );

export const adjacentSeats: AddonRule = ({ journey, extras }) =>
  Object.values(extras.adjacentSeats[journey.journeyKey] ?? {})
    .filter(({ totalAmount }) => totalAmount)
    .map(({ totalAmount }) => tally(totalAmount));

export const meals: AddonRule = ({ booking, journey, extras, meals }) =>
  meals.flatMap(({ segmentKey, passengerKey, isLeg, meals }) => {
    const isInCombo = extras.combos[segmentKey]?.includes(passengerKey);
    const place = { journeyKey: journey.journeyKey, segmentKey, passengerKey };
    const included = isInCombo ? priceOfIncludedMeal(booking, place, meals) : 0;
    const paid = meals.filter((meal) => !isDrink(meal)).map(tallyUnits);
    return included ? [...paid, tally(-included, isLeg ? -1 : 0)] : paid;
  });

export const drinks: AddonRule = ({ byType, meals }, code) =>
  [...meals.flatMap((place) => place.meals), ...(byType[BAR_SSR_KEY] ?? [])]
    .filter((drink) => drink.ssrCode === code && firstCharge(drink) !== 0)
    .map((drink) => ({ ...tallyUnits(drink), title: code === 'BEER' ? undefined : drink.name }));

/** Insurance has its row with the first journey that isn't cancelled. */
export const insurance: AddonRule = ({ booking, journey, extras: { insuranceFeePaid } }) =>
  journey === lastingJourneys(booking)[0] && insuranceFeePaid ? [tally(insuranceFeePaid)] : [];
