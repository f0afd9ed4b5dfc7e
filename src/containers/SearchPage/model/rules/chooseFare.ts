/*
 * Turns a tapped fare into a list of actions, which it returns to the caller and doesn't dispatch.
 * chooseFare stores the fare for its trip and, once each trip has one, checks the time between the
 * flights and passes the keys to orderBooking. That answers with a booking order, or with a
 * refusal if a special fare is sold out. A refusal is a pair of actions: one ends the loading and
 * keeps the reason, the other shows the notice.
 */
import { addError } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import type { FlightKeys } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import type { ErrorItem } from '#/utils/errorItem';
import {
  createBookingOnSearch,
  setOverlapJourneyError,
  storeOnwardFlightKeys,
  storeReturnFlightKeys,
} from '../actions';
import type { BookingOrder, FlightResults, SearchState, TripIndex } from '../types';
import { findJourney } from './journeys';
import { minutesBetween } from './minutesBetween';
import { flightsTooClose, specialFareSoldOut } from './refusals';

/**
 * In minutes, and just enough in itself: after an arrival at 10:00 a departure at 11:30 passes and
 * one at 11:29 is refused. preselectFares uses the same limit for the fares it proposes.
 */
export const SHORTEST_STAY = 90;

/** The fares held for each trip of the results. */
export const readChoice = ({
  flightsList,
  onwardFlightKeys,
  returnFlightKeys,
}: SearchState): readonly Maybe<FlightKeys>[] =>
  flightsList.trips?.length === 2 ? [onwardFlightKeys, returnFlightKeys] : [onwardFlightKeys];

type FareOfJourney = Partial<Pick<FlightKeys, 'journeyKey' | 'fareAvailabilityKey'>>;

/**
 * Both keys have to match. Two empty choices count as the same too, since undefined equals
 * undefined.
 */
export const isSameFare = (one: FareOfJourney, other: FareOfJourney) =>
  one.journeyKey === other.journeyKey && one.fareAvailabilityKey === other.fareAvailabilityKey;

/**
 * Also a type guard: callers may treat the fares as full FlightKeys afterwards, though the fare
 * key is the one field looked at.
 */
export const isComplete = (choice: readonly Maybe<FlightKeys>[]): choice is readonly FlightKeys[] =>
  choice.every(({ fareAvailabilityKey }) => fareAvailabilityKey !== undefined);

/** Minutes between the two trips; undefined for a one-way trip. */
export function minutesOfStay(flights: Maybe<FlightResults>, [onwardFare, returnFare]: readonly FlightKeys[]) {
  // A one-way trip has no second fare and no second trip, so the lookup below finds nothing and
  // the result is undefined.
  const onward = findJourney(flights, 0, onwardFare?.journeyKey);
  const back = findJourney(flights, 1, returnFare?.journeyKey);
  return onward && back && minutesBetween(onward.designator.arrival, back.designator.departure);
}

/** Why one of the fares can't be had, if it can't. */
const findSoldOut = ({ trips = [] }: Maybe<FlightResults>, fares: readonly FlightKeys[]) =>
  trips
    .flatMap((trip) => trip?.journeysAvailable ?? [])
    .flatMap(({ journeyKey, priceArray }) => priceArray.map((offer) => ({ journeyKey, ...offer })))
    .find((offer) => !offer.specialCatInventoryAvailable && fares.some((fare) => isSameFare(fare, offer)))?.toolTipText;

/** The notice goes; the page keeps the reason where the price would be. */
const refuse = (notice: ErrorItem) => [
  setOverlapJourneyError({ stopLoading: true, reason: notice.description, isPassing: false }),
  addError(notice),
];

/** Orders a booking of the fares, or tells why there can be none. */
export function orderBooking(
  { search, app: { searchParams } }: AppState,
  keys: readonly FlightKeys[],
  options: Pick<BookingOrder, 'selectNotRedirect' | 'fareLockSelected' | 'fareLockCode'>,
) {
  // Sold-out fares are looked for in this one category; any other search goes straight to the
  // order.
  const reason = searchParams.specialCategory === PLATINUM_CITIZENS ? findSoldOut(search.flightsList, keys) : undefined;
  if (reason) return refuse(specialFareSoldOut(reason));
  return [createBookingOnSearch({ ...options, keys, searchParams, currency: searchParams.currency })];
}

/** Takes the fare for its trip. Once every trip has one, the booking follows the choice. */
export function chooseFare(
  state: AppState,
  tripIndex: TripIndex,
  { journeyKey, fareAvailabilityKey }: FlightKeys,
  fareLock: Pick<BookingOrder, 'fareLockSelected' | 'fareLockCode'>,
) {
  const { flightsList } = state.search;
  // The amount of the first passenger entry; undefined if the results don't list the fare.
  const price = flightsList.faresAvailable?.[fareAvailabilityKey]?.passengerFares[0]?.fareAmount;
  const tapped: FlightKeys = { fareAvailabilityKey, journeyKey, price, journeyIndex: tripIndex };
  const stored = tripIndex === 0 ? storeOnwardFlightKeys(tapped) : storeReturnFlightKeys(tapped);
  // The stored action hasn't reached the state yet, so the tapped fare is laid over the held ones
  // here. Reading the state alone would judge the choice before this tap.
  const choice: readonly Maybe<FlightKeys>[] = readChoice(state.search).map((fare, index) =>
    index === tripIndex ? tapped : fare,
  );
  // With the other trip of a round trip still open, the fare is just remembered and no booking is
  // ordered.
  if (!isComplete(choice)) return [stored];

  const stay = minutesOfStay(flightsList, choice);
  // Undefined means there is no stay to measure. The test is for undefined and not for a falsy
  // value, because a stay of 0 minutes has to be refused as well.
  if (stay !== undefined && stay < SHORTEST_STAY) return [stored, ...refuse(flightsTooClose)];

  // The tapped fare goes first: with the return tapped last, the order is return, then onward. The
  // filter can compare by identity because choice holds the very object made above. The
  // journeyIndex in the tapped fare still tells which trip it belongs to.
  const keys = [tapped, ...choice.filter((fare) => fare !== tapped)];
  return [stored, ...orderBooking(state, keys, { ...fareLock, selectNotRedirect: true })];
}
