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
import { specialFareTerms } from './specialFareTerms';

/** How the empty list names the special fare that was searched for. */
const specialFareNames: Readonly<Record<string, string>> = {
  [FAMILY_AND_FRIENDS]: 'Family & Friends',
  [SENIOR_CITIZEN]: 'Senior Citizen',
  [INDIAN_ARMED_FORCES]: 'Armed Forces',
  [UNACCOMPANIED_MINOR]: 'Unaccompanied Minor',
  [STUDENT]: 'Students',
  [LTC]: 'LTC',
  [GOVT]: 'Govt. Employee',
  [HEALTHCARE_PROFESSIONAL]: 'Health Professional',
  [DOUBLEDOSE]: 'Vaccinated',
  [WOMEN_PROFESSIONAL]: 'Women Special',
  [PLATINUM_CITIZENS]: 'Super Senior Citizen',
};

/** The texts of the flight results. */
export const searchPageMessages = {
  onwardJourneyText: 'Select Onward Journey',
  returnJourneyText: 'Select Return Journey',
  selectFlight: 'You are selecting flight for',
  modifyLabel: 'modify',
  prepareBookingTitle: 'Preparing your booking',
  businessClassAvailableText: 'Business Class Available',
  /** Between two legs, and between two flights. */
  hopsText: 'Connecting via',
  segmentsText: 'Stop at',
  layoverText: 'Layover Time',
  /** In their place at a technical halt. */
  technicalHaltText: 'Technical halt at',
  haltText: 'Technical Halt Time',
  holdNow: { buttonText: 'Hold Fare Now' },
  uhOh: 'Uh-oh!',
  searchErrorMessage: {
    title: 'Unfortunately, there are no flights available.',
    subTitle: 'Please search again with a different date.',
    specialCat: {
      title: 'Unfortunately, there are no flights available for the',
      subTitle: 'Please search again with a different fare selection.',
    },
    infoText: specialFareNames,
    noAnswer: {
      title: 'The flights could not be loaded.',
      subTitle: 'Please check your Internet connection and try again.',
    },
  },
  specialCatTnCs: {
    terms: specialFareTerms,
    linkPrefixText: 'I have read and accept the ',
    linkText: 'terms & conditions',
    continueText: 'Continue',
  },
} as const;
