import type { FlightKeys } from '#/types/availability';
import type { Booking, Designator } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import type { Maybe } from '#/types/maybe';
import { minutesBetween } from '#/utils/stationTime';
import type { FlightResults, SearchState, TripIndex } from '../types';
import { isSameFare, SHORTEST_STAY } from './choice';
import { findJourney } from './journeys';
import { isOnOffer, offeredFares } from './offeredFares';

type Settings = Pick<MetaInfo, 'disabledAddons'>;

interface Offer {
  readonly flight: Designator;
  readonly fare: Required<FlightKeys>;
}

const isInTime = (onward: Designator, back: Designator) =>
  minutesBetween(onward.arrival, back.departure) >= SHORTEST_STAY;

/** The cheapest fare of each journey, the lowest price first. */
const rankOffers = (offers: readonly Offer[]) =>
  [...offers]
    .sort((one, other) => one.fare.price - other.fare.price)
    .filter(({ fare }, index, all) => all.findIndex((other) => other.fare.journeyKey === fare.journeyKey) === index);

/** What a traveller can choose from on the list of a trip. */
const offersOf = (results: FlightResults, journeyIndex: TripIndex, settings: Settings): readonly Offer[] =>
  (results.trips[journeyIndex]?.journeysAvailable ?? []).flatMap((journey) =>
    offeredFares(journey, results.searchParams, settings)
      .filter(isOnOffer)
      .map(({ fareAvailabilityKey, price }) => ({
        flight: journey.designator,
        fare: { fareAvailabilityKey, journeyKey: journey.journeyKey, price, journeyIndex },
      })),
  );

export const hasOffers = (results: FlightResults, tripIndex: TripIndex, settings: Settings) =>
  offersOf(results, tripIndex, settings).length > 0;

/** Whether a fare was chosen that can't be had any more. */
export const isChoiceGone = (
  results: FlightResults,
  tripIndex: TripIndex,
  chosen: Maybe<FlightKeys>,
  settings: Settings,
) =>
  chosen.journeyKey !== undefined &&
  !offersOf(results, tripIndex, settings).some(({ fare }) => isSameFare(fare, chosen));

/** Whether a new flight leaves time for the booking's other ones. */
function fitsBooking({ flight }: Offer, { journeys = [] }: Maybe<Booking>) {
  const flights = journeys.map(({ designator }) =>
    designator.origin === flight.origin && designator.destination === flight.destination ? flight : designator,
  );
  return flights.every((next, index) => {
    const previous = flights[index - 1];
    return !previous || isInTime(previous, next);
  });
}

/** The cheapest two flights of which the traveller can take both. */
const findPair = (onwardOffers: readonly Offer[], returnOffers: readonly Offer[]) =>
  onwardOffers
    .flatMap((onward) => {
      const back = returnOffers.find(({ flight }) => isInTime(onward.flight, flight));
      return back ? [{ keys: [onward.fare, back.fare], price: onward.fare.price + back.fare.price }] : [];
    })
    .sort((one, other) => one.price - other.price)[0]?.keys;

/** The return fare for an onward one: the one held before, if its flight can be reached, or else the cheapest. */
export function findReturn(
  results: FlightResults,
  { journeyKey }: FlightKeys,
  held: Maybe<FlightKeys>,
  settings: Settings,
): FlightKeys | undefined {
  const onward = findJourney(results, 0, journeyKey);
  const offers = offersOf(results, 1, settings).filter(({ flight }) => onward && isInTime(onward.designator, flight));
  return (offers.find(({ fare }) => isSameFare(fare, held)) ?? rankOffers(offers)[0])?.fare;
}

/**
 * A fare for each trip: what was chosen before, or else the cheapest that can be bought and flown. There may be none, or
 * only the onward one that was chosen. A change of flight has to fit the booking that it belongs to.
 */
export function preselectFares(
  results: FlightResults,
  { onwardFlightKeys, returnFlightKeys }: Pick<SearchState, 'onwardFlightKeys' | 'returnFlightKeys'>,
  settings: Settings,
  changing: Maybe<Booking>,
): readonly FlightKeys[] {
  const onwardOffers = offersOf(results, 0, settings);
  const chosen = onwardOffers.filter(({ fare }) => isSameFare(fare, onwardFlightKeys));
  const onward = chosen.length ? chosen : rankOffers(onwardOffers.filter((offer) => fitsBooking(offer, changing)));
  if (results.trips.length === 1) return onward.slice(0, 1).map(({ fare }) => fare);

  const returnOffers = offersOf(results, 1, settings);
  const chosenReturn = returnOffers.filter(({ fare }) => isSameFare(fare, returnFlightKeys));
  return findPair(onward, chosenReturn) ?? findPair(onward, rankOffers(returnOffers)) ?? chosen.map(({ fare }) => fare);
}
