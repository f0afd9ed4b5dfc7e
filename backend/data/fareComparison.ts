/**
 * Builds the table that compares fares: `row` turns the names of the including families into one
 * tick for each family, in the order of this list.
 */
const families = ['tarlasaver', 'tarlaflex', 'tarlamax', 'ltcprice', 'govtprice'];

/**
 * A family that is not named gets `show: false` rather than no entry: "Extra legroom" yields five
 * ticks, true for `tarlamax` alone. Names are plain strings, so a misspelt one compiles and merely
 * leaves its tick false.
 */
const row = (title: string, subTitle: string, ...included: readonly string[]) => ({
  title,
  subTitle,
  tick: families.map((fareType) => ({ fareType, show: included.includes(fareType) })),
});

/** The rows of the fare comparison, with the fare families that include each service. */
export const fareComparison = [
  row('Check-in baggage', '15 kg domestic, 20 kg international', ...families),
  row('Cabin baggage', '7 kg', ...families),
  row('Free date changes', 'Until 2 hours before departure', 'tarlaflex'),
  row('Free seat', 'Standard and preferred rows', 'tarlaflex', 'tarlamax', 'govtprice'),
  row('Extra legroom', 'Seats in the first rows', 'tarlamax'),
  row('Meal', 'Sandwich or hot meal, and a beverage*', 'tarlaflex', 'tarlamax', 'govtprice'),
  row('Priority services', 'Check-in, boarding and baggage first', 'tarlamax'),
];
