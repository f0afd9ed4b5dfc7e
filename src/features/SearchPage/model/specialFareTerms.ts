/*
 * Holds the wording of the terms for special fares, keyed by the fare's category, and the shape of
 * one such entry. The entries are plain data except for the text, which is a function so that a
 * passenger minimum can be written into it. Ages, percentages and limits in the texts are words
 * only: nothing here checks them.
 */
import {
  DOUBLEDOSE,
  FAMILY_AND_FRIENDS,
  GOVT,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  PLATINUM_CITIZENS,
  SENIOR_CITIZEN,
  STUDENT,
  WOMEN_PROFESSIONAL,
} from '#/utils/booking/specialFares';

/**
 * The suffix begins with a space because it continues the link text in texts.ts: "terms &
 * conditions" and " of this fare." make one line. LTC and UNACCOMPANIED_MINOR have a name there
 * but no entry here, so a lookup by category can come back undefined.
 */
export interface SpecialFareTerms {
  readonly title: string;
  /**
   * The caller can pass the minimum for every category; the texts that don't name one ignore it.
   */
  readonly text: (leastPassengers: number) => string;
  /** Ends the line by which the traveller accepts the terms. */
  readonly linkSuffixText: string;
  /** On the airline's site. */
  readonly page: string;
}

/** What travellers accept before they see the results for a special fare, by its category. */
export const specialFareTerms: Readonly<Record<string, SpecialFareTerms>> = {
  [FAMILY_AND_FRIENDS]: {
    title: 'Friends and Family Fare',
    // With 4 this reads "A minimum of 4 and a maximum of 9 passengers". The 9 is fixed in the
    // sentence, so a new limit has to be written here. The line feed parts the two rules.
    text: (leastPassengers) =>
      `A minimum of ${leastPassengers} and a maximum of 9 passengers (excluding infants) are allowed per booking.\nCancellations are allowed only if at least 2 passengers continue to travel.`,
    linkSuffixText: ' of this fare.',
    page: '/FamilyAndFriendOffer.aspx',
  },
  [SENIOR_CITIZEN]: {
    title: 'Senior Citizen Discount',
    text: () =>
      'The discount is applicable on the base fare for passengers aged 60 and above.\nA valid ID with date of birth must be presented at check-in; failure to do so may result in full fare charges or denied boarding.',
    linkSuffixText: ' of this discount.',
    page: '/SeniorCitizen.aspx',
  },
  [INDIAN_ARMED_FORCES]: {
    title: 'Indian Armed Forces Discount',
    text: () =>
      'This discount is for serving J&K Police (excluding families), retired Armed Forces and paramilitary personnel, and their families.\nA valid defence or dependent ID must be shown at check-in; failure to do so may result in full fare charges or denied boarding.',
    linkSuffixText: ' of this discount.',
    page: '/IAFPersonnel.aspx',
  },
  [STUDENT]: {
    title: 'Student Discount',
    text: () =>
      'This discount is for students aged 12+ enrolled in a recognised Indian school or university.\nA valid, original student ID (hard copy) must be shown at check-in; failure to do so may result in full fare charges or denied boarding.',
    linkSuffixText: ' of this discount.',
    page: '/StudentDiscountLanding.aspx',
  },
  [GOVT]: {
    title: 'Government Employee Fare',
    // Two line feeds leave an empty line between the condition and the benefits.
    text: () =>
      'These fares are exclusively for government officials on official travel with a valid employer-issued ID, which must be shown at the Velora check-in counter.\n\nEnjoy a complimentary meal, your choice of seat, and attractive discounts on other add-on products with this fare.',
    linkSuffixText: ' of this fare.',
    page: '/GovtEmployee.aspx',
  },
  [DOUBLEDOSE]: {
    title: 'Vaccinated Special fare Discount Bookings',
    // One paragraph without line feeds, unlike the terms above.
    text: () =>
      'Up to 12% off on base fare for travellers who have received both the doses of vaccine. Must submit the Beneficiary ID mentioned in final vaccination certificate issued by MOHFW , Govt. of INDIA during booking. Limited Inventory available. T&C apply.',
    linkSuffixText: ' of Vaccinated Special fare bookings',
    page: '/GovtEmployee.aspx',
  },
  [WOMEN_PROFESSIONAL]: {
    title: 'Women Travellers Discount Bookings',
    text: () =>
      'Special discounted fares are applicable to the women travellers, and infants and children travelling with them.',
    linkSuffixText: ' of women special fares',
    page: '/HealthCareProfessional.aspx',
  },
  [HEALTHCARE_PROFESSIONAL]: {
    title: 'Healthcare Professionals Discount Bookings',
    text: () =>
      'Special discounted fares are applicable to the Healthcare Professionals only. Passengers booked under this fare are required to produce a valid Healthcare ID card at the Velora’s airport check-in counters. Check Terms of Carriage for more details.',
    linkSuffixText: ' of health professional fares',
    page: '/HealthCareProfessional.aspx',
  },
  [PLATINUM_CITIZENS]: {
    title: 'Super Senior Citizen Discount Bookings',
    // The bound is 80 here and 60 for SENIOR_CITIZEN, so a passenger of 82 fits both descriptions.
    text: () =>
      'Special Discounted fares are applicable for citizens (80 years and above). Passengers are requested to produce valid age proof at velora check-in counter.',
    linkSuffixText: ' of Super Senior Citizen Fare',
    page: '/SuperSeniorCitizen.aspx',
  },
};
