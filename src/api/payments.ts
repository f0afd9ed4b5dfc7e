import type { ExchangeRate } from '#/types/exchangeRate';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

/** From rupees to the currency. */
export const readExchangeRate = (currency: string) =>
  clientApi.get<ExchangeRate>(`${endpoints.currencyConverter}/${currency}`);

export const readExchangeRateToRupees = (currency: string) =>
  clientApi.get<ExchangeRate>(`${endpoints.currencyConverterToINR}/${currency}`);

/** Takes back what was paid with points and vouchers towards a booking that was left halfway. */
export const resetPartialPayment = () =>
  clientApi.delete<Readonly<Record<string, never>>>(endpoints.resetPartialPaymentState);
