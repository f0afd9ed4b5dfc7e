import { navigation, type ShownPage, thisPage } from '#/platform/navigation';

/** Travels in the navigation state from page to page until somebody is signed in. */
interface SignInFlow {
  /** Where the member wanted to go; the home screen if nowhere. */
  readonly redirectTo?: string;
  /** Where the back arrows lead that don't lead to another of its pages. */
  readonly backLink?: string;
}

/** The sign-in that a page belongs to, to be handed on to the next one. */
export function currentSignIn(page = thisPage()): SignInFlow {
  const { redirectTo, backLink } = page.location().state ?? {};
  return { redirectTo, backLink };
}

/** In place of a page that shows a member's own things, which comes back after the sign-in. */
export const askToSignIn = () => navigation.replace('/profile/sign-in', { redirectTo: navigation.location().pathname });

export const leadToSignIn = (page: ShownPage) => page.backTo('/profile/sign-in', currentSignIn(page));

export const toSignIn = () => leadToSignIn(thisPage());

/** Back to where it began. */
export const leaveSignIn = () => navigation.backTo(currentSignIn().backLink ?? '/');
