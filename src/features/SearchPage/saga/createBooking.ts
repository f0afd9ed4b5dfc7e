/*
 * Turns an order for chosen fares into a booking at the backend, either a new one or a change of
 * an existing trip. The worker clears what the last attempt left, builds the request, sends it
 * once the previous order is answered, and stores the booking together with its fares. Refusals
 * inside an answer are thrown, so that they meet failed requests in one catch, which picks the
 * message and records whether another try makes sense. The promise in lastAnswer is shared by all
 * runs and keeps orders in sequence.
 */
import { call, put, select, spawn } from 'typed-redux-saga';
import { bookFlights, changeFlights } from '#/api/bookings';
import { openShown } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { selectApp } from '#/features/App/model/selectors';
import { thisPage } from '#/platform/navigation';
import { forgetEarlierChoices } from '#/sagas/forgetEarlierChoices';
import type { CreateBookingAnswer, CreateBookingRequest } from '#/types/availability';
import type { Booking } from '#/types/booking';
import { withFlightsLeft } from '#/utils/booking/flightsLeft';
import { REBOOK } from '#/utils/booking/flow';
import { isSameBooking, saleOf } from '#/utils/booking/saleOf';
import { SPECIAL_CAT_CODES } from '#/utils/booking/specialFares';
import { errorFrom, errorRecord, notice, tripChanged } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { flightRequests } from '../model/rules/flightRequests';
import { fareGone, flightsTooClose, promoCodeMissing, sameFlightAgain } from '../model/rules/refusals';
import { readSearch } from '../model/searchFromUrl';
import { selectSearch } from '../model/selectors';
import type { BookingOrder } from '../model/types';

/**
 * Infants are not in this list, because bookingRequest sends their number apart as infantCount.
 */
const PASSENGER_TYPES = [
  ['adult', 'ADT'],
  ['child', 'CHD'],
  ['srCitizen', 'SNCT'],
] as const;

/**
 * readBooking throws this code too, so that its own check ends in the same message as the
 * backend's refusal.
 */
const NO_INFANTS = 'nsk:Trip:SellInfantsUnavailable';

const FAILURE = 'searchpage_fetchFlights';

/** By a part of what the backend says. */
const REFUSALS = [
  { code: 'JourneysOverlap', message: flightsTooClose },
  { code: 'MinimumTimeBetweenJourneysError', message: flightsTooClose },
  {
    code: NO_INFANTS,
    message: notice(FAILURE, 'Infant booking is not available for this flight.', {
      title: 'Booking Error',
      duration: 7000,
    }),
  },
  {
    code: 'Duplicate Booking',
    message: notice(FAILURE, sameFlightAgain.description, { title: sameFlightAgain.title, duration: 7000 }),
  },
];
/** Flights leave and fares sell out while the results stay open. */
const GONE = ['FareNotFound', 'JourneyNotFound'];
const unknownFailure = notice(FAILURE, 'Something went wrong. Please try again.', {
  title: 'Booking Error',
  duration: 7000,
});

/**
 * Looks for the code anywhere in the text, and the first match in the list wins.
 */
const findRefusal = (text: string) => REFUSALS.find(({ code }) => text.includes(code));

/** What stood in the way of other fares has been read by whoever chooses the next ones. */
function* removeMessages() {
  const { errorList } = yield* select(selectApp);
  const ids = [FAILURE, flightsTooClose.id, promoCodeMissing.id];
  for (const item of errorList.filter(({ id }) => ids.includes(id))) yield* put(deleteErrorItem(item));
}

/** What a change of flight tells of the booking that it starts from. */
function* describeChange({ searchParams, selectNotRedirect }: BookingOrder) {
  const { currentBookingByPNR } = yield* select(selectSearch);
  const existingUserDetails = yield* call(storageUtils.retrieveUserDetails);
  return {
    flow: REBOOK,
    origin: searchParams.origin.stationCode,
    destination: searchParams.destination.stationCode,
    journeys: currentBookingByPNR.journeys?.map(({ designator }) => designator),
    continueBtnClk: !selectNotRedirect,
    credentials: existingUserDetails && { domain: 'WWW', existingUserDetails },
  };
}

/**
 * Types without passengers are left out: 2 adults, 0 children, 1 senior and 1 infant give ADT 2,
 * SNCT 1 and an infantCount of 1. A special category that isn't among the known codes is sent as
 * undefined.
 */
