/*
 * Decides whether the chosen fares may go on to the passengers. It needs a booking and a fare for
 * each trip, then runs through the possible refusals and shows the first that applies. Without a
 * refusal the fares go to orderBooking, which can still turn down a special fare that is sold out.
 */
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import type { Booking, Segment } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import type { Maybe } from '#/types/maybe';
import type { SearchParams } from '#/types/search';
import { REBOOK } from '#/utils/booking/flow';
import { getJourneyFare } from '#/utils/booking/productClasses';
import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { isComplete, minutesOfStay, readChoice, SHORTEST_STAY } from './choice';
import { orderBooking } from './chooseFare';
import { findInfantsLimit } from './lastDayOfInfants';
import {
  flightsTooClose,
  infantTooOld,
  promoCodeMissing,
  promoCodeNotAccepted,
  SEAT_STOCKS,
  sameFlightAgain,
} from './refusals';

/** Sold to holders of a promotion code alone. */
const PROMOTED_CLASSES = ['CP', 'PC', 'CE', 'EC', 'SA', 'AS'];

/**
 * A booking passes if none of its journeys has a promoted class. Otherwise it needs a code, and
 * one that is in neither of the two lists of the settings.
 */
function findPromoRefusal({ journeys, typeOfSale }: Booking, metaInfo: MetaInfo) {
  const needsCode = journeys.some((journey) => PROMOTED_CLASSES.includes(getJourneyFare(journey)?.productClass ?? ''));
  const { promotionCode } = typeOfSale;
  if (!needsCode) return undefined;
  if (!promotionCode) return promoCodeMissing;
  const refused = [...(metaInfo.standardPromos ?? []), ...(metaInfo.blockNewPromoApplication ?? [])];
  return refused.includes(promotionCode) ? promoCodeNotAccepted : undefined;
}

/**
 * Compares the special seats left on each segment with the travellers who need them, and words the
 * refusal for the last segment that has too few.
 */
function findSeatRefusal(
  { journeys, typeOfSale }: Booking,
  { specialCategory, flow, pax }: SearchParams,
  journeyKey?: string,
) {
  // A stock matters if its category was searched for or is the booking's promotion code. For
  // unaccompanied minors only the search counts.
  const stocks = SEAT_STOCKS.filter(
    ({ category }) =>
      specialCategory === category || (category !== UNACCOMPANIED_MINOR && typeOfSale.promotionCode === category),
  );
  const [first] = stocks;
  if (!first) return undefined;

  const nests: readonly string[] = stocks.map(({ nest }) => nest);
  const hasTooFew = ({ legs }: Segment) => {
    // The last matching entry among the segment's legs decides. Without one, 0 seats count as
    // left, so a single traveller is too many.
    const stock = legs.flatMap(({ ssrs = [] }) => ssrs).findLast(({ ssrNestCode }) => nests.includes(ssrNestCode));
    return stocks.some(({ traveller }) => (stock?.available ?? 0) < pax[traveller]);
  };
  // A rebooking checks only the journey with the given key; other flows check them all.
  const segment = journeys
    .filter((journey) => flow !== REBOOK || journey.journeyKey === journeyKey)
    .flatMap(({ segments }) => segments)
    .findLast(hasTooFew);
  // If several stocks apply, the first one words the refusal.
  return segment && first.refuse(segment);
}

/** Whether a change of flight leads back to the flight that it should replace. */
const isSameFlight = (chosen: Booking, { journeys: earlier = [] }: Maybe<Booking>) =>
  chosen.journeys.some(
    ({ designator, segments }) =>
      segments[0]?.isConfirming &&
      earlier.some(
        (before) =>
          designator.departure === before.designator.departure &&
          segments.some(({ identifier }) => identifier.identifier === before.segments[0]?.identifier.identifier),
      ),
  );

/** Goes on to the passengers with the chosen fares, to pay them or just a hold, or tells what stands in the way. */
export function continueBooking(state: AppState, fareLockCode?: string) {
  const { currentBooking, currentBookingByPNR, flightsList } = state.search;
  const { searchParams, metaInfo } = state.app;
  const choice = readChoice(state.search);
  // Nothing is dispatched until the booking has arrived and each trip has its fare.
  if (!currentBooking.journeys || !isComplete(choice)) return [];

  const infantsLimit = findInfantsLimit(currentBooking);
  // A one-way trip has no stay; infinity keeps it clear of both comparisons below.
  const stay = minutesOfStay(flightsList, choice) ?? Number.POSITIVE_INFINITY;
  // The order decides which message is shown. A stay of -30 minutes is refused before the infants
  // and seats are looked at, while one of 60 is refused only if nothing else stands in the way. A
  // hold skips the check of the promotion code.
  const refusal =
    (!fareLockCode && findPromoRefusal(currentBooking, metaInfo)) ||
    (stay <= 0 && flightsTooClose) ||
    (searchParams.flow === REBOOK && isSameFlight(currentBooking, currentBookingByPNR) && sameFlightAgain) ||
    (infantsLimit && infantTooOld(infantsLimit)) ||
    findSeatRefusal(currentBooking, searchParams, choice[0]?.journeyKey) ||
    (stay < SHORTEST_STAY && flightsTooClose);
  if (refusal) return [addError(refusal)];
  return orderBooking(state, choice, fareLockCode ? { fareLockSelected: true, fareLockCode } : {});
}
