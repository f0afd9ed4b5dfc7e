/*
 * Fills a store with the add-ons of a sample booking by calling the backend's domain code
 * directly. openAddons prepares the reservation, dispatches what the add-ons need and returns the
 * flow for the page to pass on. The reservation opened last is kept in a module variable, from
 * which the saga below answers later requests for seat maps and fares. So there is one open
 * booking at a time, whichever store is passed in.
 */
import { put, takeLatest } from 'typed-redux-saga';
import {
  type fetchEmptySeatFare,
  type fetchSeatMaps,
  setAddonsBooking,
  setBookingSSRs,
  setEmptySeatFare,
  setSeatMaps,
  setTravelInsuranceMeta,
} from '#/features/Addons/model/actions';
import { EMPTY_SEAT_FARE, FETCH_SEAT_MAPS } from '#/features/Addons/model/constants';
import { addOnsReducer } from '#/features/Addons/model/reducer';
import type { AddonsFlow } from '#/features/Addons/model/types';
import { configureStore } from '#/features/App/store';
import type { TripFlow } from '#/types/flow';
import { metaInfo } from '../backend/data/metaInfo';
import { toBooking } from '../backend/domain/bookingRecord';
import { quoteSeatOn } from '../backend/domain/extraSeats';
import { salesFor } from '../backend/domain/offers';
import { offerTable } from '../backend/domain/offerTable';
import type { Reservation } from '../backend/domain/reservation';
import { sampleReservations } from '../backend/domain/sampleReservations';
import { seatMapsFor } from '../backend/domain/seatMaps';
import { commit, sellSsrs } from '../backend/domain/selling';

export interface Sample {
  readonly recordLocator: string;
  readonly flow: TripFlow;
  /** The code of an add-on that everybody has paid for already. */
  readonly paid: string;
}

/**
 * Taken once when the module loads, so that samples, offers and sales all reckon from the same
 * moment.
 */
const now = new Date();
/**
 * A booking without journeys has no flight to sell an add-on for.
 */
const reservations = sampleReservations(now).filter(({ journeys }) => journeys.length > 0);

export const recordLocators = reservations.map(({ recordLocator }) => recordLocator ?? '');

export const store = configureStore();
store.inject('addons', addOnsReducer);

/**
 * Undefined when there are no samples, hence the checks in the saga.
 */
let shown = reservations[0];

store.runSaga(function* () {
  // Answers for the one journey that was asked for, while openAddons passes no key when it loads
  // the booking.
  yield* takeLatest(FETCH_SEAT_MAPS, function* ({ data }: ReturnType<typeof fetchSeatMaps>) {
    if (shown) yield* put(setSeatMaps(seatMapsFor(shown, data.journeyKey)));
  });
  yield* takeLatest(EMPTY_SEAT_FARE, function* ({ data }: ReturnType<typeof fetchEmptySeatFare>) {
    if (shown) yield* put(setEmptySeatFare(quoteSeatOn(shown, data)));
  });
});

/**
 * Sells the add-on wherever the reservation is offered it: all possible sales are listed and those
 * with the code are kept. A code that matches none leaves the list empty, so nothing is added.
 */
function withPaid(reservation: Reservation, code: string): Reservation {
  const sales = salesFor(reservation, now)
    .map(({ sale }) => sale)
    .filter(({ ssrCode }) => ssrCode === code)
    .map((sale) => ({ ...sale, note: 'Medical Reason;Knee; hip' }));
  return commit(sellSsrs(reservation, sales, now), reservation.recordLocator ?? '', now);
}

/** The add-ons of a sample booking, as if their page had loaded them. */
export function openAddons({ recordLocator, flow, paid }: Sample, page = store): AddonsFlow | undefined {
  // An unknown locator opens the first sample instead of failing.
  const sample = reservations.find((candidate) => candidate.recordLocator === recordLocator) ?? reservations[0];
  if (!sample) return undefined;
  const reservation =
    flow === 'bookingFlow' ? { ...sample, recordLocator: null, payments: [] } : withPaid(sample, paid);
  // Must be the prepared reservation and not the sample, so that the saga's answers fit what the
  // page shows. In the booking flow it has neither locator nor payments; in the others it includes
  // what withPaid sold.
  shown = reservation;
  // Marks the journeys as being confirmed, for the modification flow only. The seat maps and
  // offers below are still made from the unmarked reservation.
  const changed = {
    ...reservation,
    journeys: reservation.journeys.map((journey) => ({ ...journey, isConfirming: true })),
  };
  const bookingData = toBooking(flow === 'modificationFlow' ? changed : reservation, now);
  const passengers = Object.keys(bookingData.passengers);
  // Every passenger on every segment. It counts as the check-in choice in webCheckInFlow, and the
  // other flows get an empty list.
  const everybody = bookingData.journeys.map(({ journeyKey, segments }) => ({
    journeyKey,
    segments: segments.map(({ segmentKey }) => ({ segmentKey, passengers })),
  }));
  const addonsFlow = { flow, checkinJourneys: flow === 'webCheckInFlow' ? everybody : [] };
  const seatMapData = seatMapsFor(reservation);
  page.dispatch(setTravelInsuranceMeta(metaInfo.travelInsurance));
  page.dispatch(
    setAddonsBooking({
      bookingData,
      seatMapData,
      travellersDobList: [],
      now,
      ...addonsFlow,
    }),
  );
  // Priced in the booking's own currency.
  page.dispatch(setBookingSSRs({ ssrs: offerTable(reservation, reservation.currencyCode, now), metaInfo }));
  return addonsFlow;
}
