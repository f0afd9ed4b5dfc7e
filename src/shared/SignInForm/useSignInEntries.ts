import { useState } from 'react';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { readNumber } from '#/utils/readEntry';
import { clubUsername, type Entries, findWrongField, type SignInType, signInTypeOf } from './signIn';

const noEntries: Entries = { signInType: 'mobile', username: '', password: '', country: defaultCountryInfo };

type Credentials = { username: string; password: string; signInType: SignInType };

/**
 * What a member types to sign in. A refused sign-in leaves it as it is. Sent twice, the second sign-in would begin
 * without the booking that the first one has taken along.
 */
export function useSignInEntries(signIn: (credentials: Credentials, onFailure: () => void) => void) {
  const [entries, setEntries] = useState(noEntries);
  const [isSent, setSent] = useState(false);
  const [wrongField, setWrongField] = useState<'username' | 'password'>();

  const enter = (change: Partial<Entries>) => {
    const number = change.country && readNumber(entries.username, change.country);
    setEntries({ ...entries, ...(number && { username: number }), ...change });
    setWrongField(undefined);
  };

  const submit = () => {
    const { password } = entries;
    const signInType = signInTypeOf(entries);
    const wrong = findWrongField(entries);
    setWrongField(wrong);
    if (wrong || isSent) return;
    setSent(true);
    signIn({ username: clubUsername(entries), password, signInType }, () => setSent(false));
  };

  return {
    entries,
    wrongField,
    enter,
    changeSignInType: (signInType: SignInType) => setEntries({ ...entries, signInType }),
    submit,
  };
}

export type SignInEntries = ReturnType<typeof useSignInEntries>;
