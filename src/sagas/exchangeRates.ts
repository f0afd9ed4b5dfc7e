import type { Action } from 'redux';
import { all, call, put } from 'typed-redux-saga';
import { readExchangeRate, readExchangeRateToRupees } from '#/api/payments';
import type { ExchangeRate } from '#/types/exchangeRate';

type Show = (rate: ExchangeRate) => Action;

function* fetchRate(read: typeof readExchangeRate, currency: string, show: Show) {
  try {
    const rate = yield* call(read, currency);
    yield* put(show(rate));
  } catch {
    // The last rate stands.
  }
}

/** Reads what a currency is worth, from rupees and in rupees. */
export function* fetchRates(currency: string, show: Show, showInRupees: Show) {
  yield* put(showInRupees({ exchangeRate: 0 })); // it may be that of another currency
  yield* all([
    call(fetchRate, readExchangeRate, currency, show),
    call(fetchRate, readExchangeRateToRupees, currency, showInRupees),
  ]);
}
