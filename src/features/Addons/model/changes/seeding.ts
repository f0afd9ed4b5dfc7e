/*
 * Derives the add-ons state from the booking and later from the offers. `seedFromBooking` comes
 * first and resets the choices to what is sold; `seedFromOffers` then builds on that loaded state,
 * correcting the stock of meals and completing wheelchairs. Both return a partial state for the
 * caller to merge. `readBooked` is the part that no choice influences, which is why `refresh` uses
 * it as well.
 */
import type { AvailableSsrTable, InsuranceState } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { extractTarlaMaxData, getSeatMealComboData, getTarlaPlusComboData } from '#/utils/booking/bundles';
import { getAutoCheckInData, getSSRCodesFromBookingsInAddonsPage } from '#/utils/booking/checkIn';
import { getDepartureInstant } from '#/utils/booking/flight';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { getInsuranceInfo } from '#/utils/booking/insurance';
import { extractBusinessClassJourneys, extractTarlaFlexData, hasFareOf } from '#/utils/booking/productClasses';
import { getTarlaMaxSeats } from '#/utils/booking/seats';
import { segmentsOf } from '#/utils/booking/segments';
import {
  getAddonsFromBookings,
  getAddonsFromBookingsInAddonsPage,
  getAddonsLeglevelFromBookings,
} from '#/utils/booking/soldAddons';
import { getAdjSeatDataFromBooking, getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { addWheelChairData } from '#/utils/booking/specialAssistance';
import { ZERO_CANCELLATION_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { mapValues } from '#/utils/mapValues';
import type { setAddonsBooking, setBookingSSRs } from '../actions';
import { getPaxCountWithTarlaMaxInCurrentSession } from '../rules/bundles/tarlaMaxSold';
import { readCommitted } from '../rules/committed';
import { readInsuredAgain } from '../rules/insurance/insuredTravellers';
import type { AddonsState, LoadedAddons } from '../types';

/**
 * Codes that `hasFareOf` looks for in a journey's segments. Without a journey that matches,
 * `isCardListed` leaves out the seat and meal combo.
 */
const SAVER_CLASSES = ['WB', 'RS', 'SR', 'ST', 'TS', 'SS', 'XA'];

type Seed = ReturnType<typeof setAddonsBooking>['data'];

/** A changed booking starts without insurance, unless it was chosen on this device. */
function seedInsurance(state: AddonsState, { bookingData, flow, isInsuranceLocallyOpted }: Seed): InsuranceState {
  // These two are taken out so that the spread below doesn't carry them into the state. `fee` and
  // `currencyCode` come after that spread and thus win over values of the same name.
  const { isInsuranceOpted, insurancePriceDomestic, ...info } = getInsuranceInfo(
    bookingData,
    [],
    state.currencyConversionData,
    state.travelInsuranceMeta,
  );
  const isLocallyOpted = isInsuranceLocallyOpted === true;
  // Insurance in the booking counts outside the modification flow. Within it, an insured booking
  // with no local choice gives false here, and `opt` becomes false with it.
  const isAlreadyOpted = isInsuranceOpted && (flow !== 'modificationFlow' || isLocallyOpted);
  return {
    ...info,
    isAlreadyOpted,
    isLocallyOpted,
    fee: 0,
    currencyCode: '',
    opt: isLocallyOpted || isAlreadyOpted,
    activeOptionId: isLocallyOpted || isInsuranceOpted ? 1 : 2,
  };
}

/** What the booking holds, whatever is chosen. */
export function readBooked(booking: Booking) {
  // `satisfies` checks the shape but keeps the exact type, so `booked.storedSeats` isn't possibly
  // undefined for `seedFromBooking`.
  return {
    currentBooking: booking,
    storedSSRs: getAddonsFromBookings(booking),
    storedSeats: getSeatDataFromBookingObject(booking),
    emptyAdjacentSeatsApi: getAdjSeatDataFromBooking(booking),
  } satisfies Partial<AddonsState>;
}

/** All that follows from the booking. What was chosen and not sent yet is replaced by what the booking holds. */
export function seedFromBooking(state: AddonsState, seed: Seed): Partial<AddonsState> {
  const { bookingData: booking, seatMapData, checkinJourneys } = seed;
  // A `committed` passed along with the seed takes precedence; the booking is read only when it is
  // undefined.
  const { committed = readCommitted(booking) } = seed;
  const booked = readBooked(booking);
  const tarlaMaxSeats = getTarlaMaxSeats(seatMapData, booking);

  // Chosen and stored seats start as the same object, and so do both tables of adjacent seats.
  // Changes must go through immer or a copy, or the stored side would change too and no difference
  // could be found. A journey is ahead only if all its flights are left and it departs strictly
  // after `seed.now`.
  return {
    ...booked,
    committed,
    selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
    selectedSSRsLegLevel: getAddonsLeglevelFromBookings(booking, state.availableSSRs),
    selectedSeats: booked.storedSeats,
    seatMapAll: seatMapData,
    tarlaMaxSeats,
    journeysAhead: booking.journeys
      .filter((journey) => flightsLeft(journey.segments) === 'all' && getDepartureInstant(booking, journey) > seed.now)
      .map(({ journeyKey }) => journeyKey),
    ...extractTarlaMaxData(booking, tarlaMaxSeats),
    ...extractTarlaFlexData(booking),
    tarlaSaverFareJourneys: booking.journeys
      .filter(({ segments }) => hasFareOf(segments, SAVER_CLASSES))
      .map(({ journeyKey }) => journeyKey),
    businessClassFareJourneys: extractBusinessClassJourneys(booking),
    seatMealComboAddonSegments: getSeatMealComboData(booking),
    tarlaPlusComboAddonSegments: getTarlaPlusComboData(booking),
    emptyAdjacentSeats: booked.emptyAdjacentSeatsApi,
    insurance: seedInsurance(state, seed),
    travellersDobList: readInsuredAgain(booking, seed, seed.travellersDobList),
    isZeroCancellationTnCChecked: getSSRCodesFromBookingsInAddonsPage(booking).includes(
      ZERO_CANCELLATION_SSR_KEY_BACKEND,
    ),
    isAutoCheckInOptionSelected: getAutoCheckInData(booking, checkinJourneys),
  };
}

/** Meals that the traveller holds already don't count against what is left of them. */
function restockMaxMeals(addons: LoadedAddons, offers: AvailableSsrTable): AvailableSsrTable {
  const meals = offers.tarlaMaxSSRs?.meals;
  if (!meals) return offers;
  // Number of passengers per segment, keyed like the meals below. It depends on the addons of the
  // current session, so the booking must have been seeded before.
  const held = Object.fromEntries(
    addons.currentBooking.journeys.flatMap(({ journeyKey, segments }) =>
      segments.map(({ segmentKey }) => [
        segmentKey,
        getPaxCountWithTarlaMaxInCurrentSession(addons, journeyKey, segmentKey),
      ]),
    ),
  );
  // Each meal of a segment gets the full count, whichever one is held: with 2 available and 3
  // passengers on the bundle it shows 5. A segment missing from `held` adds 0.
  const restocked = mapValues(meals, (offer, segmentKey) => ({
    ...offer,
    ssrs: offer.ssrs.map((meal) => ({ ...meal, available: meal.available + (held[segmentKey] ?? 0) })),
  }));
  // Copies on both levels keep the other TarlaMax offers and leave the delivered table unchanged.
  return { ...offers, tarlaMaxSSRs: { ...offers.tarlaMaxSSRs, meals: restocked } };
}

/** The offers tell on which legs the booked meals are served, and complete the booked wheelchairs. */
export function seedFromOffers(
  addons: LoadedAddons,
  { ssrs, metaInfo }: ReturnType<typeof setBookingSSRs>['data'],
): Partial<AddonsState> {
  // Starts from the offers just delivered, not from `addons.availableSSRs`, whose meals may
  // include the held ones already and would then count them twice.
  const availableSSRs = restockMaxMeals(addons, ssrs);
  const tellsLegs = segmentsOf(addons.currentBooking).every(({ segmentKey }) => ssrs.meals?.[segmentKey]?.legs);
  // Wheelchair details are added to the current choice, not to a fresh reading of the booking, so
  // what was chosen before the offers came is the starting point.
  return {
    availableSSRs,
    // The offers may come late: what was given up before doesn't come back with them.
    selectedSSRsLegLevel: tellsLegs
      ? addons.selectedSSRsLegLevel
      : getAddonsLeglevelFromBookings(addons.currentBooking, availableSSRs),
    selectedSSRs: addWheelChairData(addons.selectedSSRs, availableSSRs, metaInfo),
  };
}
