import { authenticateToken } from '#/features/App/model/actions';
import type { SignInResult, TokenRequest } from '#/features/App/model/types';
import { navigation } from '#/platform/navigation';
import { currentSignIn } from './signInFlow';

interface Outcome {
  /** Called when the page has been left, signed in or not yet. */
  readonly onLeave?: () => void;
  readonly onFailure?: () => void;
}

/** Signs a member in and takes them where they wanted to go, or first to a new password. */
export function logUserIn(
  loginData: Pick<TokenRequest, 'username' | 'password' | 'signInType'>,
  { onLeave, onFailure }: Outcome = {},
) {
  const start = navigation.location();
  const signIn = currentSignIn();
  const { redirectTo = '/' } = signIn;

  const resolve = (result?: SignInResult) => {
    if (navigation.location().key !== start.key) return;
    // The home screen's greeting is a place to come back to, all others were only a step.
    const go = start.pathname === '/' ? navigation.push : navigation.replace;
    if (result?.isResetPassword) go('/profile/reset-password', { ...signIn, username: result.username });
    else if (redirectTo === signIn.backLink)
      navigation.backTo(redirectTo); // with all that it knew
    else if (redirectTo !== start.pathname) go(redirectTo);
    onLeave?.();
  };
  return authenticateToken({ ...loginData, resolve, reject: onFailure });
}
