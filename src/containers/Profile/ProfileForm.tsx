/*
 * Offers two pieces for the profile's forms: a padded white section and a row in which the user
 * agrees to the club's terms. Neither keeps state: the form that uses Consent owns the answer,
 * passes it in as isGiven and hears of changes through onChange.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinkText } from '#/components/Link';
import { RoundCheckbox } from '#/components/RoundCheckbox';
import { Text } from '#/components/Text';
import { CheckboxOffIcon, CheckboxOnIcon } from '#/icons';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

const SIGNUP_TNC = `${settings.staticPagesUrl}/Content/pdf/TermsConditionsLolyalty.pdf`;

type SectionProps = Pick<ViewProps, 'onLayout'> & { children: ReactNode };

/**
 * The style stands after the spread props, so it wins over them. onLayout reaches the View, which
 * lets a form learn where a section lies.
 */
export const FormSection = (props: SectionProps) => <View {...props} style={styles.section} />;

type ConsentProps = { isGiven: boolean; onChange: (isGiven: boolean) => void };

/** To the terms of the club. */
export function Consent({ isGiven, onChange }: ConsentProps) {
  // The capital letter is needed: JSX takes a lower-case tag for a built-in element, not for a
  // variable that holds a component.
  const Box = isGiven ? CheckboxOnIcon : CheckboxOffIcon;
  // The link stands beside the checkbox, not inside it, so that pressing the words opens the terms
  // without changing the answer.
  return (
    <View style={styles.consent}>
      <RoundCheckbox
        checked={isGiven}
        onValueChange={onChange}
        icon={<Box width={18} height={18} />}
        backgroundColor={baseStyleGuide.white}
        accessibilityLabel="I agree to the Terms & Conditions of TarlaClub"
        testID="signup-terms"
      />
      <LinkText to={SIGNUP_TNC} external style={styles.terms}>
        <Text>
          I agree to the<Text style={styles.termsLink}> Terms & Conditions </Text>of TarlaClub
        </Text>
      </LinkText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: 16,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  terms: { flexShrink: 1, fontSize: 14 },
  termsLink: { color: baseStyleGuide.sharonRoseApproxColor },
});
