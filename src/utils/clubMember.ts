import type { UserInfo } from '#/types/user';

/** Whoever has not joined the club may still have a record of it, without a number. */
export const isClubMember = ({ clubInfo }: UserInfo) => Boolean(clubInfo?.clubUserInfo?.MobileNumber);
