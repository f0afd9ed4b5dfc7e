import { call, put } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';
import { fetchConvenienceFee } from '#/api/payments';
import { setConvenienceFee } from '../model/actions';

export function* loadFee(booking: OpenBooking) {
  try {
    const { data } = yield* call(fetchConvenienceFee, booking);
    yield* put(setConvenienceFee(data));
  } catch {
    // Pay asks again.
  }
}
