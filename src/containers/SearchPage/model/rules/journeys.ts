/*
 * Finds a journey of a trip by its key, and tells from a journey's fares and departure whether it
 * has business class and whether it falls into a given time window. The functions depend on their
 * arguments alone.
 */
import type { AvailabilityResult, AvailableJourney } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import { dateUtils } from '#/utils/dateUtils';
import type { FlightResults, TripIndex } from '../types';

const BUSINESS_CLASS = 'BC';

export const findJourney = ({ trips }: Maybe<FlightResults>, tripIndex: TripIndex, journeyKey?: string) =>
  trips?.[tripIndex]?.journeysAvailable.find((journey) => journey.journeyKey === journeyKey);

/**
 * A journey's fares are used for their keys alone; the product class stands in faresAvailable. A
 * key missing there counts as not business class.
 */
export const hasBusinessClass = (
  { fares }: AvailableJourney,
  faresAvailable: AvailabilityResult['faresAvailable'] = {},
) => Object.keys(fares).some((key) => faresAvailable[key]?.productClass === BUSINESS_CLASS);

/** Whether the journey leaves while TarlaMax comes without its meal; the end of the time belongs to it no more. */
export function isTarlaMaxMealDisabled(
  { designator }: AvailableJourney,
  window?: { readonly from: string; readonly till: string },
) {
  if (!window) return false;
  const { departure } = designator;
  // The start belongs to the window: from 06:00 till 10:00, a flight at 06:00 counts and one at
  // 10:00 doesn't.
  return dateUtils.compareAsc(window.from, departure) <= 0 && dateUtils.compareAsc(departure, window.till) < 0;
}
