import { createContext, useEffect, useState } from 'react';
import { dateUtils } from '#/utils/dateUtils';
import { daysAround } from './model/rules/days';

/** The days to choose from. */
export const DatesContext = createContext(daysAround());

function renewed(dates: ReturnType<typeof daysAround>) {
  const now = new Date();
  return dateUtils.differenceInCalendarDays(now, dates.Today) === 0 ? dates : daysAround(now);
}

/** Stays the same until midnight: whoever finds the page open the next morning reads that day's names. */
export function useDates() {
  const [dates, setDates] = useState(() => daysAround());
  useEffect(() => {
    const timer = setInterval(() => setDates(renewed), 1000);
    return () => clearInterval(timer);
  }, []);
  return dates;
}
