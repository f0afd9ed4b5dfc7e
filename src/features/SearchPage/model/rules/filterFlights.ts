/*
 * Leaves out the journeys with stops for each trip whose filter asks for direct flights. The
 * filters are matched to the trips by index, and without such a filter the very same results
 * object comes back.
 */
import { FILTER_DIRECT_FLIGHTS } from '../constants';
import type { FlightResults, TripIndex } from '../types';
import { withJourneys } from './sortFlights';

const TRIPS: readonly TripIndex[] = [0, 1];

/** All journeys but those that a trip's filter leaves out. */
export const filterFlights = (results: FlightResults, filters: readonly string[]) =>
  TRIPS.filter((tripIndex) => filters[tripIndex] === FILTER_DIRECT_FLIGHTS).reduce(
    (shown, tripIndex) => withJourneys(shown, tripIndex, (journeys) => journeys.filter(({ stops }) => stops === 0)),
    results,
  );

/**
 * Looks through both trips; a trip that is null holds nothing.
 */
export const holdsJourney = ({ trips }: FlightResults, journeyKey?: string) =>
  trips.some((trip) => trip?.journeysAvailable.some((journey) => journey.journeyKey === journeyKey));
