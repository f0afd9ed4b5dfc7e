import { currencySymbol } from '#/utils/currency';
import { stringFormatting } from '#/utils/stringFormatting';
import { useFlightResults } from './FlightResultsContext';

/** Writes amounts in the currency of the search. */
export function useAmount() {
  const symbol = currencySymbol(useFlightResults().search.currency);
  return (amount: number) => `${symbol} ${stringFormatting.getCurrencyFormatting(amount)}`;
}
