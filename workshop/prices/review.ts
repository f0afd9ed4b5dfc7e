/*
 * Reshapes the break-up of a booking so that it covers the whole trip. Fare rows and add-on rows
 * are read for each journey and merged by id with `addUp`; only GST stays apart by direction. The
 * main rows are also condensed into three lines, and the services are split into kinds of baggage
 * and other add-ons.
 */
import type { Booking } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { carryonBoardCode, drinksCode, excessBaggagesCode, infantCode } from '#/utils/booking/codeLists';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import type { SplitChoices } from '#/utils/booking/splitData';
import { ADDITIONAL_BAG_SSR_KEY, ADJACENT_SEAT } from '#/utils/booking/ssrCodes';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { getAddonRows } from '#/utils/fareBreakUp/addonRows';
import { getFareRows } from '#/utils/fareBreakUp/fareRows';
import { readJourneyAddons } from '#/utils/fareBreakUp/journeyAddons';
import type { AddonRow, FareBreakUpRow } from '#/utils/fareBreakUp/types';
import { getPieceRows } from './pieceRows';

/** The choices that a booking doesn't hold yet; seats and services are those of the booking. */
export type ReviewChoices = Pick<SplitChoices, 'convenienceFee' | 'selectedInsurance' | 'seatMealComboAddonSegments'>;

/**
 * The id that the fares of all `PASSENGER_TYPES` are given, so that `addUp` merges them.
 */
const BASE_FARE = '';
const CONVENIENCE_FEE = 'CNV';
const PASSENGER_TYPES = ['ADT', 'CHD', 'SNCT'];
const GST_CODES = ['CGST', 'SGST'];
/** Rows whose title doesn't say how many there are. */
const UNCOUNTED = [ADJACENT_SEAT, INSURANCE_FEE_KEY, ...drinksCode];

/** The rows of both journeys in one: those with the same id add up. */
function addUp<Row extends FareBreakUpRow>(rows: readonly Row[], add: (one: Row, other: Row) => Row) {
  // A Map keeps the order of first insertion, so merged rows stay where their id first appeared.
  // The earlier row is passed first, and its title survives.
  const byId = new Map<string, Row>();
  for (const row of rows) {
    const same = byId.get(row.id);
    byId.set(row.id, same ? add(same, row) : row);
  }
  return [...byId.values()];
}

const addPrices = (one: FareBreakUpRow, other: FareBreakUpRow) => ({ ...one, value: one.value + other.value });

/**
 * Counts add up as well, so a service taken once each way has a count of 2 before its title is
 * made.
 */
const addAddons = (one: AddonRow, other: AddonRow): AddonRow => ({
  ...one,
  count: one.count + other.count,
  value: one.value + other.value,
  valueWithoutDiscount: one.valueWithoutDiscount + other.valueWithoutDiscount,
});

/** One row for the fares of all travellers, then infants, taxes and fees. */
function getMainRows({ breakdown }: Booking, fares: readonly (readonly FareBreakUpRow[])[], convenienceFee: number) {
  // Counts the charges with the infant code; a booking without infant totals gives 0.
  const infants = breakdown.passengerTotals.infant?.charges.filter(({ code }) => code === infantCode).length ?? 0;

  const rows = fares
    .flat()
    .filter(({ id }) => id !== 'GST' && !id.includes('PRCT'))
    .map((row) => {
      // Has to happen before `addUp`: an adult row of 4000 and a child row of 2500 then share an
      // id and become one of 6500.
      if (PASSENGER_TYPES.includes(row.id)) return { ...row, id: BASE_FARE, title: 'Airline Base Fare' };
      return row.id === infantCode ? { ...row, title: `Infant (${infants})` } : row;
    });
  // The fee is appended even at 0, so those who show the rows filter out zeros themselves.
  return addUp([...rows, { id: CONVENIENCE_FEE, title: 'Convenience Fee', value: convenienceFee }], addPrices);
}

/**
 * Gives one row for each code in a fixed order, at 0 where there is none. The default covers a
 * trip without a second journey.
 */
const readGst = (rows: readonly FareBreakUpRow[] = []) =>
  GST_CODES.map((id) => rows.find((row) => row.id === id) ?? { id, title: id, value: 0 });

/** The booking's price in three lines. */
function summarize(rows: readonly FareBreakUpRow[]) {
  const fares = [BASE_FARE, infantCode];
  const fees = ['CC', 'CCB', 'CCH', CONVENIENCE_FEE];
  // Taxes are whatever is neither fare nor fee, so the three lines add up to all rows. A base fare
  // of 4000, an infant at 1000, a `PSF` of 200 and a `CNV` of 300 give 5000, 200 and 300.
  const totalOf = (belongs: (id: string) => boolean) =>
    sum(rows.filter(({ id }) => belongs(id)).map(({ value }) => value));
  return [
    { title: 'Airline Base Fare', value: totalOf((id) => fares.includes(id)) },
    { title: 'Airline Taxes', value: totalOf((id) => !fares.includes(id) && !fees.includes(id)) },
    { title: 'Convenience Fee', value: totalOf((id) => fees.includes(id)) },
  ];
}

/** What a booking costs as a whole, where `getFareBreakUp` tells it by journey. */
export function getReviewFareBreakUp(booking: Booking, choices: ReviewChoices = {}) {
  // Comes first because the main rows need its convenience fee and the add-ons its `chosen`.
  const breakUp = getFareBreakUp(booking, choices);
  const fares = booking.journeys.map((journey) => getFareRows(booking, journey));
  const mainComponent = getMainRows(booking, fares, breakUp.convenienceAmountPaid);

  const journeys = booking.journeys.map((journey) => readJourneyAddons(booking, journey, breakUp.chosen));
  const services = addUp(journeys.flatMap(getAddonRows), addAddons);
  const pick = (codes: readonly string[]) => services.filter(({ id }) => codes.includes(id));
  // These ids are kept out of `addOns`, so that baggage isn't listed there as well.
  const bags = [...excessBaggagesCode, ...carryonBoardCode, ADDITIONAL_BAG_SSR_KEY];

  // The spread stands first so that the fields after it win. Titles get their count only here,
  // after merging. Of the booking's own rows the convenience fee is skipped, as the main rows hold
  // it, and the others have equal values with and without discount, so they add nothing to a
  // discount total.
  return {
    ...breakUp,
    totalAmount: breakUp.fareLockFee > 0 ? breakUp.amountToPay : breakUp.totalAmount,
    mainComponent,
    desktopMainComponent: summarize(mainComponent),
    taxOnwardsComponent: readGst(fares[0]),
    taxReturnComponent: readGst(fares[1]),
    excessBaggage: pick(excessBaggagesCode),
    additionalBaggage: addUp(journeys.flatMap(getPieceRows), addAddons),
    carryMoreOnboard: pick(carryonBoardCode),
    addOns: [
      ...services
        .filter(({ id }) => !bags.includes(id))
        .map((row) => (UNCOUNTED.includes(row.id) ? row : { ...row, title: `${row.count} ${row.title}` })),
      ...breakUp.bookingRows
        .filter(({ id }) => id !== CONVENIENCE_FEE)
        .map((row) => ({ ...row, count: 1, valueWithoutDiscount: row.value })),
    ],
  };
}
