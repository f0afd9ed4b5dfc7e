import { showTotal } from '#/shared/FareBreakUp/amounts';
import { useFlightResults } from './FlightResultsContext';

/** Writes amounts in the currency of the search, as the total below them is written. */
export function useAmount() {
  const { currency } = useFlightResults().search;
  return (amount: number) => showTotal(currency, amount);
}
