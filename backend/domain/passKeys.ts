import { segmentKeyOf } from './flightRecords';
import type { BookedJourney } from './reservation';

/** Names the boarding pass of one passenger for one flight. */
export const passKeyOf = (segmentKey: string, passengerKey: string) => `${segmentKey} ${passengerKey}`;

/** For all flights of the journey. */
export const passKeysFor = ({ flights }: Pick<BookedJourney, 'flights'>, passengerKeys: readonly string[]) =>
  flights.flatMap((flight) => passengerKeys.map((passengerKey) => passKeyOf(segmentKeyOf(flight), passengerKey)));
