/*
 * Supplies the white section that profile forms are built from and the tick box for accepting the
 * club's terms. Neither holds state: the caller keeps the consent and hears of changes through
 * onChange.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Joined once when the module loads, so a staticPagesUrl set later would not reach the link.
 */
const SIGNUP_TNC = `${settings.staticPagesUrl}/Content/pdf/TermsConditionsLolyalty.pdf`;

type SectionProps = Pick<ViewProps, 'onLayout'> & { children: ReactNode };

/**
 * The style comes after the spread and therefore wins; callers can pass onLayout and children, but
 * SectionProps leaves them no style to set.
 */
export const FormSection = (props: SectionProps) => <View {...props} style={styles.section} />;

type ConsentProps = { isGiven: boolean; onChange: (isGiven: boolean) => void };

/** To the terms of the club. */
export const Consent = ({ isGiven, onChange }: ConsentProps) => (
  <Checkbox
    isRound
    isSelected={isGiven}
    onSelect={onChange}
    accessibilityLabel="I agree to the Terms & Conditions of TarlaClub"
    extStyles={{ itemWrapper: styles.consent }}
    labelEl={
      <LinkText to={SIGNUP_TNC} external style={styles.terms}>
        <Text>
          I agree to the<Text style={styles.termsLink}> Terms & Conditions </Text>of TarlaClub
        </Text>
      </LinkText>
    }
    testID="signup-terms"
  />
);

const styles = StyleSheet.create({
  section: {
    paddingVertical: 16,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  consent: { gap: 10 },
  terms: { flexShrink: 1, fontSize: 14 },
  termsLink: { color: baseStyleGuide.sharonRoseApproxColor },
});
