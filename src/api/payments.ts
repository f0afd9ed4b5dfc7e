import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

interface ExchangeRate {
  readonly exchangeRate: number;
}

/** From rupees to the currency. */
export const readExchangeRate = (currency: string) =>
  clientApi.get<ExchangeRate>(`${endpoints.currencyConverter}/${currency}`);

export const readExchangeRateToRupees = (currency: string) =>
  clientApi.get<ExchangeRate>(`${endpoints.currencyConverterToINR}/${currency}`);
