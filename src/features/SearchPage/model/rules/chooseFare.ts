import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import type { FlightKeys } from '#/types/availability';
import type { MetaInfo } from '#/types/config';
import type { Maybe } from '#/types/maybe';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { EMPTY } from '#/utils/empty';
import type { ErrorItem } from '#/utils/errorItem';
import {
  createBookingOnSearch,
  setOverlapJourneyError,
  storeOnwardFlightKeys,
  storeReturnFlightKeys,
} from '../actions';
import type { BookingOrder, FlightResults, TripIndex } from '../types';
import { isSameFare, minutesOfStay, SHORTEST_STAY } from './choice';
import { findReturn, hasOffers } from './preselectFares';
import { flightsTooClose, noSeatsLeft, specialFareSoldOut } from './refusals';
import { searchCurrency } from './searchCurrency';

/** Why one of the fares can't be had, if it can't. */
const findSoldOut = ({ trips = [] }: Maybe<FlightResults>, fares: readonly FlightKeys[]) =>
  trips
    .flatMap((trip) => trip?.journeysAvailable ?? [])
    .flatMap(({ journeyKey, priceArray }) => priceArray.map((offer) => ({ journeyKey, ...offer })))
    .find((offer) => !offer.specialCatInventoryAvailable && fares.some((fare) => isSameFare(fare, offer)))?.toolTipText;

/** Shows the reason in place of the price. */
const giveReason = (reason: string | undefined) =>
  setOverlapJourneyError({ stopLoading: true, reason, isPassing: false });

const refuse = (notice: ErrorItem) => [giveReason(notice.description), addError(notice)];

/** Why the trips can't be booked with any of their fares. A list without flights says so itself. */
export function explainNoChoice(results: FlightResults, settings: Pick<MetaInfo, 'disabledAddons'>) {
  const { trips } = results;
  if (trips.some((trip) => !trip?.journeysAvailable.length)) return [];
  if (!hasOffers(results, 0, settings)) return [giveReason(noSeatsLeft('on this day'))];
  if (trips.length > 1 && !hasOffers(results, 1, settings)) return [giveReason(noSeatsLeft('on the way back'))];
  return [giveReason(flightsTooClose.description)];
}

/** Orders a booking of the fares, or tells why there can be none. */
export function orderBooking(
  { search, app: { searchParams } }: AppState,
  keys: readonly FlightKeys[],
  options: Pick<BookingOrder, 'selectNotRedirect' | 'fareLockSelected' | 'fareLockCode'>,
) {
  const reason = searchParams.specialCategory === PLATINUM_CITIZENS ? findSoldOut(search.flightsList, keys) : undefined;
  if (reason) return refuse(specialFareSoldOut(reason));
  return [createBookingOnSearch({ ...options, keys, searchParams, currency: searchCurrency(searchParams) })];
}

/**
 * Takes the fare for its trip. Once every trip has one, the booking follows the choice. The return list opens after an
 * onward fare, and begins with the held one if it can still be reached.
 */
export function chooseFare(state: AppState, tripIndex: TripIndex, { journeyKey, fareAvailabilityKey }: FlightKeys) {
  const { flightsList, onwardFlightKeys, returnFlightKeys } = state.search;
  const price = flightsList.faresAvailable?.[fareAvailabilityKey]?.passengerFares[0]?.fareAmount;
  const tapped: FlightKeys = { fareAvailabilityKey, journeyKey, price, journeyIndex: tripIndex };
  const order = (keys: readonly FlightKeys[]) => orderBooking(state, keys, { selectNotRedirect: true });

  if (tripIndex === 0) {
    if (!flightsList.trips || flightsList.trips.length < 2) return [storeOnwardFlightKeys(tapped), ...order([tapped])];
    const { metaInfo } = state.app;
    const back = findReturn(flightsList, tapped, returnFlightKeys, metaInfo);
    return [
      storeOnwardFlightKeys(tapped),
      storeReturnFlightKeys(back ?? EMPTY),
      ...(back ? order([tapped, back]) : explainNoChoice(flightsList, metaInfo)),
    ];
  }

  const stored = storeReturnFlightKeys(tapped);
  if (onwardFlightKeys.fareAvailabilityKey === undefined) return [stored];
  const stay = minutesOfStay(flightsList, [onwardFlightKeys, tapped]);
  if (stay !== undefined && stay < SHORTEST_STAY) return [stored, ...refuse(flightsTooClose)];
  return [stored, ...order([tapped, onwardFlightKeys])];
}
