import type { Booking } from '#/types/booking';
import { roundToCents, sum } from '#/utils/booking/charges';
import { drinksCode } from '#/utils/booking/codeLists';
import { marketOf } from '#/utils/booking/segments';
import { getSplitData } from '#/utils/booking/splitData';
import { dateUtils } from '#/utils/dateUtils';
import { getAddonRows } from './addonRows';
import { priceOfFreeTests } from './addonRules';
import { getFareRows } from './fareRows';
import { getFeeRows, OTHER_CHARGES } from './feeRows';
import { readJourneyAddons } from './journeyAddons';
import type { FareBreakUpChoices, FareBreakUpData, FareBreakUpRow } from './types';

export type { AddonRow, FareBreakUpChoices, FareBreakUpData, FareBreakUpRow } from './types';

const SHOWN_JOURNEYS = 2;

/** Convenience fees that the total of a paid trip leaves out. */
const FEES_OF_PAYMENT = ['CC', 'CCB', 'CCH'];

const totalOf = (rows: readonly FareBreakUpRow[]) => sum(rows.map(({ value }) => value));

/** Other charges raise the total also where they are in the traveller's favour. */
function totalOfFare(rows: readonly FareBreakUpRow[], isTripPaid = false) {
  const counted = isTripPaid ? rows.filter(({ id }) => !FEES_OF_PAYMENT.includes(id)) : rows;
  return totalOf(counted.map((row) => (row.id === OTHER_CHARGES ? { ...row, value: Math.abs(row.value) } : row)));
}

/** What a booking costs and what for, with the choices that are not part of it yet. */
export function getFareBreakUp(booking: Booking, choices: FareBreakUpChoices = {}): FareBreakUpData {
  const split = getSplitData(booking, choices);
  const [firstJourney] = booking.journeys;
  const journeys = booking.journeys.slice(0, SHOWN_JOURNEYS);
  const addons = journeys.map((journey) => readJourneyAddons(booking, journey, split, choices));

  const journeyMainComponent = journeys.map((journey) =>
    [...getFareRows(booking, journey), ...getFeeRows(booking, split, journey)].filter(({ value }) => value !== 0),
  );
  const journeyAddons = addons.map(getAddonRows);
  const totalOfJourney = (index: number) => ({
    value:
      totalOfFare(journeyMainComponent[index] ?? [], choices.tripDetailsFlow) + totalOf(journeyAddons[index] ?? []),
  });
  const freeTests = sum(addons.map(priceOfFreeTests));

  return {
    ...split,
    totalAmount: roundToCents(split.totalAmount - freeTests),
    amountToPay: roundToCents(split.amountToPay - freeTests),
    journeyMainComponent,
    journeyAddons,
    journeyTotalAmount: [totalOfJourney(0), totalOfJourney(1)],
    addonsTotal: totalOf(journeyAddons.flat().filter(({ id }) => !drinksCode.includes(id))),
    journeyCities: firstJourney ? marketOf(firstJourney, ' - ') : '',
    journeyDate: firstJourney ? dateUtils.format(firstJourney.designator.departure, 'ddd, DD MMM YYYY') : '',
  };
}
