import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

/** The day so many days from now, as addresses name it or in another pattern. */
export const dayIn = (days: number, pattern = 'YYYY-MM-DD') => dayjs().add(days, 'day').format(pattern);

const fromDelhiToMumbai = {
  from: 'DEL',
  to: 'BOM',
  tripType: 1,
  departure: dayIn(10),
  adult: 1,
  child: 0,
  srCitizen: 0,
  infant: 0,
  currency: 'INR',
};

/** Opens the results of a one-way search from Delhi to Mumbai, or of one that differs from it. */
export function openResults(page: Page, changes: Readonly<Record<string, string | number>> = {}, path = '/search') {
  const query = Object.entries({ ...fromDelhiToMumbai, ...changes }).map((entry) => entry.join('='));
  return page.goto(`${path}?${query.join('&')}`);
}
