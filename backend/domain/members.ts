import type { ClubInfo, UserInfo } from '#/types/user';
import { Refusal } from '../refusal';

export interface Member {
  readonly password: string;
  /** The password is a temporary one, sent to a member who forgot the old one. */
  readonly mustResetPassword?: boolean;
  readonly info: UserInfo;
}

const digits = (text: string) => text.replace(/\D/g, '');

const isCalled = (username: string, { emailAddresses, phoneNumbers }: UserInfo) =>
  username.includes('@')
    ? emailAddresses?.some(({ email }) => email === username.trim().toLowerCase())
    : phoneNumbers?.some(({ number }) => number === digits(username));

/** The member with this mobile number or e-mail address, if the password is theirs. */
export function signIn(members: readonly Member[], username: string, password: string) {
  const member = members.find(({ info }) => isCalled(username, info));
  if (!member) throw new Refusal(401, 'nsk-server:Credentials:Failed, No agent found');
  if (member.password !== password) throw new Refusal(401, 'nsk-server:AgentAuthentication');
  return member;
}

export const newWallet = ({ name, phoneNumbers }: UserInfo): ClubInfo => ({
  clubName: 'TarlaClub',
  clubWalletInfo: {
    Current_Tier: 'Classic',
    MemberStatus: 'Active',
    AllowRedemption: true,
    AvailableLoyaltyPoints: 0,
    AvailableIncentives: 0,
    EarnedLoyaltyPoints: 0,
    EarnedIncentives: 0,
    UsedLoyaltyPoints: 0,
    UsedIncentives: 0,
    ExpirePoints: 0,
    TierFlightsCount: 0,
    TotalBookingAmountCharged: 0,
  },
  clubUserInfo: { FirstName: name?.first, MobileNumber: phoneNumbers?.[0]?.number, Vouchers: [] },
});
