/*
 * Picks the domestic or international terms link from the app's metadata and passes it to the
 * shared checkbox with the sentence around it.
 */
import { useContext } from 'react';
import { MetaInfoContext } from '#/utils/appContexts';
import { TermsCheckbox } from '../TermsCheckbox';
import { texts } from './texts';

/** Adding the insurance accepts its terms; declining takes both back. */
export function InsuranceTerms({ isAbroad, isAccepted }: { isAbroad: boolean; isAccepted: boolean }) {
  // The defaults keep the link a string when the metadata lacks it.
  const { domesticTravelInsuranceUrl = '', internationalTravelInsuranceUrl = '' } = useContext(MetaInfoContext);
  return (
    <TermsCheckbox
      isAccepted={isAccepted}
      to={isAbroad ? internationalTravelInsuranceUrl : domesticTravelInsuranceUrl}
      before={texts.tncPrefixText}
      after={texts.tncSuffixText}
    />
  );
}
