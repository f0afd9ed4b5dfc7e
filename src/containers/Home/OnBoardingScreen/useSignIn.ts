import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLocation } from 'react-router';
import { authenticateToken, toggleContinueAsGuest } from '#/containers/App/model/actions';
import type { SignInResult } from '#/containers/App/model/types';
import { navigation } from '#/platform/navigation';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { trackClickEventOnHomePage, updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';
import { clubUsername, type Entries, findWrongField, type SignInType } from './signIn';

const noEntries: Entries = { signInType: 'mobile', username: '', password: '', country: defaultCountryInfo };

/** The member's entries and what becomes of them. A refused sign-in leaves them as they are. */
export function useSignIn() {
  const dispatch = useDispatch();
  const { state } = useLocation();
  const [entries, setEntries] = useState(noEntries);
  const [wrongField, setWrongField] = useState<'username' | 'password'>();

  const enter = (change: Partial<Entries>) => {
    setEntries({ ...entries, ...change });
    setWrongField(undefined);
  };

  const goOn = (result?: SignInResult) => {
    if (result?.isResetPassword) navigation.push('/profile/reset-password', { username: result.username });
    else if (state?.redirectTo) navigation.push(state.redirectTo);
    dispatch(toggleContinueAsGuest());
  };

  const submit = () => {
    const wrong = findWrongField(entries);
    setWrongField(wrong);
    if (wrong) return;
    const username = clubUsername(entries);
    updateDigitalDataWithParamsUtilFunction({
      adobeEvent: 'Onboarding Page - Login',
      data: { trpBkngMobile: username },
    });
    const { password, signInType } = entries;
    dispatch(authenticateToken({ username, password, signInType, resolve: goOn }));
    trackClickEventOnHomePage('Onboarding Sign In');
  };

  return {
    entries,
    wrongField,
    enter,
    changeSignInType: (signInType: SignInType) => setEntries({ ...entries, signInType, username: '' }),
    submit,
  };
}

export type SignIn = ReturnType<typeof useSignIn>;
