import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '#/components/ChoiceRow';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { MobileNumber } from '#/shared/MobileNumber';
import { PasswordInput } from '#/shared/PasswordInput';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { SignInEntries } from './useSignInEntries';

const signInTypes = [
  { id: 'mobile', text: 'Mobile Number' },
  { id: 'email', text: 'Email' },
] as const;

type Props = { form: SignInEntries; resetPassword: () => void; onFocus?: () => void };

function Username({ form: { entries, wrongField, enter }, onFocus }: Props) {
  const isWrong = wrongField === 'username';
  const shared = { onFocus, testID: 'profile-sign-in-username' };
  return entries.signInType === 'mobile' ? (
    <MobileNumber
      {...shared}
      autoComplete="username"
      country={entries.country}
      number={entries.username}
      onNumberChange={(username) => enter({ username })}
      errorMsg={isWrong ? 'Please enter a valid mobile number' : undefined}
    />
  ) : (
    <CInput
      {...shared}
      isTextInput
      title="Email"
      content={entries.username}
      onInputChange={(username) => enter({ username })}
      keyboardType="email-address"
      errorMsg={isWrong ? 'Please enter a valid email address' : undefined}
    />
  );
}

/** What a member signs in with. */
export function SignInForm(props: Props) {
  const { form, resetPassword, onFocus } = props;
  const { disableForgotPasswordFlow } = useContext(FeatureConfigContext);
  return (
    <View style={styles.form}>
      <ChoiceRow
        label="Sign in with"
        choices={signInTypes}
        chosen={form.entries.signInType}
        onChoose={form.changeSignInType}
      />
      <Username {...props} />
      <PasswordInput
        title="Password"
        content={form.entries.password}
        onInputChange={(password) => form.enter({ password })}
        onFocus={onFocus}
        onSubmitEditing={form.submit}
        errorMsg={form.wrongField === 'password' ? 'Please enter a valid password' : undefined}
        testID="profile-sign-in-password"
      />
      <View style={styles.forgotten}>
        {!disableForgotPasswordFlow && (
          <Touchable role="link" onPress={resetPassword} hitSlop={8} testID="forgot-password">
            <Text style={styles.forgottenText}>Forgot Password?</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  forgotten: { minHeight: 20, alignItems: 'flex-end' },
  forgottenText: { fontSize: baseStyleGuide.regularFontSize, color: baseStyleGuide.sharonRoseApproxColor },
});
