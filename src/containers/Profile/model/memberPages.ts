import { navigation } from '#/platform/navigation';

export const CLUB_PAGE = '/profile/tarlaClub';

/** The `state` of links from the club page: it lies one step behind the page that they open. */
export const fromClub = { backLink: CLUB_PAGE };

/** Back to the page that opened this one; whoever came by its address goes to the given one. */
export function leaveMemberPage(otherwise: string) {
  if (navigation.location().state?.backLink) navigation.goBack();
  else navigation.replace(otherwise);
}
