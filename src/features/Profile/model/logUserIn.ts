import { authenticateToken } from '#/features/App/model/actions';
import type { SignInResult, TokenRequest } from '#/features/App/model/types';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { currentSignIn } from './signInFlow';

interface Options {
  /** Where it began, if that was before. */
  readonly page?: ShownPage;
  /** Called when the page has been left, signed in or not yet. */
  readonly onLeave?: () => void;
  readonly onFailure?: () => void;
}

/** Signs a member in and takes them where they wanted to go, or first to a new password. */
export function logUserIn(
  loginData: Pick<TokenRequest, 'username' | 'password' | 'signInType'>,
  { page = thisPage(), onLeave, onFailure }: Options = {},
) {
  const { pathname } = page.location();
  const signIn = currentSignIn(page);
  const { redirectTo = '/' } = signIn;

  const resolve = (result?: SignInResult) => {
    if (!page.shows()) return;
    // The home screen's greeting is a place to come back to, all others were only a step.
    const go = pathname === '/' ? page.push : page.replace;
    if (result?.isResetPassword) go('/profile/reset-password', { ...signIn, username: result.username });
    else if (redirectTo === signIn.backLink)
      page.backTo(redirectTo); // with all that it knew
    else if (redirectTo !== pathname) go(redirectTo);
    onLeave?.();
  };
  return authenticateToken({ ...loginData, resolve, reject: onFailure });
}
