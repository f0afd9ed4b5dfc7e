import type { SsrsByType } from '#/types/addons';
import type { Booking, Journey } from '#/types/booking';
import { GLOBAL_SSR_TYPES, JOURNEY_SPECIFIC_SSRS } from '#/utils/booking/addonCatalogue';
import type { Extras } from '#/utils/booking/splitData';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';

/** What the add-on rows of one journey are made of. */
export type JourneyAddons = ReturnType<typeof readJourneyAddons>;

type ByPassenger = Readonly<Record<string, SsrsByType>>;

/** Everyone's add-ons by type. Those for a whole journey stand on each of its flights, but are sold once. */
const sortByType = (passengerKeys: readonly string[], flights: readonly ByPassenger[]): SsrsByType =>
  Object.fromEntries(
    GLOBAL_SSR_TYPES.map((type) => {
      const isForJourney = JOURNEY_SPECIFIC_SSRS.includes(type);
      const held = passengerKeys.flatMap((passengerKey) => {
        const byFlight = flights.map((passengers) => passengers[passengerKey]?.[type] ?? []);
        return isForJourney ? (byFlight.find(({ length }) => length > 0) ?? []) : byFlight.flat();
      });
      return [type, held];
    }),
  );

/** The meals and drinks of each passenger: by leg where they are chosen so, and by flight. */
function readMeals(passengerKeys: readonly string[], { journeyKey }: Journey, { addons, hotMealsAddons }: Extras) {
  const onLegs = Object.entries(hotMealsAddons[journeyKey] ?? {}).flatMap(([segmentKey, legs]) =>
    Object.values(legs).map((passengers) => ({ segmentKey, passengers, isLeg: true })),
  );
  const onFlights = Object.entries(addons[journeyKey] ?? {}).map(([segmentKey, passengers]) => ({
    segmentKey,
    passengers,
    isLeg: false,
  }));
  return [...onLegs, ...onFlights].flatMap(({ segmentKey, passengers, isLeg }) =>
    passengerKeys.flatMap((passengerKey) => {
      const meals = passengers[passengerKey]?.[MEAL_SSR_KEY];
      return meals?.length ? [{ segmentKey, passengerKey, isLeg, meals }] : [];
    }),
  );
}

export function readJourneyAddons(booking: Booking, journey: Journey, extras: Extras) {
  const passengerKeys = Object.keys(booking.passengers);
  return {
    booking,
    journey,
    extras,
    byType: sortByType(passengerKeys, Object.values(extras.addons[journey.journeyKey] ?? {})),
    meals: readMeals(passengerKeys, journey, extras),
  };
}
