import type { SelectedSsr } from '#/types/addons';
import type { Booking, Journey } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { drinksCode, extraPieceBaggagesCode } from '#/utils/booking/codeLists';
import { extractTarlaFlexData } from '#/utils/booking/productClasses';
import { priceOfIncludedMeal } from '#/utils/booking/selectionPrices';
import { getAdjSeatDataFromBooking } from '#/utils/booking/soldSeats';
import type { SplitData } from '#/utils/booking/splitData';
import {
  BAGGAGE_SSR_KEY,
  BAR_SSR_KEY,
  CARRYONBOARD_SSR_KEY,
  JOURNEY_SPECIFIC_SSRS,
  MEAL_SSR_KEY,
  RT_PCR_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import type { FareBreakUpChoices } from './types';

/** What the add-ons of one journey are read from. */
export interface JourneyAddons {
  readonly booking: Booking;
  readonly journey: Journey;
  readonly split: SplitData;
  readonly choices: FareBreakUpChoices;
}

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

const count = (value: number, units = 1, valueWithoutDiscount = value): Tally => ({
  count: units,
  value,
  valueWithoutDiscount,
});

const firstCharge = ({ serviceCharges: [first] }: SelectedSsr) => first?.amount ?? 0;
const isDrink = ({ ssrCode }: SelectedSsr) => drinksCode.includes(ssrCode);

/** The passengers' add-ons of one type. Those for a whole journey stand on each of its flights, but are sold once. */
function readAddons({ booking, journey, split }: JourneyAddons, type: string) {
  const flights = Object.values(split.addons[journey.journeyKey] ?? {});
  return Object.keys(booking.passengers).flatMap((passengerKey) => {
    const lists = flights.map((passengers) => passengers[passengerKey]?.[type] ?? []);
    return JOURNEY_SPECIFIC_SSRS.includes(type) ? (lists.find(({ length }) => length > 0) ?? []) : lists.flat();
  });
}

export const services: AddonRule = (addons, type) =>
  readAddons(addons, type).map(({ finalAmountOfAddon, ssrCode }) =>
    count(finalAmountOfAddon, ssrCode === TWO_PIECES ? 2 : 1),
  );

/** Baggage has a row for each weight. */
export const baggage: AddonRule = (addons, code) =>
  [...readAddons(addons, BAGGAGE_SSR_KEY), ...readAddons(addons, CARRYONBOARD_SSR_KEY)]
    .filter(({ ssrCode, feeCode = ssrCode }) => feeCode === code)
    .map(({ finalAmountOfAddon }) => count(finalAmountOfAddon));

export const bundles: AddonRule = (addons, type) =>
  readAddons(addons, type).map((bundle) => count(bundle.finalAmountOfAddon, 1, firstCharge(bundle)));

const hasFreeTests = ({ booking, journey }: JourneyAddons) =>
  extractTarlaFlexData(booking).tarlaFlexFareJourneys.includes(journey.journeyKey);

export const virusTests: AddonRule = (addons, type) => {
  const tests = services(addons, type);
  return hasFreeTests(addons) ? tests.map(() => count(0)) : tests;
};

/** What the booking's totals hold for tests that come with the fare. */
export const priceOfFreeTests = (addons: JourneyAddons) =>
  hasFreeTests(addons) ? sum(services(addons, RT_PCR_SSR_KEY).map(({ value }) => value)) : 0;

export const seats: AddonRule = ({ journey, split }) =>
  Object.values(split.seats[journey.journeyKey] ?? {})
    .flatMap((passengers) => Object.values(passengers))
    .filter(({ unitDesignator }) => unitDesignator)
    .map(({ finalAmountOfAddon = 0 }) => count(finalAmountOfAddon));

export const adjacentSeats: AddonRule = ({ booking, journey: { journeyKey }, choices }) =>
  Object.values(choices.emptyAdjacentSeatsMap?.[journeyKey] ?? getAdjSeatDataFromBooking(booking)[journeyKey] ?? {})
    .filter(({ totalAmount }) => totalAmount)
    .map(({ totalAmount }) => count(totalAmount));

/** The meals and drinks of every passenger on each leg, where they are chosen by leg, and on each flight. */
function readMeals({ booking, journey: { journeyKey }, split }: JourneyAddons) {
  const onLegs = Object.entries(split.hotMealsAddons[journeyKey] ?? {}).flatMap(([segmentKey, legs]) =>
    Object.values(legs).map((passengers) => ({ segmentKey, passengers, isLeg: true })),
  );
  const onFlights = Object.entries(split.addons[journeyKey] ?? {}).map(([segmentKey, passengers]) => ({
    segmentKey,
    passengers,
    isLeg: false,
  }));
  return [...onLegs, ...onFlights].flatMap(({ passengers, ...place }) =>
    Object.keys(booking.passengers).map((passengerKey) => ({
      ...place,
      passengerKey,
      meals: passengers[passengerKey]?.[MEAL_SSR_KEY] ?? [],
    })),
  );
}

export const meals: AddonRule = (addons) => {
  const { booking, journey, choices } = addons;
  return readMeals(addons).flatMap(({ segmentKey, passengerKey, isLeg, meals }) => {
    const isInCombo = choices.seatMealComboAddonSegments?.[segmentKey]?.includes(passengerKey);
    const included = isInCombo ? priceOfIncludedMeal(booking, journey.journeyKey, segmentKey, passengerKey, meals) : 0;
    const paid = meals
      .filter((meal) => !isDrink(meal))
      .map((meal) => count(meal.finalAmountOfAddon * meal.count, meal.count, firstCharge(meal) * meal.count));
    return included ? [...paid, count(-included, isLeg ? -1 : 0)] : paid;
  });
};

export const drinks: AddonRule = (addons, code) =>
  [...readMeals(addons).flatMap((place) => place.meals), ...readAddons(addons, BAR_SSR_KEY)]
    .filter((drink) => drink.ssrCode === code && firstCharge(drink) !== 0)
    .map((drink) => ({
      ...count(drink.finalAmountOfAddon * drink.count, drink.count, firstCharge(drink) * drink.count),
      title: code === 'BEER' ? undefined : drink.name,
    }));

export const insurance: AddonRule = ({ booking, journey, split }) => {
  const { insuranceFeePaid, noOfPassengers, noOfChilds, noOfSrCitizens } = split;
  if (journey !== booking.journeys[0] || !insuranceFeePaid) return [];
  return [count(insuranceFeePaid, noOfPassengers || noOfChilds || noOfSrCitizens)];
};
