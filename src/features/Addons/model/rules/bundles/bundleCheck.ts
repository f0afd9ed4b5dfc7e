import { hasSeat, type PassengerOnBoard } from '../passengersOnBoard';

type Passengers = readonly PassengerOnBoard[];

/** The holders of a bundle who still have to choose. */
export interface BundleCheck {
  readonly withoutSeat: Passengers;
  readonly withoutMeal: Passengers;
}

type Test = (passenger: PassengerOnBoard) => boolean;

export const checkBundle = (passengers: Passengers, lacksMeal: Test, needsSeat: Test = () => true): BundleCheck => ({
  withoutSeat: passengers.filter((passenger) => needsSeat(passenger) && !hasSeat(passenger)),
  withoutMeal: passengers.filter(lacksMeal),
});

export const isComplete = ({ withoutSeat, withoutMeal }: BundleCheck) =>
  withoutSeat.length === 0 && withoutMeal.length === 0;
