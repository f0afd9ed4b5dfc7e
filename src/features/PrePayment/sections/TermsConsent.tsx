import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { homeMessages } from '#/features/Home/model/texts';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { isGiven: boolean; onChange: (isGiven: boolean) => void };

export const TermsConsent = ({ isGiven, onChange }: Props) => (
  <View style={styles.consent}>
    <Checkbox
      isSelected={isGiven}
      onSelect={onChange}
      accessibilityLabel="I have read and understood all the Terms & Conditions. I agree to proceed with the payment."
      extStyles={{ itemWrapper: styles.row }}
      labelEl={
        <Text style={styles.text}>
          {'I have read and understood all the '}
          <LinkText to={homeMessages.termsAndConditions.link} external style={styles.link}>
            Terms & Conditions.
          </LinkText>
          {'\nI agree to proceed with the payment.'}
        </Text>
      }
      testID="payment-terms"
    />
  </View>
);

const styles = StyleSheet.create({
  consent: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  row: { alignItems: 'flex-start', gap: 10 },
  text: { flexShrink: 1, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
