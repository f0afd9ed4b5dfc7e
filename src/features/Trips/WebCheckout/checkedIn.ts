import type { Booking } from '#/types/booking';
import type { CheckoutSegment } from '#/types/checkin';

/** The boarding pass of one passenger for one flight. */
export interface Pass {
  readonly journeyKey: string;
  readonly segmentKey: string;
  readonly passengerKey: string;
}

export const isSamePass = (one: Pass, other: Pass) =>
  one.segmentKey === other.segmentKey && one.passengerKey === other.passengerKey;

/** All that could be given back, flight by flight. */
export const passesOf = ({ journeys, passengers }: Booking): readonly Pass[] =>
  journeys.flatMap(({ journeyKey, segments }) =>
    segments.flatMap(({ segmentKey, passengerSegment }) =>
      Object.keys(passengers)
        .filter((passengerKey) => (passengerSegment[passengerKey]?.liftStatus ?? 0) > 0)
        .map((passengerKey) => ({ journeyKey, segmentKey, passengerKey })),
    ),
  );

/** A request for each flight. */
export const checkoutSegments = (passes: readonly Pass[]): readonly CheckoutSegment[] =>
  [...new Set(passes.map(({ segmentKey }) => segmentKey))].map((segmentKey) => ({
    segmentKey,
    passengers: passes.filter((pass) => pass.segmentKey === segmentKey).map(({ passengerKey }) => ({ passengerKey })),
  }));
