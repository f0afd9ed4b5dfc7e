/*
 * Draws the log-in page and joins its parts: the shared entries hook holds what is typed, the form
 * shows it, and submitting dispatches logUserIn. The country is part of the same entries, so
 * CountryChoice around the page reads it from the form and writes it back there. With the club API
 * turned off, a notice replaces the form, while the Sign Up action in the header and the travel
 * partners remain.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { ClubClosed } from '#/shared/ClubClosed';
import { CountryChoice } from '#/shared/CountryChoice';
import { Page } from '#/shared/Page';
import { SignInForm } from '#/shared/SignInForm';
import { useSignInEntries } from '#/shared/SignInForm/useSignInEntries';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ClubLogo } from '../ClubLogo';
import { logUserIn } from '../model/logUserIn';
import { currentSignIn, leaveSignIn } from '../model/signInFlow';
import { TravelPartners } from '../TravelPartners';
import { useSignUp } from './useSignUp';

/**
 * Hands the current sign-in on as navigation state, so the details of this visit are not lost on
 * the way through the password pages. It is read at the press, not when the module loads.
 */
const resetPassword = () => navigation.push('/profile/forgot-password', currentSignIn());

export default function SignIn() {
  const dispatch = useDispatch();
  const { disableTarlaClubAPI } = useContext(FeatureConfigContext);
  const signUp = useSignUp();
  // The hook supplies the failure callback and this function only passes it through, so a refused
  // log-in is reported back to the form that holds the entries.
  const form = useSignInEntries((loginData, onFailure) => dispatch(logUserIn(loginData, { onFailure })));

  return (
    <CountryChoice current={form.entries.country} onChoose={(country) => form.enter({ country })}>
      <Page title="Log In" goBack={leaveSignIn} action={{ text: 'Sign Up', cb: signUp }} style={styles.page}>
        <PageContent contentContainerStyle={styles.cards}>
          <View style={styles.card}>
            <ClubLogo />
            {disableTarlaClubAPI ? (
              <ClubClosed />
            ) : (
              <>
                <Text role="heading" aria-level={2} style={styles.heading}>
                  Log in to your account
                </Text>
                <SignInForm form={form} resetPassword={resetPassword} />
                <CButton actionText="Log In" onPress={form.submit} testID="profile-sign-in-submit" />
              </>
            )}
          </View>
          <TravelPartners />
        </PageContent>
      </Page>
    </CountryChoice>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  cards: { gap: 8 },
  card: {
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  heading: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
