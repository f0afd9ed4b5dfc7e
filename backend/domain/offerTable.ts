/*
 * Lays out the add-ons on sale in the nested shape that the app reads: by journey, by flight, and
 * for meals also by leg. What is sold where, at which price and under which key comes from the
 * place helpers in offers, which salesFor uses as well; that is why an ssrKey picked from this
 * table can be found again among the sales. Journeys that have left don't appear.
 */
import type { AvailableSsrTable, SsrOffer } from '#/types/addons';
import { TARLA_MAX_CODES } from '#/utils/booking/ssrCodes';
import { mapValues } from '#/utils/mapValues';
import { flightProducts, journeyProducts, type Product, tarlaMaxProducts } from '../data/addons';
import { mealProducts } from '../data/meals';
import { segmentKeyOf } from './flightRecords';
import { journeysAhead, onFlight, onJourney, onLegs, type Place, priceAt, productsAt, ssrKeyAt } from './offers';
import type { BookedJourney, Reservation } from './reservation';
import type { Flight } from './timetable';

/**
 * Stock shown for a product that sets no number of its own.
 */
const PLENTY = 99;

const tarlaMaxMeals = mealProducts.filter(({ ssrCode }) => TARLA_MAX_CODES.includes(ssrCode));

/** Everything that can be added to a reservation, as the app reads it, with prices in the currency that it asks for. */
export function offerTable(reservation: Reservation, currencyCode: string, now: Date): AvailableSsrTable {
  // The price is worked out once and is the same for all passengers; what differs between them is
  // the ssrKey.
  const toOffer = (place: Place, product: Product): SsrOffer => {
    const { ssrCode, name, available = PLENTY, limitPerPassenger = 1 } = product;
    const price = priceAt(place, product, currencyCode);
    const passengersAvailability = Object.fromEntries(
      reservation.travellers.map(({ passengerKey }) => [
        passengerKey,
        { passengerKey, price, ssrKey: ssrKeyAt(place, passengerKey, ssrCode) },
      ]),
    );
    return { ssrCode, name, available, limitPerPassenger, inventoryControlled: true, passengersAvailability };
  };
  // A flight without leg records has no first leg, and then gets an empty list instead of an
  // error.
  const offersAt = (place: Place | undefined, products: readonly Product[]) =>
    place ? productsAt(place, products, now).map((product) => toOffer(place, product)) : [];

  const journeys = journeysAhead(reservation, now);
  const byJourney = (products: readonly Product[]) =>
    Object.fromEntries(
      journeys.map((journey) => {
        const { journeyKey } = journey;
        return [journeyKey, { journeyKey, ssrs: offersAt(onJourney(journey), products) }];
      }),
    );
  // The reader gets the journey beside the flight, because prices and sale conditions hang on the
  // journey's fare and departure. The cast is needed as fromEntries loses the type of the keys.
  const byFlight = <T>(read: (journey: BookedJourney, flight: Flight) => T) =>
    Object.fromEntries(
      journeys.flatMap((journey) => journey.flights.map((flight) => [segmentKeyOf(flight), read(journey, flight)])),
    ) as Record<string, T>;

  /** Bundles take their meal from the first leg. */
  const firstLeg = (journey: BookedJourney, flight: Flight) => onLegs(journey, flight)[0];
  // The first leg's meals stand here twice, for the flight and under the leg, with the same ssrKey
  // both times.
  const mealsOn = (journey: BookedJourney, flight: Flight) => ({
    ssrs: offersAt(firstLeg(journey, flight), mealProducts),
    legs: Object.fromEntries(
      onLegs(journey, flight).map((place, index) => {
        // Relies on onLegs giving its places in the order of flight.legs.
        const leg = flight.legs[index];
        return [
          place.legKey,
          {
            origin: leg?.origin.code ?? '',
            destination: leg?.destination.code ?? '',
            ssrs: offersAt(place, mealProducts),
          },
        ];
      }),
    ),
  });

  // Priority check-in is listed under each flight but sold for the journey. Its key is built on
  // the first flight, so both flights of a connection show the same ssrKey and it is one purchase.
  return {
    ...mapValues(journeyProducts, byJourney),
    ...mapValues(flightProducts, (products) =>
      byFlight((journey, flight) => ({ ssrs: offersAt(onFlight(journey, flight), products) })),
    ),
    meals: byFlight(mealsOn),
    tarlaMaxSSRs: {
      seats: byFlight((journey, flight) => ({ ssrs: offersAt(onFlight(journey, flight), tarlaMaxProducts.seats) })),
      priorityCheckIn: byFlight((journey) => ({
        ssrs: offersAt(onJourney(journey), tarlaMaxProducts.priorityCheckIn),
      })),
      meals: byFlight((journey, flight) => ({ ssrs: offersAt(firstLeg(journey, flight), tarlaMaxMeals) })),
    },
  };
}
