import { call, put } from 'typed-redux-saga';
import { fetchConvenienceFee } from '#/api/payments';
import { setConvenienceFee } from '../model/actions';

export function* loadFee() {
  try {
    const { data } = yield* call(fetchConvenienceFee);
    yield* put(setConvenienceFee(data));
  } catch {
    // Pay asks again.
  }
}
