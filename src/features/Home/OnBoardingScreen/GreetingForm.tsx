/*
 * Lays out the choices of the greeting page: signing in, going on as a guest, signing up or
 * resetting the password. The entries come from the parent as `form`, and the other ways come from
 * useOtherWays, so this component keeps no state. When the configuration switches the club's API
 * off, a notice and the guest button are all that remains.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { ClubClosed } from '#/shared/ClubClosed';
import { SignInForm } from '#/shared/SignInForm';
import type { SignInEntries } from '#/shared/SignInForm/useSignInEntries';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { homeMessages } from '../model/texts';
import { useOtherWays } from './useOtherWays';

/**
 * The no-break spaces hold the link's words together on one line.
 */
const Terms = () => (
  <Text style={styles.terms}>
    {'By creating or logging into an account you agreeing with our '}
    <LinkText to={homeMessages.termsAndConditions.link} external style={styles.termsLink}>
      {'Terms\u00a0&\u00a0Conditions'}
    </LinkText>
  </Text>
);

/** The member's way into the app, and those without signing in. */
export function GreetingForm({ form, onFocus }: { form: SignInEntries; onFocus: () => void }) {
  const { disableTarlaClubAPI } = useContext(FeatureConfigContext);
  const { continueAsGuest, signUp, resetPassword } = useOtherWays();
  // Shared by both layouts, so that text, handler and test ID stay the same. The open layout adds
  // only its styles.
  const guestButton = { actionText: 'Continue as Guest', onPress: continueAsGuest, testID: 'guest-submit-btn' };

  if (disableTarlaClubAPI) {
    return (
      <View style={styles.closed}>
        <ClubClosed />
        <CButton {...guestButton} />
      </View>
    );
  }
  // The login button lies outside SignInForm, yet submits what was typed there, because both work
  // on the same `form` object.
  return (
    <View style={styles.form}>
      <SignInForm form={form} resetPassword={resetPassword} onFocus={onFocus} />
      <CButton actionText="Log in to TarlaClub" onPress={form.submit} testID="login-submit-btn" />
      <CButton {...guestButton} customStyles={styles.guest} customTextStyles={styles.guestText} />
      <CButton buttonType="outline" actionText="Sign up for TarlaClub" onPress={signUp} testID="signup-submit-btn" />
      <Terms />
    </View>
  );
}

const styles = StyleSheet.create({
  closed: { gap: 16 },
  form: { gap: 12 },
  guest: { backgroundColor: baseStyleGuide.boxSelectColour },
  guestText: { color: baseStyleGuide.sharonRoseApproxColor },
  terms: {
    fontSize: baseStyleGuide.extraSmallFontSize,
    textAlign: 'center',
    color: baseStyleGuide.doveGrayApproxColor,
  },
  termsLink: { textDecorationLine: 'underline' },
});