function bookingRequest({ searchParams, keys, currency, fareLockSelected, fareLockCode }: BookingOrder) {
  const { pax, specialCategory } = searchParams;
  return {
    passengers: {
      types: PASSENGER_TYPES.map(([counted, type]) => ({ count: pax[counted], type })).filter(({ count }) => count > 0),
    },
    keys,
    currencyCode: currency || 'INR',
    infantCount: pax.infant,
    fareLockSelected,
    fareLockCode,
    specialCategory: SPECIAL_CAT_CODES.find((code) => code === specialCategory),
  };
}

function readBooking({ errors = [], data }: CreateBookingAnswer, { searchParams: { flow, pax } }: BookingOrder) {
  // Only a code listed in REFUSALS refuses the order; other errors are passed over as long as
  // there is data.
  const refusal = errors.find(({ code }) => findRefusal(code));
  if (refusal || !data) throw { statusText: refusal?.code };
  const infants = Object.values(data.breakdown.passengers).filter(({ infant }) => infant).length;
  // A change must come back with as many infants as were searched for: 1 wanted and 0 in the
  // answer is a refusal.
  if (flow === REBOOK && infants !== pax.infant) throw { statusText: NO_INFANTS };
  return data;
}

/** Settles once the last order has been answered. */
let lastAnswer: Promise<unknown> = Promise.resolve();

/** The trip as the results know it: another device may have moved or cancelled its flights since. */
function* openUnmoved(trip: Booking) {
  const open = yield* call(openShown, trip);
  // Compares only the flights that are left. The catch in createBooking recognises tripChanged by
  // identity, so throw that very object and not a copy.
  if (!isSameBooking(saleOf(withFlightsLeft(open)), saleOf(trip))) throw tripChanged;
  return open;
}

/** The backend keeps the booking that it makes last, so an order waits until the one that it replaces is answered. */
function* sendOrder(request: CreateBookingRequest) {
  // An order whose worker is cancelled during this wait is never sent.
  yield* call(() => lastAnswer);
  // Read after the wait, so that the trip is the one in the store when the order really goes out.
  const { currentBookingByPNR: trip } = yield* select(selectSearch);
  const answer =
    request.flow === REBOOK && trip.journeys ? changeFlights(yield* openUnmoved(trip), request) : bookFlights(request);
  // Set before the answer is awaited, because cancelling the worker doesn't stop a request under
  // way and the next order must still wait for it. The catch keeps a failed order from failing the
  // one after it; the line below still waits for the bare promise, so this order's failure reaches
  // createBooking.
  lastAnswer = answer.catch(() => undefined);
  return yield* call(() => answer);
}

/** For the flights of the address, and the days around them. */
function* searchAgain() {
  const search = readSearch(thisPage().location().search);
  const { metaInfo } = yield* select(selectApp);
  if (search) for (const request of flightRequests(search, metaInfo)) yield* put(request);
}

/** Makes the backend's booking follow the chosen fares. */
export function* createBooking({ data: order }: ReturnType<typeof actions.createBookingOnSearch>) {
  const isRebook = order.searchParams.flow === REBOOK;
  // shouldShowLoader stays false while stopLoading is true, so the last failure has to be cleared
  // for the loader to appear.
  yield* put(actions.setOverlapJourneyError({ stopLoading: false }));
  yield* put(actions.setCreateBookingApiLoader(true));
  yield* call(removeMessages);
  yield* call(forgetEarlierChoices);
  try {
    const request: CreateBookingRequest = {
      ...bookingRequest(order),
      ...(isRebook && (yield* call(describeChange, order))),
    };
    const answer = yield* call(sendOrder, request);
    // The keys go along because selectChosenBooking compares them with the current choice to tell
    // whether this booking still belongs to it.
    yield* put(actions.setChosenBooking(readBooking(answer, order), order.keys));
    yield* put(actions.setBookingPageFlow({ redirectTo: !order.selectNotRedirect, flow: isRebook ? REBOOK : '' }));
  } catch (failure) {
    const { statusText = '' } = errorRecord(failure);
    // Fares that are gone come before the refusals, since they alone lead to a new search.
    const isGone = GONE.some((code) => statusText.includes(code));
    const refusal = isGone ? { message: fareGone } : findRefusal(statusText);
    const notice = errorFrom(failure, refusal?.message ?? unknownFailure);
    yield* put(addError(notice));
    const { description: reason } = notice;
    // A known refusal, a fare that is gone or a trip that changed would only repeat itself; a
    // failure without such a cause may pass.
    const isPassing = refusal === undefined && notice !== tripChanged;
    yield* put(actions.setOverlapJourneyError({ stopLoading: true, reason, isPassing }));
    yield* put(actions.setCreateBookingApiLoader(false));
    // Spawned, because a search ends the worker of a booking.
    if (isGone && !order.isPreselected) yield* spawn(searchAgain);
  }
}
