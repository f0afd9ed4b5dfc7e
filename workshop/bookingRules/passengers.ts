/*
 * Picks the name to treat as the booking's main one by comparing full names.
 */
import type { Booking } from '#/types/booking';
import type { UserInfo } from '#/types/user';

/** The signed-in member if they travel, otherwise the booking's primary passenger. */
export function selectPrimaryPassengerFromBooking({ passengers, primaryPassengerKey }: Booking, user?: UserInfo) {
  // The line break keeps the two parts apart, so "Anna Rao" + "Das" differs from "Anna" + "Rao
  // Das".
  const fullName = (name?: { readonly first: string; readonly last: string } | null) =>
    name && [name.first, name.last].join('\n').toLowerCase();

  const userName = fullName(user?.name);
  // Of several passengers with the same name the last one counts.
  const member = userName && Object.values(passengers).findLast(({ name }) => fullName(name) === userName);
  return (member || passengers[primaryPassengerKey])?.name;
}
