/*
 * Decides which tabs the profile's first page offers and what it says of the member's standing in
 * the club. The tabs depend on the sign-in and on whether the rewards are off; the standing
 * depends on the membership, the wallet and the tier.
 */
import type { UserInfo } from '#/types/user';
import { isClubMember } from '#/utils/clubMember';
import { getClubStatusInfo } from '#/utils/clubTiers';

interface ProfileTab {
  readonly id: 'club' | 'edit' | 'vouchers' | 'transactions' | 'claims';
  readonly text: string;
  readonly subText: string;
  readonly redirectUrl: string;
}

const club: ProfileTab = {
  id: 'club',
  text: 'TarlaClub',
  subText: 'Signup for loyalty program and earn loyalty points',
  redirectUrl: '/profile/tarlaClub',
};

const memberTabs: readonly ProfileTab[] = [
  {
    id: 'edit',
    text: 'Edit Profile',
    subText: 'View your profile details and change password',
    redirectUrl: '/profile/edit',
  },
  {
    id: 'vouchers',
    text: 'My Vouchers',
    subText: 'View your flight and add-on vouchers',
    redirectUrl: '/profile/vouchers',
  },
  {
    id: 'transactions',
    text: 'My Transactions',
    subText: 'View your loyalty and voucher transactions',
    redirectUrl: '/profile/transactions',
  },
  {
    id: 'claims',
    text: 'Claimed PNR Status',
    subText: 'View your claimed PNR status',
    redirectUrl: '/profile/claimed-pnr-status',
  },
];

/** What the profile's first page offers. While the club's rewards are off, only the way into the club remains. */
export function profileTabs(isLoggedIn: boolean, isLoyaltyOff = false): readonly ProfileTab[] {
  // Comes first, so a visitor sees the same single tab whether the rewards are on or off.
  if (!isLoggedIn) return [club];
  // A copy, as the shared tab must keep its plain name for visitors.
  const ownClub = { ...club, text: 'My TarlaClub' };
  return isLoyaltyOff ? [ownClub] : [ownClub, ...memberTabs];
}

/** A club member's tier and points, without them while the club is down; nothing for a tier that isn't known. */
export function clubStanding(member: UserInfo) {
  if (!isClubMember(member)) return undefined;
  // The empty defaults, here and for the wallet, let a member without club data get through to the
  // check below.
  const { clubUserInfo, clubWalletInfo } = member.clubInfo ?? {};
  const { Current_Tier, AvailableLoyaltyPoints } = clubWalletInfo ?? {};
  // Zero points are an answer too: only a missing number, together with a missing tier, counts as
  // the club being down. The result then has no balance.
  if (!Current_Tier && AvailableLoyaltyPoints === undefined) return { text: clubUserInfo?.MobileNumber };
  const tier = getClubStatusInfo(Current_Tier);
  return (
    tier && {
      text: `${tier.text}:${clubUserInfo?.MobileNumber}`,
      balance: { points: `${AvailableLoyaltyPoints ?? 0} Points`, colors: tier.colorsArray },
    }
  );
}
