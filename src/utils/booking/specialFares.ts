/** Special fares for groups of travellers, by the code that a search carries. */
export const FAMILY_AND_FRIENDS = 'F';
export const SENIOR_CITIZEN = 'SNTZ';
export const INDIAN_ARMED_FORCES = 'DFNSDISC';
export const UNACCOMPANIED_MINOR = 'UNMR';
export const STUDENT = 'STUDIS';
export const GOVT = 'GE';
const GOVTFARE_SSR_CODE = 'GEOT';
/** Leave travel concession. */
export const LTC = 'S';
export const DOUBLEDOSE = 'DDDFDISC';
export const HEALTHCARE_PROFESSIONAL = 'HCPFDISC';
export const WOMEN_PROFESSIONAL = 'WMSFDISC';
export const PLATINUM_CITIZENS = 'SSTZ';

/** From the search's code to the SSR on each passenger of such a booking. */
export const SPECIAL_CAT_SSR_CODE_MAP: Readonly<Record<string, string>> = {
  SNTZ: 'SNCT',
  DFNSDISC: 'DFNS',
  UNMR: 'UNMR',
  STUDIS: 'STUD',
  GE: GOVTFARE_SSR_CODE,
  LTC: 'S',
  DDDFDISC: 'DDDF',
  WMSFDISC: 'WMSF',
  HCPFDISC: 'HCPF',
  SSTZ: 'SSCT',
  MARN: 'MARN',
};

export const SPECIAL_CAT_SSR_CODES_LABELS: Readonly<Record<string, string>> = {
  SNCT: 'Senior Citizen',
  DFNS: 'Defence Personnel',
  UNMR: 'Unaccompanied Minor',
  STUD: 'Student',
  GEOT: 'Government Employee',
  LTC: 'S',
  HCPF: 'Health Professional',
  WMSF: 'Women Special Fare',
  RTPC: 'RTPCR',
  DDDF: 'Vaccinated Special Fare',
  SSCT: 'Super Senior Citizen',
};

/** From the SSR back to the search's code, for a booking that is opened again for changes. */
export const SPECIAL_CAT_SSR_CODE_TO_PROMO_CODE_MAP: Readonly<Record<string, string>> = {
  SNCT: 'SNTZ',
  DFNS: 'DFNSDISC',
  UNMR: 'UNMR',
  STUD: 'STUDIS',
  DDDF: 'DDDFDISC',
  HCPF: 'HCPFDISC',
  WMSF: 'WMSFDISC',
  SSCT: 'SSTZ',
};

/** The categories that a new booking can be asked for with. */
export const SPECIAL_CAT_CODES: readonly string[] = [
  FAMILY_AND_FRIENDS,
  SENIOR_CITIZEN,
  INDIAN_ARMED_FORCES,
  UNACCOMPANIED_MINOR,
  STUDENT,
  GOVT,
  LTC,
  DOUBLEDOSE,
  HEALTHCARE_PROFESSIONAL,
  WOMEN_PROFESSIONAL,
  PLATINUM_CITIZENS,
];

/** The SSRs that tell a booking's category. */
export const SPECIAL_CAT_SSR_CODES: readonly string[] = [
  'SNCT',
  'DFNS',
  'UNMR',
  'STUD',
  'GEOT',
  'RTPC',
  'HCPF',
  'WMSF',
  'DDDF',
  'SSCT',
  'SNST',
];

export const ADULTS_ONLY_SPECIAL_CATS: readonly string[] = [STUDENT, GOVT];
export const CHILDREN_ONLY_SPECIAL_CATS: readonly string[] = [UNACCOMPANIED_MINOR];
/** The fare whose terms a search asks to accept; seniors among the travellers ask for those of theirs. */
export const fareWithTerms = ({
  pax,
  specialCategory = '',
}: {
  readonly pax: { readonly srCitizen: number };
  readonly specialCategory?: string;
}) => (pax.srCitizen > 0 ? SENIOR_CITIZEN : specialCategory);

/** Infants may travel, children may not. */
export const INFANT_ONLY_SPECIAL_CATS: readonly string[] = [SENIOR_CITIZEN, PLATINUM_CITIZENS];

export const DOMESTIC_ONLY_SPECIAL_CATS: readonly string[] = [
  SENIOR_CITIZEN,
  INDIAN_ARMED_FORCES,
  STUDENT,
  WOMEN_PROFESSIONAL,
  HEALTHCARE_PROFESSIONAL,
  DOUBLEDOSE,
  PLATINUM_CITIZENS,
];

export const PROMO_CODE_SPECIAL_CATS = DOMESTIC_ONLY_SPECIAL_CATS;
