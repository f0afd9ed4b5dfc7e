import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import { segmentsOf } from '#/utils/booking/segments';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { hasMealOf, isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';
import { checkBundle, isMealOffered } from './bundleCheck';
import { isTarlaMaxMealDisabled, isTarlaMaxMealDue } from './tarlaMaxMeal';

type TarlaMaxSettings = Partial<Pick<MetaInfo, 'mealsCodeForTMAX50Mins' | 'disabledTarlaMaxMealDates'>>;

/** Who holds TarlaMax on the flight. A flight that names nobody has the bundle for all, or for none. */
function isInBundle(
  { tarlaMaxAddonPax, tarlaMaxAddonSegments, tarlaMaxFareJourneys }: LoadedAddons,
  { journeyKey, segmentKey, passengerKey }: PassengerOnBoard,
) {
  const named = tarlaMaxAddonPax[segmentKey] ?? [];
  if (named.length > 0) return named.includes(passengerKey);
  return tarlaMaxFareJourneys.includes(journeyKey) || tarlaMaxAddonSegments.includes(segmentKey);
}

/** Everybody with TarlaMax needs a seat and, where one is due, the meal; on a TarlaMax fare all need a seat. */
export function checkTarlaMaxAddons(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  { mealsCodeForTMAX50Mins: mealCodes = [], disabledTarlaMaxMealDates }: TarlaMaxSettings,
  now = new Date(),
) {
  const { currentBooking, availableSSRs } = addons;
  const hasMaxFare = ({ journeyKey }: PassengerOnBoard) => isJourneyHasTarlaMaxProductClass(currentBooking, journeyKey);
  return checkBundle(
    passengersOnBoard(addons, addonsFlow),
    (passenger) =>
      isInBundle(addons, passenger) &&
      !hasMealOf(passenger, mealCodes) &&
      isMealOffered(availableSSRs, passenger.segmentKey, mealCodes) &&
      !isTarlaMaxMealDisabled(currentBooking, passenger.segment, disabledTarlaMaxMealDates, now) &&
      isTarlaMaxMealDue(addons, addonsFlow, passenger, hasMaxFare(passenger)),
    (passenger) => isInBundle(addons, passenger) || hasMaxFare(passenger),
  );
}

const PERSONAL_MAX_CLASSES = ['TC', 'CS'];

/** Corporate TarlaMax fares don't count here. */
export const checkIsTMAXFareJourney = (booking: Booking, journeyKey: string) =>
  segmentsOf(booking, journeyKey).some(({ fares }) =>
    fares.some(({ productClass }) => PERSONAL_MAX_CLASSES.includes(productClass)),
  );

export const areAllPaxAddedForTMAX = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  passengersOnBoard(addons, addonsFlow).every((passenger) => isMember(addons.tarlaMaxAddonPax, passenger));
