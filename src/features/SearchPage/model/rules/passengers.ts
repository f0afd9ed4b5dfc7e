import type { FeatureConfig } from '#/types/config';
import type { PaxCounts, SearchParams } from '#/types/search';
import {
  ADULTS_ONLY_SPECIAL_CATS,
  CHILDREN_ONLY_SPECIAL_CATS,
  INFANT_ONLY_SPECIAL_CATS,
} from '#/utils/booking/specialFares';

export type PaxType = 'adult' | 'srCitizen' | 'child' | 'infant';

/** How many travellers of a type can be chosen: at all, and beside the others. */
interface PassengerRow {
  readonly type: PaxType;
  readonly title: string;
  readonly hint: string;
  readonly lLimit: number;
  readonly uLimit: number;
  readonly enabledLowerLimit: number;
  readonly enabledUpperLimit: number;
}

/** Infants sit on a lap and don't count. */
const MOST_PASSENGERS = 9;
const MOST_CHILDREN = 4;
const MOST_INFANTS = 4;

export const passengerRows = ({ adult, srCitizen, child }: PaxCounts): readonly PassengerRow[] => [
  {
    type: 'adult',
    title: 'Adult',
    hint: 'more than 12 years',
    lLimit: 0,
    uLimit: MOST_PASSENGERS,
    enabledLowerLimit: srCitizen > 0 ? 0 : 1,
    enabledUpperLimit: MOST_PASSENGERS - child - srCitizen,
  },
  {
    type: 'srCitizen',
    title: 'Sr. Citizen',
    hint: 'more than 60 years',
    lLimit: 0,
    uLimit: MOST_PASSENGERS,
    enabledLowerLimit: adult > 0 ? 0 : 1,
    enabledUpperLimit: MOST_PASSENGERS - child - adult,
  },
  {
    type: 'child',
    title: 'Children',
    hint: '2 - 12 years',
    lLimit: 0,
    uLimit: MOST_CHILDREN,
    enabledLowerLimit: 0,
    enabledUpperLimit: Math.min(MOST_PASSENGERS - adult - srCitizen, MOST_CHILDREN),
  },
  {
    type: 'infant',
    title: 'Infant',
    hint: 'less than 2 years',
    lLimit: 0,
    uLimit: MOST_INFANTS,
    enabledLowerLimit: 0,
    enabledUpperLimit: Math.min(adult + srCitizen, MOST_INFANTS),
  },
];

/** A special fare leaves some types of travellers out. */
export const isPaxTypeLocked = (type: PaxType, specialCategory: string) =>
  (specialCategory !== '' && type === 'srCitizen') ||
  (INFANT_ONLY_SPECIAL_CATS.includes(specialCategory) && type === 'child') ||
  (ADULTS_ONLY_SPECIAL_CATS.includes(specialCategory) && type !== 'adult') ||
  (CHILDREN_ONLY_SPECIAL_CATS.includes(specialCategory) && type !== 'child');

/** The rows that the settings leave, each with whether the special fare locks it. */
export const offeredPassengerRows = (
  { pax, specialCategory }: Pick<SearchParams, 'pax' | 'specialCategory'>,
  { disableSeniorCitizenPaxtype }: FeatureConfig,
) =>
  passengerRows(pax)
    .filter(({ type }) => type !== 'srCitizen' || !disableSeniorCitizenPaxtype)
    .map((row) => ({
      ...row,
      isLocked: isPaxTypeLocked(row.type, specialCategory),
      /** A child that travels alone can't be taken away. */
      leastOpen: CHILDREN_ONLY_SPECIAL_CATS.includes(specialCategory) ? 1 : 0,
    }));

/** Each infant needs somebody grown up. */
export const withoutLoneInfants = <Pax extends PaxCounts>(pax: Pax): Pax => ({
  ...pax,
  infant: Math.min(pax.infant, pax.adult + pax.srCitizen),
});

/** Why a number can't be chosen. */
export function refusedCountMessage(type: PaxType, count: number) {
  if (type === 'infant') return 'Number of infants cannot exceed number of adults';
  if (type !== 'child' && count === 0) return 'Minimum 1 traveller must be chosen';
  return 'You can only book for upto 9 travellers at one go';
}

const countLabel = (count: number, one: string, many: string) =>
  count > 0 ? `${count} ${count > 1 ? many : one}` : '';

/** "2 Adults, 1 Sr. Citizen, 1 Child, 2 Infants" */
export const getPaxTypeCountLabel = ({ adult, srCitizen, child, infant }: PaxCounts) =>
  [
    countLabel(adult, 'Adult', 'Adults'),
    countLabel(srCitizen, 'Sr. Citizen', 'Sr. Citizen'),
    countLabel(child, 'Child', 'Children'),
    countLabel(infant, 'Infant', 'Infants'),
  ]
    .filter(Boolean)
    .join(', ');
