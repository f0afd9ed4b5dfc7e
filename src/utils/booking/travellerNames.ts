/*
 * Formats the names of passengers and of the infants with them for display.
 */
import type { Passenger, PersonName } from '#/types/booking';
import { stringFormatting } from '#/utils/stringFormatting';
import { getPassengerTitle } from './passengers';

const INFANT_TITLES: Readonly<Record<string, string>> = { MS: 'Miss', MR: 'Master' };

type Traveller = Partial<Pick<Passenger, 'name' | 'infant' | 'passengerTypeCode'>> & { readonly type?: string };

/**
 * Empty parts are filtered out before joining, so a missing title leaves no stray space. Without a
 * name the result is empty.
 */
export const nameOf = (pax: Traveller) =>
  pax.name ? [getPassengerTitle(pax), pax.name.first, pax.name.last].filter(Boolean).join(' ') : '';

/**
 * "MR" becomes "Master"; a title outside the map is kept as it is.
 */
export const infantNameFormat = ({ title, first, last }: PersonName) =>
  `${INFANT_TITLES[title] ?? title} ${stringFormatting.camelize(`${first} ${last}`)}`;

/** Who travels on the passenger's lap. */
export const infantOf = ({ infant }: Traveller) =>
  infant?.name && infant.fees.length > 0 ? `(with infant ${infantNameFormat(infant.name)})` : '';
