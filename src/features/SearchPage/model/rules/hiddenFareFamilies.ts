/*
 * Works out which columns the fare comparison should leave out, from the agent role's settings and
 * from what the searched category is offered. The result holds names of families from
 * SORTING_OPTIONS__PRICE_WEB.
 */
import type { MetaInfo } from '#/types/config';
import {
  GOVT,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  SENIOR_CITIZEN,
  SPECIAL_CAT_CODES,
  STUDENT,
} from '#/utils/booking/specialFares';
import { SORTING_OPTIONS__PRICE_WEB } from '../fareFamilies';
import { offeredTypes } from './offeredFares';

const GENERAL_ROLE = 'GENW';

/** The settings' own names for some categories. */
const categoryKeys: Readonly<Record<string, string>> = {
  [STUDENT]: 'STUD',
  [INDIAN_ARMED_FORCES]: 'DFNS',
  [SENIOR_CITIZEN]: 'SNCT',
  [HEALTHCARE_PROFESSIONAL]: 'HCPF',
};

/** The fare families that the search can't be booked with, for the comparison to leave out. */
export function getFareList({ agentRolesMeta }: Pick<MetaInfo, 'agentRolesMeta'>, category = ''): readonly string[] {
  // Without settings for the role no product class is hidden.
  const { productClassListTohideFares = [], specialCats = {} } = agentRolesMeta?.[GENERAL_ROLE] ?? {};
  // A category without an entry in categoryKeys is looked up by its own code. The government fare
  // skips the settings of its category, but not the role's general list.
  const ofCategory = category === GOVT ? undefined : specialCats[categoryKeys[category] ?? category];
  const hidden = [...productClassListTohideFares, ...(ofCategory?.productClasses ?? [])];
  const offered: readonly string[] = offeredTypes(category);
  // One hidden class hides the whole family: with HB on the list, handbaggage goes even if BH is
  // not.
  return SORTING_OPTIONS__PRICE_WEB.filter(
    ({ name, productClass }) =>
      (SPECIAL_CAT_CODES.includes(category) && !offered.includes(name)) ||
      productClass.some((code) => hidden.includes(code)),
  ).map(({ name }) => name);
}
