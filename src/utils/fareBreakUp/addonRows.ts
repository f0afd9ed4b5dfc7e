import type { AddonType } from '#/types/addons';
import { ADDONS, GLOBAL_SSR_TYPES } from '#/utils/booking/addonCatalogue';
import { sum } from '#/utils/booking/charges';
import { SEAT_SSR_KEY } from '#/utils/booking/ssrCodes';
import * as rules from './addonRules';
import type { JourneyAddons } from './journeyAddons';
import type { AddonRow } from './types';

const { baggage, bundles, drinks, services } = rules;

/** In the order of the price list. What isn't named here is a service, and comes after them. */
const RULES: readonly (readonly [type: AddonType, rule: rules.AddonRule])[] = [
  ['emptyAdjucentSeats', rules.adjacentSeats],
  ['meals', rules.meals],
  ['checkInBaggage', services],
  ['baggage', baggage],
  ['additionalBaggage', services],
  ['carrymoreonboard', baggage],
  ['assurance', services],
  ['insuranceAddon', rules.insurance],
  ['prevo', services],
  ['seatMealCombo', bundles],
  ['tarlaPlus', bundles],
  ['unaccompaniedMinor', services],
  ['excessCabinBaggage', services],
  ['tarlaCredit', services],
  ['zeroCancellation', services],
  ['blueRibbonBag', services],
  ['bar', drinks],
  ['coronaTest', rules.virusTests],
];

const others = GLOBAL_SSR_TYPES.filter((type) => !RULES.some(([known]) => known === type));

type Row = readonly [id: string, title: string, rule: rules.AddonRule];

const toRows = ([type, rule]: (typeof RULES)[number]) => {
  const { inPriceList: names } = ADDONS[type];
  const titles = typeof names === 'string' ? { [type]: names } : (names ?? {});
  return Object.entries(titles).map(([id, title]): Row => [id, title, rule]);
};

const ROWS: readonly Row[] = [
  [SEAT_SSR_KEY, 'Seat Fees', rules.seats],
  ...RULES.flatMap(toRows),
  ...others.flatMap((type) => toRows([type, services])),
];

export const titleOfAddon = (id: string) => ROWS.find(([known]) => known === id)?.[1] ?? '';

export const rowsOf = (table: readonly Row[], addons: JourneyAddons): readonly AddonRow[] =>
  table
    .map(([id, title, rule]) => {
      const entries = rule(addons, id);
      return {
        id,
        title: entries.at(-1)?.title ?? title,
        count: sum(entries.map(({ count }) => count)),
        value: sum(entries.map(({ value }) => value)),
        valueWithoutDiscount: sum(entries.map(({ valueWithoutDiscount }) => valueWithoutDiscount)),
      };
    })
    .filter(({ count }) => count > 0);

export const getAddonRows = (addons: JourneyAddons) => rowsOf(ROWS, addons);
