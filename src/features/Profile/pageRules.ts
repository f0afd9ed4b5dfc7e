import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { CLUB_PAGE } from './model/memberPages';
import { askToSignIn, currentSignIn } from './model/signInFlow';

/** Who may enter a page, and where all others go. */
export interface PageRule {
  readonly mayEnter: (state: AppState) => boolean;
  readonly turnAway: () => void;
}

export const memberPage: PageRule = {
  mayEnter: ({ app }) => app.isLoggedIn,
  turnAway: askToSignIn,
};

const toProfile = () => navigation.replace('/profile');

export const forgotPasswordPage: PageRule = {
  mayEnter: ({ app }) => !app.isLoggedIn && !app.featureConfig.disableForgotPasswordFlow,
  turnAway: toProfile,
};

export const resetPasswordPage: PageRule = {
  mayEnter: ({ app }) => app.resetPasswordActive && !app.featureConfig.disableForgotPasswordFlow,
  turnAway: toProfile,
};

export const signInPage: PageRule = {
  mayEnter: ({ app }) => !app.isLoggedIn,
  turnAway: () => navigation.replace(currentSignIn().redirectTo ?? CLUB_PAGE),
};
