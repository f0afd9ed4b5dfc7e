import type { Action } from 'redux';
import { put, select } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';
import { selectBookingByPNR } from '#/features/Trips/model/selectors';
import { type ShownPage, thisPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { changeInTurn } from './openForChange';
import { showAgain, showChanged } from './showChanged';
import { toTheEnd } from './toTheEnd';

export interface Changed {
  /** The trip after the change; missing where it is to be read again. */
  readonly trip?: Booking;
  /** Leads on from the page, unless its traveller has left it, and tells how it went. */
  readonly tell: (page: ShownPage) => Action | undefined;
}

interface TripChange<Order> {
  /**
   * Asks for what the trip lacks of the order: an earlier request may have been carried out, though its answer got lost.
   * Gets the trip as the traveller saw it, too.
   */
  readonly make: (trip: OpenBooking, order: Order, shown: Booking) => Generator<unknown, Changed>;
  readonly failed: (failure: unknown) => Action;
  readonly done: () => Action;
}

/**
 * The worker of a change to the open trip. It goes on to the end, and says how it went, though its traveller leaves the
 * feature. Afterwards the trip shows as it is, be it that the change has failed halfway.
 */
export const tripChange = <Order>({ make, failed, done }: TripChange<Order>) =>
  toTheEnd(function* ({ data }: Action & { readonly data: Order }) {
    const page = thisPage();
    const shown = yield* select(selectBookingByPNR);
    if (!shown.journeys) return;
    try {
      const { trip, tell } = yield* changeInTurn(shown, (open) => make(open, data, shown));
      yield* trip ? showChanged(trip) : showAgain(shown);
      yield* put(done());
      const told = tell(page);
      if (told) yield* put(told);
    } catch (failure) {
      yield* put(failed(failure));
      yield* showAgain(shown);
      yield* put(done());
    }
  });
