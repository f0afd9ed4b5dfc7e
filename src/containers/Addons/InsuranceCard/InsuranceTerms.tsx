import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { texts } from './texts';

/** Whoever adds the insurance accepts its terms with it; declining takes both back. */
export function InsuranceTerms({ isAbroad, isAccepted }: { isAbroad: boolean; isAccepted: boolean }) {
  const { domesticTravelInsuranceUrl = '', internationalTravelInsuranceUrl = '' } = useContext(MetaInfoContext);
  return (
    <Checkbox
      isSelected={isAccepted}
      accessibilityLabel={texts.tncLinkText}
      extStyles={{ itemWrapper: styles.terms }}
      labelEl={
        <LinkText
          to={isAbroad ? internationalTravelInsuranceUrl : domesticTravelInsuranceUrl}
          external
          style={styles.text}
        >
          {texts.tncPrefixText}
          <Text style={styles.link}>{texts.tncLinkText}</Text>
          {texts.tncSuffixText}
        </LinkText>
      }
    />
  );
}

const styles = StyleSheet.create({
  terms: { alignItems: 'flex-start', gap: 10 },
  text: { flex: 1, fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  link: { color: baseStyleGuide.primaryColor },
});
