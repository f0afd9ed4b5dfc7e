import dayjs from 'dayjs';
import type { ClubVoucher, UserInfo } from '#/types/user';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import type { Member } from '../domain/members';

interface Person {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  readonly mobile: string;
  readonly dateOfBirth: string;
  readonly city: string;
}

function profile(person: Person, customerNumber: string): UserInfo {
  const { title, first, last, mobile, dateOfBirth, city } = person;
  return {
    name: { title, first, last },
    emailAddresses: [{ email: `${first}.${last}@example.com`.toLowerCase() }],
    phoneNumbers: [
      { number: `91${mobile}`, countryCode: '91', mobileNumberWithoutCC: mobile, countryDetails: defaultCountryInfo },
    ],
    type: 1,
    customerNumber,
    personKey: `person-${customerNumber}`,
    roles: [{ roleCode: 'WWWM' }],
    address: { city },
    details: { dateOfBirth: `${dateOfBirth}T00:00:00` },
    travelDocuments: [],
  };
}

const priya = {
  title: 'MS',
  first: 'Priya',
  last: 'Sharma',
  mobile: '9876543210',
  dateOfBirth: '1988-04-16',
  city: 'Delhi',
};
const arjun = {
  title: 'MR',
  first: 'Arjun',
  last: 'Mehta',
  mobile: '9812345678',
  dateOfBirth: '1992-11-02',
  city: 'Mumbai',
};
const kavya = {
  title: 'MRS',
  first: 'Kavya',
  last: 'Nair',
  mobile: '9822222222',
  dateOfBirth: '1979-07-21',
  city: 'Kochi',
};
const rohan = {
  title: 'MR',
  first: 'Rohan',
  last: 'Verma',
  mobile: '9833333333',
  dateOfBirth: '1985-01-30',
  city: 'Pune',
};

const vouchersOf = (now: Date): ClubVoucher[] => {
  const voucher = (
    [VoucherNumber, VoucherBasisCode, VoucherDescription, Amount]: readonly [string, string, string, number],
    { daysLeft, isUsed = false }: { daysLeft: number; isUsed?: boolean },
  ) => ({
    VoucherNumber,
    VoucherBasisCode,
    VoucherDescription,
    Amount,
    ExpiryDate: dayjs(now).add(daysLeft, 'day').format('DD/MM/YYYY'),
    Status: isUsed ? 'Redeemed' : '',
    PNR: isUsed ? 'TOPUNE' : '',
    CreatedDate: dayjs(now).subtract(60, 'day').format('YYYY-MM-DDTHH:mm:ss'),
    ModifiedDate: dayjs(now).subtract(20, 'day').format('YYYY-MM-DDTHH:mm:ss'),
  });
  return [
    voucher(['TFFV100245', 'TFFV', 'Free flight voucher', 2500], { daysLeft: 120 }),
    voucher(['TFMV100246', 'TFMV', 'Free meal voucher', 400], { daysLeft: 90 }),
    voucher(['TFSV100247', 'TFSV', 'TarlaMax seat voucher', 800], { daysLeft: 45 }),
    voucher(['TFMV100198', 'TFMV', 'Free meal voucher', 400], { daysLeft: 30, isUsed: true }),
    voucher(['TCFV100112', 'TCFV', 'Free cancellation voucher', 3000], { daysLeft: -15 }),
  ];
};

type StartTransaction = readonly [daysAgo: number, type: string, points: number, pnr: string, remarks: string];

const startTransactions: readonly StartTransaction[] = [
  [190, 'Accrual', 1450, 'JAIPUR', 'Flight'],
  [120, 'Redemption', 1200, 'TOGOA1', 'Flight'],
  [95, 'Accrual', 300, '', 'Incentive'],
  [95, 'Accrual', 500, '', 'Tarla Cash top-up'],
  [33, 'Accrual', 880, 'TOPUNE', 'Flight'],
  [33, 'Redemption', 450, 'TOPUNE', 'Meals'],
];

const transactionsOf = (now: Date) =>
  startTransactions.map(([daysAgo, TransactionTypeITC, LoyaltyPoints, PNR, Remarks], index) => ({
    TransactionID: `5000100001-${index + 1}`,
    TransactionDate: dayjs(now).subtract(daysAgo, 'day').format('YYYY-MM-DDTHH:mm:ss'),
    TransactionTypeITC,
    LoyaltyPoints,
    PNR,
    Remarks,
  }));

const newAccount = { transactions: [], claims: [] };

/** The members that every visitor can sign in as; the README lists them. */
export const startMembers = (now: Date): Member[] => [
  {
    password: 'Velora@123',
    info: {
      ...profile(priya, '5000100001'),
      travelDocuments: [{ documentTypeCode: 'PC', number: 'ABCPS1234D', personTravelDocumentKey: 'document-1' }],
      clubInfo: {
        clubName: 'TarlaClub',
        clubWalletInfo: {
          Current_Tier: 'Gold',
          TierExpiryDate: dayjs(now).endOf('year').format('YYYY-MM-DDTHH:mm:ss'),
          MemberStatus: 'Active',
          AllowRedemption: true,
          AvailableLoyaltyPoints: 4250,
          AvailableIncentives: 300,
          EarnedLoyaltyPoints: 9800,
          EarnedIncentives: 500,
          UsedLoyaltyPoints: 5550,
          UsedIncentives: 200,
          ExpirePoints: 150,
          TierFlightsCount: 14,
          TotalBookingAmountCharged: 84500,
        },
        clubUserInfo: { FirstName: priya.first, MobileNumber: `91${priya.mobile}`, Vouchers: vouchersOf(now) },
      },
    },
    transactions: transactionsOf(now),
    claims: [],
  },
  { ...newAccount, password: 'Velora@123', info: profile(arjun, '5000100002') },
  {
    ...newAccount,
    password: 'Velora@123',
    info: {
      ...profile(kavya, '5000100003'),
      roles: [{ roleCode: 'TRAG' }],
      additionalAgentInfo: {
        isAgent: true,
        agentId: 'KERALATRIPS',
        companyName: 'Kerala Trips',
        agent: { gstDetailsInfo: [{ gstNumber: '32AAACK1234F1Z5' }] },
      },
    },
  },
  { ...newAccount, password: 'Temporary@1', mustResetPassword: true, info: profile(rohan, '5000100004') },
];
