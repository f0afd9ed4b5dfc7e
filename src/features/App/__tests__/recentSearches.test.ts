import type { SearchParams } from '#/types/search';
import { trip } from '#/utils/trip';
import { initialState } from '../model/initialState';
import { repeatableSearches } from '../model/rules/recentSearches';

const now = new Date(2026, 4, 10, 15);

const searchFor = (onward: string, back = ''): SearchParams => ({
  ...initialState.searchParams,
  tripType: back ? '2' : '1',
  ...trip.sanitizeTripDates({ onWardDate: onward, returnDate: back }),
});

const daysOf = ({ onWardDate, returnDate }: SearchParams) =>
  [onWardDate, returnDate].map((date) => date && trip.getFormattedDate(date));

it.each([
  ['of a day to come', searchFor('2026-06-01'), ['2026-06-01', '']],
  ['of today', searchFor('2026-05-10'), ['2026-05-10', '']],
  ['of a past day', searchFor('2026-05-09'), ['2026-05-17', '']],
  ['whose return is past too', searchFor('2026-05-01', '2026-05-04'), ['2026-05-17', '2026-05-24']],
  ['whose return is still to come', searchFor('2026-05-09', '2026-05-30'), ['2026-05-17', '2026-05-30']],
])('offers a search %s for a day that can be booked', (_, search, days) => {
  expect(repeatableSearches([search], now).map(daysOf)).toEqual([days]);
});

it('offers searches once that only differed in their past days', () => {
  expect(repeatableSearches([searchFor('2026-05-01'), searchFor('2026-05-02')], now)).toHaveLength(1);
});
