import { MyTripsIcon, ProfileIcon, UserLineIcon } from '#/icons';

/** The club's pages in the member menu. */
export const UserContentListItems = [
  { id: 1, label: 'My Account', url: '/dashboard', Icon: ProfileIcon, viewBox: '0 0 20 20' },
  { id: 2, label: 'My Trips', url: '/Mytrip', Icon: MyTripsIcon, viewBox: '0 -3 22 22' },
  { id: 3, label: 'My Profile', url: '/myProfile', Icon: UserLineIcon, viewBox: '0 0 20 20' },
] as const;
