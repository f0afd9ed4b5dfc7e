import type { SubFlow } from '../types';
import type { MealPlace } from './meals/heldMeals';
import type { PassengerOnBoard } from './passengersOnBoard';

/** The screen on which an add-on is chosen. */
export interface AddonScreen {
  readonly path: string;
  /** The card to which it belongs; without one, that of the screen before. */
  readonly subFlow?: SubFlow;
  /** For whom it opens, and on which flight. */
  readonly place?: MealPlace;
  readonly query?: string;
}

/** What keeps the traveller from going on. */
export interface Gap {
  readonly errorMsg: string;
  /** Where it can be chosen, if at all. */
  readonly remedy?: AddonScreen;
}

const placeOf = ({ journeyKey, segmentKey, passengerKey }: PassengerOnBoard) => ({
  journeyKey,
  segmentKey,
  passengerKey,
});

export const chooseSeats = ([first]: readonly PassengerOnBoard[], subFlow?: SubFlow): AddonScreen => ({
  path: 'seatmap',
  subFlow,
  place: first && placeOf(first),
});

/** The meals of a bundle are for the whole flight, all others for its legs. */
export const chooseMeals = ([first]: readonly PassengerOnBoard[], subFlow?: SubFlow): AddonScreen => ({
  path: 'meals',
  subFlow,
  place: first && {
    ...placeOf(first),
    ...(subFlow === 'hotMeals' && { legKey: first.segment.legs[0]?.legKey }),
  },
});
