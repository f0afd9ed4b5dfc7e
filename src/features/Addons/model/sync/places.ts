import type { Place } from '#/types/addons';
import type { Booking } from '#/types/booking';

/** Every passenger on every flight. */
export const passengerPlaces = ({ journeys, passengers }: Booking): readonly Place[] =>
  journeys.flatMap(({ journeyKey, segments }) =>
    segments.flatMap(({ segmentKey }) =>
      Object.keys(passengers).map((passengerKey) => ({ journeyKey, segmentKey, passengerKey })),
    ),
  );
