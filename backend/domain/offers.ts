/*
 * Decides which add-ons are on sale for a reservation, where they hold and what they cost. A Place
 * joins a journey with the flights or the leg that an add-on covers; productsAt, priceAt and
 * ssrKeyAt all work from it. salesFor walks over each journey, flight and leg that is still ahead
 * and makes a finished sale for every passenger, under the key that offerTable shows for it.
 */
import { flightProducts, journeyProducts, type Product, tarlaMaxProducts } from '../data/addons';
import { mealProducts } from '../data/meals';
import { isInternational, priceOn } from './fares';
import { legRecordsOf, segmentKeyOf } from './flightRecords';
import { marketOf, minutesToDeparture } from './journeys';
import { fromRupees } from './money';
import { type BookedJourney, journeysLeft, type Reservation, type SoldSsr } from './reservation';
import { ssrKeyOf } from './selling';
import type { Flight } from './timetable';

/** Where an add-on is sold: it holds for all the flights, or for the leg, and is paid once. */
export interface Place extends Pick<SoldSsr, 'segmentKeys' | 'legKey'> {
  /**
   * Kept whole, since the fare, the route and the departure all have a say in price and sale.
   */
  readonly journey: BookedJourney;
}

export const onJourney = (journey: BookedJourney): Place => ({
  journey,
  segmentKeys: journey.flights.map(segmentKeyOf),
});

export const onFlight = (journey: BookedJourney, flight: Flight): Place => ({
  journey,
  segmentKeys: [segmentKeyOf(flight)],
});

/**
 * Spreads the flight's place, so a leg's add-on keeps its segment key as well and can be found by
 * flight.
 */
export const onLegs = (journey: BookedJourney, flight: Flight): readonly Place[] =>
  legRecordsOf(flight).map(({ legKey }) => ({ ...onFlight(journey, flight), legKey }));

/** The journeys that haven't left yet: they can be changed, and extras are sold for them. */
export const journeysAhead = (reservation: Reservation, now: Date) =>
  journeysLeft(reservation).filter((journey) => minutesToDeparture(journey, now) > 0);

/**
 * The leg's key if there is one, else that of the first flight, which stands for the whole
 * journey.
 */
export const ssrKeyAt = ({ segmentKeys, legKey }: Place, passengerKey: string, ssrCode: string) =>
  ssrKeyOf(passengerKey, legKey ?? segmentKeys[0] ?? '', ssrCode);

/**
 * A share scales the price for one product class: 1000 rupees at 0.5 is 500, or 6.25 in a currency
 * worth 80 rupees. A share of 0 makes it free, because ?? replaces just a missing one.
 */
export const priceAt = ({ journey }: Place, { price, shares }: Product, currencyCode: string) =>
  fromRupees(priceOn(journey, price) * (shares?.[journey.fare.productClass] ?? 1), currencyCode);

function isSoldOn(journey: BookedJourney, { soldOn, exceptOn, fares, includedIn, closes }: Product, now: Date) {
  const { productClass } = journey.fare;
  // closes counts hours: at 24, sale ends when fewer than 1440 minutes are left, and exactly 1440
  // is still in time.
  if (closes && minutesToDeparture(journey, now) < 60 * priceOn(journey, closes)) return false;
  if (exceptOn === marketOf(journey)) return false;
  // Without a fares list every class may buy, except those in includedIn.
  if ((fares && !fares.includes(productClass)) || includedIn?.includes(productClass)) return false;
  if (!soldOn) return true;
  // Any soldOn value asks for an international journey; a value other than 'international' asks
  // for a connection too.
  return isInternational(journey) && (soldOn === 'international' || journey.flights.length > 1);
}

export const productsAt = ({ journey }: Place, products: readonly Product[], now: Date) =>
  products.filter((product) => isSoldOn(journey, product, now));

/**
 * The Tarla Max meals need no list here: they are picked from mealProducts, which salesFor offers
 * on each leg.
 */
const forJourneys = [...Object.values(journeyProducts).flat(), ...tarlaMaxProducts.priorityCheckIn];
const forFlights = [...Object.values(flightProducts).flat(), ...tarlaMaxProducts.seats];

/** Everything on sale, for each passenger apart. */
export function salesFor(reservation: Reservation, now: Date) {
  const { travellers, currencyCode } = reservation;
  const shelves = journeysAhead(reservation, now).flatMap((journey) => [
    { place: onJourney(journey), products: forJourneys },
    ...journey.flights.flatMap((flight) => [
      { place: onFlight(journey, flight), products: forFlights },
      ...onLegs(journey, flight).map((place) => ({ place, products: mealProducts })),
    ]),
  ]);
  return shelves.flatMap(({ place, products }) =>
    productsAt(place, products, now).flatMap((product) => {
      const { segmentKeys, legKey } = place;
      const { ssrCode } = product;
      // In the reservation's own currency, whereas offerTable uses the one it is asked for.
      const amount = priceAt(place, product, currencyCode);
      return travellers.map(({ passengerKey }) => ({
        product,
        ssrKey: ssrKeyAt(place, passengerKey, ssrCode),
        sale: { passengerKey, ssrCode, segmentKeys, legKey, amount },
      }));
    }),
  );
}
