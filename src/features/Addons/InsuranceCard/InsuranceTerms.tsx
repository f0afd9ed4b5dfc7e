import { useContext } from 'react';
import { MetaInfoContext } from '#/utils/appContexts';
import { TermsCheckbox } from '../TermsCheckbox';
import { texts } from './texts';

/** Whoever adds the insurance accepts its terms with it; declining takes both back. */
export function InsuranceTerms({ isAbroad, isAccepted }: { isAbroad: boolean; isAccepted: boolean }) {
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
