/*
 * Checks the first and last day that a search offers, under a clock frozen on 8 March 2024. Small
 * builders make only the parts of a booking that the cases need, and each row's tuple is spread
 * into the call as its arguments. With nothing else to narrow it, the range runs from today to the
 * same day a year later.
 */
import { trip } from '#/utils/trip';
import { searchDateLimits } from '../model/rules/searchDateLimits';

jest.useFakeTimers({ now: new Date(2024, 2, 8, 15) });

const station = (stationCode: string) => ({ stationCode, fullName: stationCode });
const onward = { origin: station('DEL'), destination: station('BOM') };
const back = { origin: station('BOM'), destination: station('DEL') };

const journey = (origin: string, destination: string, day: string) => ({
  designator: { origin, destination, departure: `${day}T10:00:00` },
});
/**
 * Keyed by the birthday itself, so two equal birthdays would collapse into one passenger.
 */
const born = (...birthdays: string[]) =>
  Object.fromEntries(birthdays.map((dateOfBirth) => [dateOfBirth, { info: { dateOfBirth } }]));

const booking = (journeys: readonly ReturnType<typeof journey>[], promotionCode?: string, passengers = {}) => ({
  journeys,
  passengers,
  typeOfSale: { promotionCode },
});
const there = journey('DEL', 'BOM', '2024-04-01');
const andBack = journey('BOM', 'DEL', '2024-04-10');
/**
 * Departs before the frozen day, so the return flight's first day stays 8 March instead of going
 * back to 2 March.
 */
const flown = journey('DEL', 'BOM', '2024-03-02');
const withInfant = (dateOfBirth: string) => ({ mother: { info: { dateOfBirth: null }, infant: { dateOfBirth } } });
const seniors = born('1945-06-10T00:00:00', '1944-04-20T00:00:00', '1940-01-01T00:00:00');

// The narrower bound wins: a fare that ends on 5 April beats the return flight of 10 April, one
// that ends on 5 June does not. An infant born on 20 May 2022 can fly until 19 May 2024, the day
// before the second birthday. Among the seniors the youngest decides: born on 10 June 1945, 80 on
// 10 June 2025, which is after the last day, so no day is left.
it.each<[string, Parameters<typeof searchDateLimits>, string, string]>([
  ['a new search', [onward], '2024-03-08', '2025-03-08'],
  ['the only flight', [onward, booking([there])], '2024-03-08', '2025-03-08'],
  ['the onward flight', [onward, booking([there, andBack])], '2024-03-08', '2024-04-10'],
  ['the return flight', [back, booking([there, andBack])], '2024-04-01', '2025-03-08'],
  ['the return flight after the onward one', [back, booking([flown, andBack])], '2024-03-08', '2025-03-08'],
  ['a fare that ends', [onward, booking([there, andBack]), '2024-04-05'], '2024-03-08', '2024-04-05'],
  ['a fare that ends later', [onward, booking([there, andBack]), '2024-06-05'], '2024-03-08', '2024-04-10'],
  ['an infant’s flight', [onward, booking([there], '', withInfant('2022-05-20'))], '2024-03-08', '2024-05-19'],
  ['a super senior’s flight', [onward, booking([there], 'SSTZ', seniors)], '2025-06-10', '2025-03-08'],
  ['an old super senior’s flight', [onward, booking([there], 'SSTZ', born('1930-01-01'))], '2024-03-08', '2025-03-08'],
])('for %s', (_, given, first, last) => {
  const { minDate, maxDate } = searchDateLimits(...given);
  expect([minDate, maxDate].map((date) => trip.getFormattedDate(date))).toEqual([first, last]);
});
