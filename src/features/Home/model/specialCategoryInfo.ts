import {
  DOUBLEDOSE,
  FAMILY_AND_FRIENDS,
  GOVT,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  LTC,
  PLATINUM_CITIZENS,
  SENIOR_CITIZEN,
  STUDENT,
  UNACCOMPANIED_MINOR,
  WOMEN_PROFESSIONAL,
} from '#/utils/booking/specialFares';

/** What each special fare asks for and gives, by its category. */
export const specialCategoryInfo = {
  [FAMILY_AND_FRIENDS]: (leastPassengers: number) =>
    `Family and Friends discount is applicable for a minimum of ${leastPassengers} passengers (excluding infant) on a single booking. Terms and conditions apply.`,
  [SENIOR_CITIZEN]:
    'Senior citizen fares are for passengers above 60 years of age. A valid age proof must be shown at the Velora check-in counter.',
  [PLATINUM_CITIZENS]:
    'Super senior citizen fares are for passengers of 80 years and above. A valid age proof must be shown at the Velora check-in counter.',
  [INDIAN_ARMED_FORCES]:
    'For serving and retired personnel of the Indian armed forces and paramilitary forces, and their dependent families. The inventory is limited. A photo ID and the military card must be shown at check-in.',
  [UNACCOMPANIED_MINOR]:
    'For children of 5 to 12 years travelling alone. The charge is INR 4999 per minor and domestic sector, and from INR 9999 per international sector. Book until 2 hours (domestic) or 3 hours (international) before departure. Fill in the unaccompanied minor form and carry four printed copies of it.',
  [STUDENT]:
    'For students above 12 years of age at a recognised school or university. The inventory is limited. A photo ID and the institute card must be shown at check-in. These bookings are refundable.',
  [LTC]:
    'Fares for leave travel concession: no convenience fee, a free meal and beverage, free seat selection and up to 5 kg of excess check-in baggage free. Changing or cancelling costs a flat INR 1000 per passenger and sector. Bookings made at least 72 hours before departure can be held for 6 hours.',
  [GOVT]:
    'For government officials on official travel who carry a valid identity card from their employer. It must be shown at the Velora check-in counter.',
  [HEALTHCARE_PROFESSIONAL]:
    'For healthcare professionals only. A valid healthcare ID must be shown at the check-in counters. See the terms of carriage for details.',
  [WOMEN_PROFESSIONAL]:
    'Up to 12% disc. on Base fare for women travellers across the country. Children travelling with women would also be eligible for same discount on base fare. Limited Inventory available. T&C apply.',
  [DOUBLEDOSE]:
    'Up to 15% off the base fare for travellers who have received one or both doses of the COVID-19 vaccine. The beneficiary ID of the national vaccination certificate must be given when booking. The inventory is limited.',
} as const;
