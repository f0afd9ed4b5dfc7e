import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import type { FlightKeys } from '#/types/availability';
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
import { findReturn } from './preselectFares';
import { flightsTooClose, specialFareSoldOut } from './refusals';

/** Why one of the fares can't be had, if it can't. */
const findSoldOut = ({ trips = [] }: Maybe<FlightResults>, fares: readonly FlightKeys[]) =>
  trips
    .flatMap((trip) => trip?.journeysAvailable ?? [])
    .flatMap(({ journeyKey, priceArray }) => priceArray.map((offer) => ({ journeyKey, ...offer })))
    .find((offer) => !offer.specialCatInventoryAvailable && fares.some((fare) => isSameFare(fare, offer)))?.toolTipText;

/** Shows the reason in place of the price. */
const giveReason = ({ description }: ErrorItem) =>
  setOverlapJourneyError({ stopLoading: true, reason: description, isPassing: false });

const refuse = (notice: ErrorItem) => [giveReason(notice), addError(notice)];

/** Why no return flight is chosen. Where there are none, their list says so. */
export const explainNoReturn = ({ trips }: Maybe<FlightResults>) =>
  trips?.[1]?.journeysAvailable.length ? [giveReason(flightsTooClose)] : [];

/** Orders a booking of the fares, or tells why there can be none. */
export function orderBooking(
  { search, app: { searchParams } }: AppState,
  keys: readonly FlightKeys[],
  options: Pick<BookingOrder, 'selectNotRedirect' | 'fareLockSelected' | 'fareLockCode'>,
) {
  const reason = searchParams.specialCategory === PLATINUM_CITIZENS ? findSoldOut(search.flightsList, keys) : undefined;
  if (reason) return refuse(specialFareSoldOut(reason));
  return [createBookingOnSearch({ ...options, keys, searchParams, currency: searchParams.currency })];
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
    const back = findReturn(flightsList, tapped, returnFlightKeys, state.app.metaInfo);
    return [
      storeOnwardFlightKeys(tapped),
      storeReturnFlightKeys(back ?? EMPTY),
      ...(back ? order([tapped, back]) : explainNoReturn(flightsList)),
    ];
  }

  const stored = storeReturnFlightKeys(tapped);
  if (onwardFlightKeys.fareAvailabilityKey === undefined) return [stored];
  const stay = minutesOfStay(flightsList, [onwardFlightKeys, tapped]);
  if (stay !== undefined && stay < SHORTEST_STAY) return [stored, ...refuse(flightsTooClose)];
  return [stored, ...order([tapped, onwardFlightKeys])];
}
