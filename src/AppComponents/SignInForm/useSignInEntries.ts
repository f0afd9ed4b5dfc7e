import { useState } from 'react';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { clubUsername, type Entries, findWrongField, type SignInType } from './signIn';

const noEntries: Entries = { signInType: 'mobile', username: '', password: '', country: defaultCountryInfo };

type Credentials = { username: string; password: string; signInType: SignInType };

/** What a member types to sign in. A refused sign-in leaves it as it is. */
export function useSignInEntries(signIn: (credentials: Credentials) => void) {
  const [entries, setEntries] = useState(noEntries);
  const [wrongField, setWrongField] = useState<'username' | 'password'>();

  const enter = (change: Partial<Entries>) => {
    setEntries({ ...entries, ...change });
    setWrongField(undefined);
  };

  const submit = () => {
    const wrong = findWrongField(entries);
    setWrongField(wrong);
    const { password, signInType } = entries;
    if (!wrong) signIn({ username: clubUsername(entries), password, signInType });
  };

  return {
    entries,
    wrongField,
    enter,
    changeSignInType: (signInType: SignInType) => setEntries({ ...entries, signInType, username: '' }),
    submit,
  };
}

export type SignInEntries = ReturnType<typeof useSignInEntries>;
