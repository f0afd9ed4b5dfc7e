import { call, put } from 'typed-redux-saga';
import { readEmptySeatFare, readSeatMaps } from '#/api/addons';
import { addError } from '#/features/App/model/actions';
import { thisPage } from '#/platform/navigation';
import { EMPTY } from '#/utils/empty';
import { errorFrom, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { openAddonsBooking } from './openAddonsBooking';

const noSeatMaps = notice('seat_map_not_fetched', 'Something went wrong. Please try again.', { duration: 6000 });

export function* fetchSeatMaps({ data }: ReturnType<typeof actions.fetchSeatMaps>) {
  const page = thisPage();
  try {
    const seatMaps = yield* call(readSeatMaps, yield* call(openAddonsBooking), data.journeyKey);
    if (seatMaps.data.length === 0) throw noSeatMaps;
    yield* put(actions.setSeatMaps(seatMaps.data));
  } catch (failure) {
    yield* put(actions.setSeatMaps([]));
    if (!page.shows()) return;
    yield* put(addError(errorFrom(failure, noSeatMaps)));
    page.replace(data.redirectUrl);
  }
}

/** Without a fare the seat is chosen all the same, and none is offered beside it. */
export function* fetchEmptySeatFare({ data }: ReturnType<typeof actions.fetchEmptySeatFare>) {
  try {
    const { data: fareData } = yield* call(readEmptySeatFare, yield* call(openAddonsBooking), data);
    yield* put(actions.keepSeatFare({ Depature: data.DepatureStation, Arrival: data.ArrivalStation, fareData }));
    yield* put(actions.setEmptySeatFare(fareData));
  } catch {
    yield* put(actions.setEmptySeatFare(EMPTY));
  }
}
