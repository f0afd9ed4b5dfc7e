import { navigation } from '#/platform/navigation';

/** Travels in the navigation state from page to page until somebody is signed in. */
interface SignInRoad {
  /** Where the member wanted to go; the home screen if nowhere. */
  readonly redirectTo?: string;
  /** Where the back arrows lead that don't lead to another page of the road. */
  readonly backLink?: string;
}

/** What the current page has to hand on. */
export function currentRoad(): SignInRoad {
  const { redirectTo, backLink } = navigation.location().state ?? {};
  return { redirectTo, backLink };
}

/** In place of a page that shows a member's own things, which comes back after the sign-in. */
export const askToSignIn = () => navigation.replace('/profile/sign-in', { redirectTo: navigation.location().pathname });

export const toSignIn = () => navigation.backTo('/profile/sign-in', currentRoad());

/** Back to where the road began. */
export const leaveRoad = () => navigation.backTo(currentRoad().backLink ?? '/');
