/**
 * Keeps the card's wording in one place, with the two company names as constants because the terms
 * sentence repeats them.
 */
const PROVIDER = 'Velora Travel Care';
const INSURER = 'Velora General Insurance';

/**
 * The prefix ends and the suffix begins with a space, since the checkbox receives them as the text
 * before and after its link.
 */
export const texts = {
  provider: PROVIDER,
  title: 'Travel Assistance',
  benefits: 'Benefits of Travel Assistance with Insurance',
  notAvailable: 'Travel assistance is not available for this journey.',
  addInsuranceTitle: 'Yes, add travel assistance with insurance to protect my trip',
  addInsuranceDescription: 'Your trip will be insured once you have accepted the terms and paid.',
  noInsuranceTitle: 'No, I do not wish to secure my trip',
  tncPrefixText: `I agree to purchase Travel Assistance by ${PROVIDER} with Travel Insurance (underwritten by ${INSURER}). I agree to accept all the `,
  tncSuffixText: ' of Travel Assistance with Insurance.',
};
