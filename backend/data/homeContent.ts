/*
 * Lists the banners and announcements of the home page; links within the app are bare paths, while
 * the one marked `external` is built on the address in the settings.
 */
import { settings } from '#/utils/settings';
import { checkinHours } from '../domain/checkinWindow';

/** Each picture is a file of that name in `pictures/`. */
export const banners = [
  { picture: 'goa', link: '/search?from=DEL&to=GOI&tripType=1', external: false },
  { picture: 'web-check-in', link: '/checkin', external: false },
  { picture: 'tarla-club', link: '/profile/sign-in', external: false },
  { picture: 'tarla-max', link: `${settings.staticPagesUrl}/tarlaMax.aspx`, external: true },
];

/**
 * The first description is the same imported text that the check-in rules show, so the two cannot
 * drift apart.
 */
export const announcements = [
  {
    title: 'Web check-in is mandatory',
    description: checkinHours,
  },
  {
    title: 'Winter fog in the north',
    description: 'Flights to and from northern India may leave late. Please look up your flight before you set out.',
  },
];
