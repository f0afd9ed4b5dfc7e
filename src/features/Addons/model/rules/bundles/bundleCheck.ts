import type { AvailableSsrTable } from '#/types/addons';
import { flightLabels, hasSeat, type PassengerOnBoard } from '../passengersOnBoard';

/** What the holders of a bundle still have to choose. */
export interface BundleCheck {
  readonly isSeatSelected: boolean;
  readonly isMealSelected: boolean;
  /** Where one of them has no seat or no meal. */
  readonly unfullfilledSegments: readonly string[];
}

type Test = (passenger: PassengerOnBoard) => boolean;

export function checkBundle(
  passengers: readonly PassengerOnBoard[],
  lacksMeal: Test,
  needsSeat: Test = () => true,
): BundleCheck {
  const lacksSeat: Test = (passenger) => needsSeat(passenger) && !hasSeat(passenger);
  return {
    isSeatSelected: !passengers.some(lacksSeat),
    isMealSelected: !passengers.some(lacksMeal),
    unfullfilledSegments: flightLabels(passengers.filter((passenger) => lacksSeat(passenger) || lacksMeal(passenger))),
  };
}

export const isComplete = ({ isSeatSelected, isMealSelected }: BundleCheck) => isSeatSelected && isMealSelected;

export const isMealOffered = ({ meals }: AvailableSsrTable, segmentKey: string, codes: readonly string[]) =>
  meals?.[segmentKey]?.ssrs.some(({ ssrCode }) => codes.includes(ssrCode)) ?? false;
