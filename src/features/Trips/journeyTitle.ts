import type { Booking, Journey } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';

/** "Delhi to Goa on 21st Mar 2024" */
export const journeyTitle = (
  { stationsFullName: names }: Booking,
  { designator: { origin, destination, departure } }: Journey,
) => `${names[origin]} to ${names[destination]} on ${dateUtils.format(departure, 'Do MMM YYYY')}`;
