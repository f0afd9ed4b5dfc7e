import { segmentKeyOf } from './flightRecords';
import type { BookedJourney } from './reservation';

/** Of one passenger for one flight. */
export const passOf = (segmentKey: string, passengerKey: string) => `${segmentKey} ${passengerKey}`;

/** For all flights of the journey. */
export const passesFor = ({ flights }: Pick<BookedJourney, 'flights'>, passengerKeys: readonly string[]) =>
  flights.flatMap((flight) => passengerKeys.map((passengerKey) => passOf(segmentKeyOf(flight), passengerKey)));
