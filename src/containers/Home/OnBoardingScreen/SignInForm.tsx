/*
 * Draws the sign-in form: the choice between mobile number and e-mail, the two inputs, and the
 * buttons for logging in, going on as a guest and signing up. The entries, the field in error and
 * the handlers come in through signIn, so the parts read from entries and report changes through
 * enter or changeSignInType. Only whether the password is visible is kept here. The ways round the
 * login come from useOtherWays.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { CountryDropDown } from '#/components/CountryDropDown';
import { LinkText } from '#/components/Link';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { HidePasswordIcon, ShowPasswordIcon } from '#/icons';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { COUNTRY_LIST_HASH } from '../model/constants';
import { homeMessages } from '../model/texts';
import { useOtherWays } from './useOtherWays';
import type { SignIn } from './useSignIn';

const { signin, termsAndConditions } = homeMessages;

/**
 * The ids are the values that entries.signInType is compared with. The const assertion keeps them
 * as literals, so that changeSignInType receives one of the two and not just a string.
 */
const signInTypes = [
  { id: 'mobile', text: 'Mobile Number' },
  { id: 'email', text: 'Email' },
] as const;

/**
 * onFocus is called when either of the two inputs gains the focus.
 */
type Props = { signIn: SignIn; onFocus: () => void };

/**
 * Gets signIn spread into its props, where Username and Password take it as one object. The
 * selection is derived from entries.signInType, so choosing one button clears the other without
 * any state here.
 */
function SignInTypes({ entries, changeSignInType }: SignIn) {
  return (
    <View role="radiogroup" aria-label="Sign in with" style={styles.types}>
      {signInTypes.map(({ id, text }) => (
        <RadioButton
          key={id}
          isSelected={entries.signInType === id}
          onSelect={() => changeSignInType(id)}
          size={18}
          thickness={1}
          color={baseStyleGuide.checkboxLightBlack}
          activeColor={baseStyleGuide.secondaryColor}
        >
          <Text style={styles.type}>{text}</Text>
        </RadioButton>
      ))}
    </View>
  );
}

/**
 * One component serves both sign-in types. The input's key is the type, so a switch mounts a new
 * input and nothing it holds internally carries over from number to e-mail. The text itself lives
 * in entries.username. The country drop-down appears for a mobile number alone; it gets an empty
 * list and the address where a country is chosen.
 */
function Username({ signIn: { entries, wrongField, enter }, onFocus }: Props) {
  const isMobile = entries.signInType === 'mobile';
  // Only picks the text. It is shown when wrongField is username, which means this input for both
  // types.
  const { errorMsg } = isMobile ? signin.username : signin.email;
  return (
    <View style={styles.username}>
      {isMobile && (
        <View style={styles.country}>
          <Text style={styles.countryLabel}>{signin.countryCodeTitle}</Text>
          <CountryDropDown
            listData={[]}
            selectedCountryDetails={entries.country}
            urlForCountrySelection={`/${COUNTRY_LIST_HASH}`}
          />
        </View>
      )}
      <CInput
        key={entries.signInType}
        isTextInput
        title={isMobile ? 'Mobile Number' : 'Email'}
        content={entries.username}
        onInputChange={(username) => enter({ username })}
        onFocus={onFocus}
        keyboardType={isMobile ? 'numeric' : 'email-address'}
        errorMsg={wrongField === 'username' ? errorMsg : undefined}
        testID="profile-sign-in-username"
        customStyles={styles.input}
      />
    </View>
  );
}

/**
 * Submitting from the keyboard calls the same submit as the login button, so both ways run the
 * same steps.
 */
function Password({ signIn: { entries, wrongField, enter, submit }, onFocus }: Props) {
  const [isShown, setIsShown] = useState(false);
  // Icon and label tell what a press will do: while the password is hidden, they offer to show it.
  // The testID goes the other way and names the present state, signin-show-password while the
  // password is visible.
  const Icon = isShown ? HidePasswordIcon : ShowPasswordIcon;
  return (
    <CInput
      isTextInput
      title="Password"
      content={entries.password}
      onInputChange={(password) => enter({ password })}
      onFocus={onFocus}
      onSubmitEditing={submit}
      isSecure={!isShown}
      errorMsg={wrongField === 'password' ? signin.password.errorMsg : undefined}
      testID="profile-sign-in-password"
      icon={
        <Touchable
          aria-label={isShown ? 'Hide password' : 'Show password'}
          onPress={() => setIsShown(!isShown)}
          hitSlop={12}
          testID={isShown ? 'signin-show-password' : 'signin-hide-password'}
        >
          <Icon width={20} height={16} />
        </Touchable>
      }
    />
  );
}

/**
 * No-break spaces join the words of the link, so that a line cannot end inside it.
 */
const Terms = () => (
  <Text style={styles.terms}>
    {'By creating or logging into an account you agreeing with our '}
    <LinkText to={termsAndConditions.link} external style={styles.termsLink}>
      {'Terms\u00a0&\u00a0Conditions'}
    </LinkText>
  </Text>
);

export function SignInForm({ signIn, onFocus }: Props) {
  // With this flag set the link for a forgotten password is left out. Its container stays and
  // keeps a minimum height of 20, so the space above the login button remains.
  const { disableForgotPasswordFlow } = useContext(FeatureConfigContext);
  const { continueAsGuest, signUp, resetPassword } = useOtherWays();
  return (
    <View style={styles.form}>
      <SignInTypes {...signIn} />
      <Username signIn={signIn} onFocus={onFocus} />
      <Password signIn={signIn} onFocus={onFocus} />
      <View style={styles.forgotten}>
        {!disableForgotPasswordFlow && (
          <Touchable role="link" onPress={resetPassword} hitSlop={8}>
            <Text style={styles.forgottenText}>{signin.forgotPassword}</Text>
          </Touchable>
        )}
      </View>
      <CButton actionText="Log in to TarlaClub" onPress={signIn.submit} testID="login-submit-btn" />
      <CButton
        actionText="Continue as Guest"
        onPress={continueAsGuest}
        testID="guest-submit-btn"
        customStyles={styles.guest}
        customTextStyles={styles.guestText}
      />
      <CButton buttonType="outline" actionText="Sign up for TarlaClub" onPress={signUp} testID="signup-submit-btn" />
      <Terms />
    </View>
  );
}

/**
 * The username input has flex 1: it fills the whole row for an e-mail, and what the country column
 * leaves free for a mobile number.
 */
const styles = StyleSheet.create({
  form: { gap: 12 },
  types: { flexDirection: 'row', gap: 30 },
  type: { fontSize: 14 },
  username: { flexDirection: 'row', gap: 20 },
  country: { paddingTop: 18 },
  countryLabel: { marginBottom: 4, fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
  input: { flex: 1 },
  forgotten: { minHeight: 20, alignItems: 'flex-end' },
  forgottenText: { fontSize: baseStyleGuide.regularFontSize, color: baseStyleGuide.secondaryColor },
  guest: { backgroundColor: baseStyleGuide.boxSelectColour },
  guestText: { color: baseStyleGuide.secondaryColor },
  terms: {
    fontSize: baseStyleGuide.extraSmallFontSize,
    textAlign: 'center',
    color: baseStyleGuide.doveGrayApproxColor,
  },
  termsLink: { textDecorationLine: 'underline' },
});
