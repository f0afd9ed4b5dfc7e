import type { Journey, Segment } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { getFlightDurationInMinutes } from '#/utils/booking/flight';
import { hasFareOf } from '#/utils/booking/productClasses';
import { findJourney } from '#/utils/booking/segments';
import { dateUtils } from '#/utils/dateUtils';
import { stationInstant } from '#/utils/stationTime';
import type { LoadedAddons } from '../../types';
import type { MealPlace } from './heldMeals';
import { CATEGORIES, type ServedMeal } from './servedMeals';

/** What decides about the meals on board. */
export interface MealFlight {
  readonly journey: Journey;
  readonly segment: Segment;
  /** From departure to arrival. */
  readonly minutes: number;
  /** Whole hours until the departure. */
  readonly hoursLeft: number;
  /** Sold at the fare of a company. */
  readonly isCorporate: boolean;
}

/** From here on the meal of a fare or bundle is chosen on board. */
export const HOURS_OF_NOTICE = 6;
const LONG_FLIGHT = 75;
const SANDWICH = 'SANDWICH';

export const isLong = ({ minutes }: MealFlight) => minutes > LONG_FLIGHT;

export const isChosenOnBoard = ({ hoursLeft }: Pick<MealFlight, 'hoursLeft'>) => hoursLeft <= HOURS_OF_NOTICE;

export const isDSixJourney = (flight: MealFlight) => flight.hoursLeft > 0 && isChosenOnBoard(flight);

export function readMealFlight(
  { currentBooking }: LoadedAddons,
  { journeyKey, segmentKey }: MealPlace,
  { corporateProductClass = [] }: Partial<Pick<MetaInfo, 'corporateProductClass'>>,
  now: Date,
): MealFlight | undefined {
  const journey = findJourney(currentBooking, journeyKey);
  const segment = journey?.segments.find((candidate) => candidate.segmentKey === segmentKey);
  if (!journey || !segment) return undefined;
  const { origin, destination, departure, arrival } = segment.designator;
  const { [origin]: from = 0, [destination]: to = 0 } = currentBooking.stationCodeTimeZoneOffsets;
  return {
    journey,
    segment,
    minutes: Number(getFlightDurationInMinutes(arrival, departure, to, from)),
    hoursLeft: dateUtils.differenceInHours(stationInstant(departure, from), now),
    isCorporate: hasFareOf(journey.segments, corporateProductClass),
  };
}

/** Some meals are served on certain aircraft alone, as in "73H-186". */
export function isOnAircraft({ segment }: MealFlight, { equipmentTypes }: ServedMeal) {
  const { equipmentType, equipmentTypeSuffix } = segment.legs[0]?.legInfo ?? {};
  const aircraft = [equipmentType, equipmentTypeSuffix].filter(Boolean).join('-');
  return equipmentTypes?.includes(aircraft) ?? true;
}

/** Sandwiches are for shorter flights. On middling ones a company's travellers get nothing else. */
export function isServedOn(flight: MealFlight, { category, title }: ServedMeal) {
  if (isLong(flight)) return category.id !== CATEGORIES.sandwiches;
  const isSandwichFlight = flight.isCorporate && flight.minutes > 50 && flight.minutes < LONG_FLIGHT;
  return !isSandwichFlight || title === SANDWICH;
}
