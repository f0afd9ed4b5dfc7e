import { sum } from '#/utils/booking/charges';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import * as ssr from '#/utils/booking/ssrCodes';
import * as rules from './addonRules';
import type { JourneyAddons } from './journeyAddons';
import type { AddonRow } from './types';

const { baggage, bundles, drinks, services } = rules;

export const ADDONS: readonly (readonly [id: string, title: string, rule: rules.AddonRule])[] = [
  [ssr.SEAT_SSR_KEY, 'Seat Fees', rules.seats],
  [ssr.ADJACENT_SEAT, 'Extra Seat Fees', rules.adjacentSeats],
  [ssr.MEAL_SSR_KEY, 'Meals', rules.meals],
  [ssr.CHECKIN_BAGGAGE_SSR_KEY, 'Check-in Baggage', services],
  ['EB03', 'Excess Baggage 03 KG', baggage],
  ['EB05', 'Excess Baggage 05 KG', baggage],
  ['EB10', 'Excess Baggage 10 KG', baggage],
  ['EB15', 'Excess Baggage 15 KG', baggage],
  ['EB20', 'Excess Baggage 20 KG', baggage],
  ['EB30', 'Excess Baggage 30 KG', baggage],
  ['IB08', 'INTL Excess Baggage 8 KG', baggage],
  ['IB15', 'INTL Excess Baggage 15 KG', baggage],
  ['IB30', 'INTL Excess Baggage 30 KG', baggage],
  [ssr.ADDITIONAL_BAG_SSR_KEY, 'Additional Bags', services],
  ['CMO1', 'Carry More On-board 1 KG', baggage],
  ['CMO2', 'Carry More On-board 2 KG', baggage],
  ['CMO3', 'Carry More On-board 3 KG', baggage],
  ['CMO4', 'Carry More On-board 4 KG', baggage],
  ['CMO5', 'Carry More On-board 5 KG', baggage],
  [ssr.TARLA_ASSURANCE_SSR_KEY, 'TarlaAssurance', services],
  [INSURANCE_FEE_KEY, 'Travel Assistance', rules.insurance],
  [ssr.PREVO_SSR_KEY, 'Prevo', services],
  [ssr.SEAT_MEAL_COMBO_SSR_KEY, 'Seat + Meal Combo', bundles],
  [ssr.TARLA_PLUS_SSR_KEY, 'TarlaPlus', bundles],
  [ssr.UNACCOMPANIED_MINOR_SSR_KEY, 'Unaccompanied Minor', services],
  [ssr.EXCESS_CABIN_BAGGAGE_SSR_KEY, 'Dorud Udod Azareve', services],
  [ssr.TARLA_CREDIT_SSR_KEY, 'Tarla Credit', services],
  [ssr.ZERO_CANCELLATION_SSR_KEY, 'Zero Cancellation Fee', services],
  [ssr.BLUE_RIBBON_SSR_KEY, 'Holdsafe Fee', services],
  ['MINV', 'Vodka (2 Miniatures)', drinks],
  ['MINW', 'Whisky (2 Miniatures)', drinks],
  ['BEER', 'Beer (2 Cans)', drinks],
  [ssr.RT_PCR_SSR_KEY, 'RTPCR Fee', rules.virusTests],
  [ssr.SPECAIL_ASSIST_SSR_BLNE_KEY, 'Visually Impaired (Escorted)', services],
  [ssr.SPECAIL_ASSIST_SSR_BLNU_KEY, 'Visually Impaired (Unescorted)', services],
  [ssr.SPECAIL_ASSIST_SSR_MUTE_KEY, 'Speech Impaired', services],
  [ssr.SPECAIL_ASSIST_SSR_DEAF_KEY, 'Hearing Impaired', services],
];

export const titleOfAddon = (id: string) => ADDONS.find(([known]) => known === id)?.[1] ?? '';

export const rowsOf = (table: typeof ADDONS, addons: JourneyAddons): readonly AddonRow[] =>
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

export const getAddonRows = (addons: JourneyAddons) => rowsOf(ADDONS, addons);
