import { call, put } from 'typed-redux-saga';
import { readEmptySeatFare, readSeatMaps } from '#/api/addons';
import { EMPTY } from '#/utils/empty';
import * as actions from '../model/actions';
import { openAddonsBooking } from './openAddonsBooking';

/** Without a map the screen offers to load it again: whoever must have a seat would be led back to it at once. */
export function* fetchSeatMaps({ data }: ReturnType<typeof actions.fetchSeatMaps>) {
  try {
    const seatMaps = yield* call(readSeatMaps, yield* call(openAddonsBooking), data.journeyKey);
    yield* put(actions.setSeatMaps(seatMaps.data));
  } catch {
    yield* put(actions.setSeatMaps([]));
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
