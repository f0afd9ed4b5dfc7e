import type { ClaimedPnrRecord, LoyaltyTransaction, NewMember, PanData } from '#/types/club';
import type { ClubInfo, UserInfo } from '#/types/user';
import { Refusal } from '../refusal';

export interface Member {
  readonly password: string;
  /** The password is a temporary one, sent to a member who forgot the old one. */
  readonly mustResetPassword?: boolean;
  readonly info: UserInfo;
  /** Of the points, oldest first. */
  readonly transactions: readonly LoyaltyTransaction[];
  readonly claims: readonly ClaimedPnrRecord[];
}

/** What a member who forgot the password gets instead: here no mail reaches them. */
const TEMPORARY_PASSWORD = 'Temporary@1';

const digits = (text: string) => text.replace(/\D/g, '');

const isCalled = (username: string, { emailAddresses, phoneNumbers }: UserInfo) =>
  username.includes('@')
    ? emailAddresses?.some(({ email }) => email === username.trim().toLowerCase())
    : phoneNumbers?.some(({ number }) => number === digits(username));

/** By mobile number, with the country's digits, or by e-mail address. */
export const findMember = (members: readonly Member[], username: string) =>
  username ? members.find(({ info }) => isCalled(username, info)) : undefined;

/** The member with this name, if the password is theirs. */
export function signIn(members: readonly Member[], username: string, password: string) {
  const member = findMember(members, username);
  if (!member) throw new Refusal(401, 'nsk-server:Credentials:Failed, No agent found');
  if (member.password !== password) throw new Refusal(401, 'nsk-server:AgentAuthentication');
  return member;
}

/** Which of the two belongs to a member already, in the backend's words. */
export function checkNewMember(members: readonly Member[], mobile: string, email: string) {
  const isMobileTaken = findMember(members, mobile) !== undefined;
  const isEmailTaken = findMember(members, email) !== undefined;
  if (isMobileTaken && isEmailTaken) return 'Both';
  if (isMobileTaken) return 'Member account exists with the given mobile number';
  if (isEmailTaken) return 'Member account exists with the given Emailaddress';
  if (mobile && email) return 'Both new';
  return `No member account exists with the given ${mobile ? 'mobile number' : 'Emailaddress'}`;
}

export function createMember(person: NewMember, password: string, now: Date): Member {
  const info: UserInfo = {
    name: person.name,
    emailAddresses: person.emailAddresses.map(({ email }) => ({ email: email.toLowerCase() })),
    phoneNumbers: person.phoneNumbers.map(({ number, countryDetails }) => {
      const countryCode = digits(countryDetails.dial_code);
      return { number: countryCode + number, countryCode, mobileNumberWithoutCC: number, countryDetails };
    }),
    type: 1,
    customerNumber: String(now.getTime()),
    personKey: `person-${now.getTime()}`,
    roles: [{ roleCode: 'WWWM' }],
    details: { dateOfBirth: person.details.dateOfBirth },
    travelDocuments: [],
  };
  return { password, info: { ...info, clubInfo: newWallet(info, now) }, transactions: [], claims: [] };
}

export const withTemporaryPassword = (member: Member): Member => ({
  ...member,
  password: TEMPORARY_PASSWORD,
  mustResetPassword: true,
});

/** Nothing when the old password is not the member's, or the new one is no other. */
export function withNewPassword(member: Member, oldPassword: string, password: string): Member | undefined {
  if (member.password !== oldPassword || password === oldPassword) return undefined;
  return { ...member, password, mustResetPassword: false };
}

/** A card that another member has is refused. */
export function withPanCard(members: readonly Member[], member: Member, { number }: PanData): Member {
  const cardsOf = ({ info }: Member) => info.travelDocuments ?? [];
  if (members.some((other) => other !== member && cardsOf(other).some((card) => card.number === number)))
    throw new Refusal(400, 'The PAN card belongs to another member');
  const others = cardsOf(member).filter(({ documentTypeCode }) => documentTypeCode !== 'PC');
  const card = { documentTypeCode: 'PC', number, personTravelDocumentKey: `pan-${member.info.customerNumber}` };
  return { ...member, info: { ...member.info, travelDocuments: [...others, card] } };
}

export const newWallet = ({ name, phoneNumbers }: UserInfo, now: Date): ClubInfo => ({
  clubName: 'TarlaClub',
  clubWalletInfo: {
    Current_Tier: 'Classic',
    TierExpiryDate: `${now.getFullYear()}-12-31T23:59:59`,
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
