import { navigation } from '#/platform/navigation';

export const CLUB_PAGE = '/profile/tarlaClub';

/** The `state` of links from the club page. */
export const fromClub = { backLink: CLUB_PAGE };

/** Back to the page that opened this one; whoever came by its address goes to the given one. */
export const leaveMemberPage = (otherwise: string) =>
  navigation.backTo(navigation.location().state?.backLink ?? otherwise);
