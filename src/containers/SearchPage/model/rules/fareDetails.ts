/*
 * Brings together the chosen journeys and what the booking takes for them. The journeys are looked
 * up in the search results, the amounts in the booking's fare break-up, both by trip index: 0 for
 * the way out, 1 for the way back.
 */
import type { FlightKeys } from '#/types/availability';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import type { FlightResults, TripIndex } from '../types';
import { findJourney, getJourneyDetails } from './journeys';

/** What the booking takes for a chosen fare. */
function amountOf(booking: Maybe<Booking>, tripIndex: TripIndex, fare: Maybe<FlightKeys>) {
  // The break-up is worked out only once the booking has journeys and a fare is chosen. Otherwise
  // the amount is 0, so the total can be added up without a check: 5000 for a one-way trip is 5000
  // + 0.
  return booking.journeys && fare.journeyKey ? getFareBreakUp(booking).journeyTotalAmount[tripIndex].value : 0;
}

export const getTotalFare = (booking: Maybe<Booking>, onward: Maybe<FlightKeys>, back: Maybe<FlightKeys>) =>
  amountOf(booking, 0, onward) + amountOf(booking, 1, back);

/** The chosen journeys with their prices, as the price footer unfolds them. */
export function getFareDetails(
  booking: Maybe<Booking>,
  onward: Maybe<FlightKeys>,
  back: Maybe<FlightKeys>,
  flights: Maybe<FlightResults>,
  currencyvalue = 'INR',
) {
  // Undefined when no journey is chosen or the results no longer hold it, even if the booking
  // still gives an amount.
  const dataOf = (tripIndex: TripIndex, fare: Maybe<FlightKeys>) => {
    const journey = findJourney(flights, tripIndex, fare.journeyKey);
    return journey && getJourneyDetails(journey);
  };
  return {
    isRoundTrip: flights.trips?.length === 2,
    onwardData: dataOf(0, onward),
    returnData: dataOf(1, back),
    onwardAmount: amountOf(booking, 0, onward),
    returnAmount: amountOf(booking, 1, back),
    currencyvalue,
  };
}

export type SearchFareDetails = ReturnType<typeof getFareDetails>;
