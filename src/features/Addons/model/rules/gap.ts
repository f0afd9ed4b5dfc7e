import type { SubFlow } from '../types';
import type { MealPlace } from './meals/heldMeals';
import type { PassengerOnBoard } from './passengersOnBoard';

/** The screen on which something can be chosen that is missing, for the passenger and on the flight that lack it. */
export interface Remedy {
  readonly path: 'seatmap' | 'meals' | 'wheelChair';
  /** The card to which the screen belongs; without one, that of the screen before. */
  readonly subFlow?: SubFlow;
  readonly place?: MealPlace;
  readonly query?: string;
}

/** What keeps the traveller from going on. */
export interface Gap {
  readonly errorMsg: string;
  readonly remedy: Remedy;
}

const placeOf = ({ journeyKey, segmentKey, passengerKey }: PassengerOnBoard) => ({
  journeyKey,
  segmentKey,
  passengerKey,
});

export const chooseSeats = ([first]: readonly PassengerOnBoard[], subFlow?: SubFlow): Remedy => ({
  path: 'seatmap',
  subFlow,
  place: first && placeOf(first),
});

/** The meals of a bundle are for the whole flight, all others for its legs. */
export const chooseMeals = ([first]: readonly PassengerOnBoard[], subFlow?: SubFlow): Remedy => ({
  path: 'meals',
  subFlow,
  place: first && {
    ...placeOf(first),
    ...(subFlow === 'hotMeals' && { legKey: first.segment.legs[0]?.legKey }),
  },
});
