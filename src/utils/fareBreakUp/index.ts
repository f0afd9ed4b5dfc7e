import type { Booking, Journey } from '#/types/booking';
import { roundToCents, sum } from '#/utils/booking/charges';
import { drinksCode } from '#/utils/booking/codeLists';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { getSplitData, type SplitChoices, type SplitData } from '#/utils/booking/splitData';
import { getAddonRows } from './addonRows';
import { priceOfFreeTests } from './addonRules';
import { getBookingRows } from './bookingRows';
import { getFareRows } from './fareRows';
import { readJourneyAddons } from './journeyAddons';
import { type FareBreakUpData, totalOf } from './types';

export type { AddonRow, FareBreakUpData, FareBreakUpRow } from './types';

const SHOWN_JOURNEYS = 2;

const NOTHING = { fares: [], addons: [], bookedAddons: [], freeTests: 0 };

/** A cancelled journey has no rows. */
function readJourney(booking: Booking, journey: Journey, { chosen, booked }: SplitData) {
  if (flightsLeft(journey.segments) === 'none') return NOTHING;
  const addons = readJourneyAddons(booking, journey, chosen);
  return {
    fares: getFareRows(booking, journey).filter(({ value }) => value !== 0),
    addons: getAddonRows(addons),
    bookedAddons: getAddonRows(readJourneyAddons(booking, journey, booked)),
    freeTests: priceOfFreeTests(addons),
  };
}

/** What a booking costs and what for, with the choices that are not part of it yet. All rows add up to the total. */
export function getFareBreakUp(booking: Booking, choices: SplitChoices = {}): FareBreakUpData {
  const split = getSplitData(booking, choices);
  const journeys = booking.journeys.slice(0, SHOWN_JOURNEYS).map((journey) => readJourney(booking, journey, split));
  const [onward = 0, back = 0] = journeys.map(({ fares, addons }) => totalOf(fares) + totalOf(addons));
  const freeTests = sum(journeys.map((journey) => journey.freeTests));
  const totalAmount = roundToCents(split.totalAmount - freeTests);
  const bookedAddons = journeys.flatMap((journey) => journey.bookedAddons);

  return {
    ...split,
    totalAmount,
    amountToPay: roundToCents(split.amountToPay - freeTests),
    journeyMainComponent: journeys.map(({ fares }) => fares),
    journeyAddons: journeys.map(({ addons }) => addons),
    journeyTotalAmount: [{ value: onward }, { value: back }],
    bookingRows: getBookingRows(booking, split, bookedAddons, totalAmount - onward - back),
    addonsTotal: totalOf(journeys.flatMap(({ addons }) => addons).filter(({ id }) => !drinksCode.includes(id))),
  };
}
