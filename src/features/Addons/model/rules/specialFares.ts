import type { MealsMetaInfo, MetaInfo } from '#/types/config';
import { getDepartureInstant } from '#/utils/booking/flight';
import { MEAL_SSR_KEY, TARLA_PLUS_SSR_KEY } from '#/utils/booking/ssrCodes';
import { HOUR } from '#/utils/durations';
import type { AddonsFlow, LoadedAddons } from '../types';
import { isAfterSale } from './flow';
import { isChosenOnBoard, readMealFlight } from './meals/mealFlight';
import { hasSeat, type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';

/** Closer to the departure no meal can be ordered any more. */
const HOURS_OF_NOTICE = 6;

const isTooLateForMeals = ({ currentBooking }: LoadedAddons, { journey }: PassengerOnBoard, now: Date) =>
  getDepartureInstant(currentBooking, journey).getTime() < now.getTime() + HOURS_OF_NOTICE * HOUR;

const isFreeMealOffered = ({ availableSSRs }: LoadedAddons, { segmentKey, passengerKey }: PassengerOnBoard) =>
  availableSSRs.meals?.[segmentKey]?.ssrs.some(
    ({ passengersAvailability }) => passengersAvailability[passengerKey]?.price === 0,
  ) ?? false;

const hasFreeMeal = ({ ssrs, legMeals: [firstLeg = []] }: PassengerOnBoard) =>
  Boolean(ssrs[MEAL_SSR_KEY]?.length) || firstLeg.some(({ finalAmountOfAddon }) => finalAmountOfAddon === 0);

/** A government employee's fare includes a seat and, until the sale, a free meal where one is offered. */
export function checkGovtRequiredAddons(addons: LoadedAddons, addonsFlow: AddonsFlow, now = new Date()) {
  const passengers = passengersOnBoard(addons, addonsFlow);
  return {
    isPaxSeatSelected: passengers.every(hasSeat),
    isMealSelected:
      isAfterSale(addonsFlow) ||
      passengers.every(
        (passenger) =>
          !isFreeMealOffered(addons, passenger) || hasFreeMeal(passenger) || isTooLateForMeals(addons, passenger, now),
      ),
  };
}

/** The meals that a TarlaFlex fare includes on the flight, if they are served on its aircraft. */
function includedMeals(
  { availableSSRs }: LoadedAddons,
  { segmentKey, segment }: PassengerOnBoard,
  { tarlaFlexComplementaryMeals = [] }: Pick<MetaInfo, 'tarlaFlexComplementaryMeals'>,
  { mealsSetting }: Pick<MealsMetaInfo, 'mealsSetting'>,
) {
  const offers = availableSSRs.meals?.[segmentKey]?.ssrs ?? [];
  const offered = tarlaFlexComplementaryMeals.filter((code) => offers.some(({ ssrCode }) => ssrCode === code));
  const { equipmentType, equipmentTypeSuffix } = segment.legs[0]?.legInfo ?? {};
  const aircraft = [equipmentType, equipmentTypeSuffix].filter(Boolean).join('-');
  const setting = mealsSetting?.meals.find(({ code }) => offered.includes(code));
  return setting?.equipmentTypes?.includes(aircraft) ? tarlaFlexComplementaryMeals : [];
}

/** Whether somebody on a TarlaFlex fare is still to choose the free meal of the journey's first flight. */
export const checkTarlaFlexMeals = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  metaInfo: Pick<MetaInfo, 'tarlaFlexComplementaryMeals'>,
  mealsMetaInfo: Pick<MealsMetaInfo, 'mealsSetting'>,
  now = new Date(),
) =>
  passengersOnBoard(addons, addonsFlow)
    .filter(({ journeyKey }) => addons.tarlaFlexFareJourneys.includes(journeyKey))
    .filter(({ journey, segment }) => segment === journey.segments[0])
    .filter((passenger) => {
      const flight = readMealFlight(addons, passenger, {}, now);
      return flight && !isChosenOnBoard(flight);
    })
    .filter(({ segmentKey, seat, ssrs }) => {
      const isInMaxSeat = seat.unitKey && addons.tarlaMaxSeats[segmentKey]?.includes(seat.unitKey);
      return !isInMaxSeat && !ssrs[TARLA_PLUS_SSR_KEY]?.length;
    })
    .some((passenger) => {
      const codes = includedMeals(addons, passenger, metaInfo, mealsMetaInfo);
      const [firstLeg = []] = passenger.legMeals;
      return codes.length > 0 && !firstLeg.some(({ ssrCode }) => codes.includes(ssrCode));
    });
