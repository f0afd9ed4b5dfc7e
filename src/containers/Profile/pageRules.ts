/*
 * Pairs a test on the store's state with a redirect for those who fail it; the redirects replace
 * the history entry, so going back doesn't lead to the refused page.
 */
import type { AppState } from '#/containers/App/model/appState';
import { navigation } from '#/platform/navigation';
import { currentRoad } from './model/signInRoad';

const CLUB = '/profile/tarlaClub';

/** Who may enter a page, and where all others go. */
export const memberPage = {
  mayEnter: ({ app }: AppState) => app.isLoggedIn,
  turnAway: () => navigation.replace('/profile/sign-in', { redirectTo: navigation.location().pathname }),
};

export const signInPage = {
  mayEnter: ({ app }: AppState) => !app.isLoggedIn,
  // Whoever was turned away from /profile/edit returns there once signed in, as long as the
  // navigation state still carries redirectTo.
  turnAway: () => navigation.replace(currentRoad().redirectTo ?? CLUB),
};
