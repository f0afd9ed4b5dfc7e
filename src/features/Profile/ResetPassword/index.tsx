/*
 * Lets a member replace the temporary password with a new one. A hook keeps the three entries and
 * their complaints, and fieldOf turns each entry into the props of its input. Saving checks the
 * entries with complaintsAbout first and dispatches the change when nothing is found; the store's
 * changePwd flag then drives the busy cover.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import { PasswordInput } from '#/shared/PasswordInput';
import { takePassword } from '#/utils/passwordHandover';
import { baseStyleGuide } from '#/utils/styleGuide';
import { changePasswordAfterReset } from '../model/actions';
import { selectProfileLoading } from '../model/selectors';
import { toSignIn } from '../model/signInFlow';
import { complaintsAbout, type Passwords } from './passwordForm';

const noPasswords: Passwords = { tempPassword: '', newPassword: '', confirmNewPassword: '' };

function usePasswordForm() {
  const dispatch = useDispatch();
  const { state } = useLocation();
  const [passwords, setPasswords] = useState(noPasswords);
  const [complaints, setComplaints] = useState<Partial<Passwords>>({});

  // Fetches the handed-over password once, after the first render, so the temporary field starts
  // out empty and is filled straight afterwards.
  useEffect(() => setPasswords({ ...noPasswords, tempPassword: takePassword() }), []);

  const fieldOf = (field: keyof Passwords) => ({
    content: passwords[field],
    errorMsg: complaints[field],
    onInputChange: (text: string) => {
      setPasswords({ ...passwords, [field]: text });
      // Drops the complaints of all fields, not just this one, because the mismatch complaint
      // depends on two of them and could be settled by editing either.
      setComplaints({});
    },
    testID: `reset-password-${field}`,
  });

  const save = () => {
    // The result is kept in a variable because the complaints state does not change until the next
    // render. An empty record clears old messages and lets the save go on.
    const found = complaintsAbout(passwords);
    setComplaints(found);
    if (Object.keys(found).length) return;
    // The temporary password is sent as the old one. The confirmation has done its work in the
    // check and is not sent.
    const { tempPassword: oldPassword, newPassword } = passwords;
    dispatch(changePasswordAfterReset({ username: state?.username ?? '', oldPassword, newPassword }));
  };
  return { fieldOf, save };
}

export default function ResetPassword() {
  // Set while the change is being requested; the cover it raises lies over the form.
  const { changePwd } = useSelector(selectProfileLoading);
  const { fieldOf, save } = usePasswordForm();
  return (
    <Page title="Reset Password" goBack={toSignIn}>
      <PageContent contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          Enter your temporary password which you received in mail and then set your new password. Your new password
          cannot be one of your previous five passwords.
        </Text>
        <PasswordInput {...fieldOf('tempPassword')} title="Temporary Password" autoComplete="off" />
        <PasswordInput {...fieldOf('newPassword')} title="New Password" autoComplete="new-password" />
        <CInput
          {...fieldOf('confirmNewPassword')}
          title="Confirm Password"
          autoComplete="new-password"
          isTextInput
          isSecure
          onSubmitEditing={save}
        />
        <CButton actionText="Save" onPress={save} testID="reset-password-save" customStyles={styles.button} />
      </PageContent>
      <BusyCover isBusy={changePwd} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: baseStyleGuide.defaultPadding },
  text: { fontSize: 14, lineHeight: 20, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  button: { marginTop: 24 },
});
