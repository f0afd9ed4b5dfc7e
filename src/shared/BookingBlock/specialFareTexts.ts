import { specialCategoryInfo } from '#/features/Home/model/specialCategoryInfo';
import {
  DOUBLEDOSE,
  GOVT,
  HEALTHCARE_PROFESSIONAL,
  INDIAN_ARMED_FORCES,
  PLATINUM_CITIZENS,
  SENIOR_CITIZEN,
  STUDENT,
  UNACCOMPANIED_MINOR,
} from '#/utils/booking/specialFares';

/** What each special fare asks for and gives, at the length for which wide windows have room. */
export const specialFareTexts = {
  ...specialCategoryInfo,
  [SENIOR_CITIZEN]:
    'The special discounted fares are applicable to senior citizens, above the age of 60 years. To travel under this fare, the passenger must present a valid age proof at the Velora check-in counter at the airport.',
  [INDIAN_ARMED_FORCES]:
    'Applicable for all serving and retired Indian Armed Forces personnel, Paramilitary Forces personnel and their dependent families. Limited inventory available. Valid photo ID and relevant military card need to be presented for verification at check-in. Conditions apply.',
  [UNACCOMPANIED_MINOR]:
    'Children between the ages of 5 and 12 travelling alone are considered unaccompanied minors. Charges per minor for each domestic sector are INR 4999, and charges vary for each international sector, starting at INR 9999. This can be bought until 2hrs/3hrs (domestic/international) prior to departure. After booking, please fill out the Unaccompanied Minor Form and carry four printed copies to the airport.',
  [STUDENT]:
    'Applicable for all students above the age of 12 years studying with a bonafide school/university. Limited inventory available. Valid photo ID and educational institute I-card need to be presented for verification at check-in. Bookings under this offer are refundable. Conditions apply.',
  [GOVT]:
    'The fares are extended only to government officials for their official travel (those carrying a valid identity card). A valid identity card issued by the employer is a pre-requisite for travel under this offer and passengers will be required to produce the card at the Velora check-in counter at the airport.',
  [DOUBLEDOSE]:
    'Up to 15% off on base fare for travelers who have received either one or both the doses of COVID19 vaccine. Must submit the Beneficiary ID mentioned in the vaccination certificate issued by MOHFW, Govt. of INDIA during booking. Limited Inventory available. T&C apply.',
  [HEALTHCARE_PROFESSIONAL]:
    'Up to 30% disc. on Base fare for Doctors, Nurses & Paramedics across the country. Must submit a valid Healthcare professional ID/Registration number at the time of booking for each passenger. T&C apply.',
  [PLATINUM_CITIZENS]:
    'The Super Senior Citizen fares are applicable to passengers of age 80 and above. To travel under this fare, the passenger must present a valid age proof at the Velora check-in counter at the airport.',
};
