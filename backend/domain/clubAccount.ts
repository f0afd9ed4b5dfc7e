import type { LoyaltyTransaction } from '#/types/club';
import type { ClubInfo, ClubWalletInfo } from '#/types/user';
import { Refusal } from '../refusal';
import type { Member } from './members';

interface Movement {
  readonly points: number;
  readonly pnr: string;
  /** When the flight departs that earned them, or that they pay for. */
  readonly departure: string;
  readonly remarks: string;
}

type PointsField = 'AvailableLoyaltyPoints' | 'EarnedLoyaltyPoints' | 'UsedLoyaltyPoints';

/** Stands for the record locator until the booking has one. */
export const PENDING = 'PENDING';

const named = <T extends { readonly PNR?: string }>(entries: readonly T[] | undefined, PNR: string) =>
  entries?.map((entry) => (entry.PNR === PENDING ? { ...entry, PNR } : entry));

const pointsOf = (wallet: ClubWalletInfo | undefined, field: PointsField) => wallet?.[field] ?? 0;

const withClubInfo = (member: Member, change: Partial<ClubInfo>): Member => ({
  ...member,
  info: { ...member.info, clubInfo: { ...member.info.clubInfo, ...change } },
});

function enter(member: Member, { points, pnr, departure, remarks }: Movement, type: string): Member {
  const transaction: LoyaltyTransaction = {
    TransactionID: `${member.info.customerNumber}-${member.transactions.length + 1}`,
    TransactionDate: departure,
    TransactionTypeITC: type,
    LoyaltyPoints: points,
    PNR: pnr,
    Remarks: remarks,
  };
  return { ...member, transactions: [...member.transactions, transaction] };
}

/** A club member's points and vouchers change here alone, and every change of the points enters the account's history. */
export function earnPoints(member: Member, movement: Movement) {
  const wallet = member.info.clubInfo?.clubWalletInfo;
  const clubWalletInfo = {
    ...wallet,
    AvailableLoyaltyPoints: pointsOf(wallet, 'AvailableLoyaltyPoints') + movement.points,
    EarnedLoyaltyPoints: pointsOf(wallet, 'EarnedLoyaltyPoints') + movement.points,
  };
  return enter(withClubInfo(member, { clubWalletInfo }), movement, 'Accrual');
}

export function spendPoints(member: Member, movement: Movement) {
  const wallet = member.info.clubInfo?.clubWalletInfo;
  const available = pointsOf(wallet, 'AvailableLoyaltyPoints');
  if (movement.points > available) throw new Refusal(400, 'You do not have enough points');
  const clubWalletInfo = {
    ...wallet,
    AvailableLoyaltyPoints: available - movement.points,
    UsedLoyaltyPoints: pointsOf(wallet, 'UsedLoyaltyPoints') + movement.points,
  };
  return enter(withClubInfo(member, { clubWalletInfo }), movement, 'Redemption');
}

/** Gives back what was spent on a booking that was never made. */
export function returnPoints(member: Member, movement: Movement) {
  const wallet = member.info.clubInfo?.clubWalletInfo;
  const clubWalletInfo = {
    ...wallet,
    AvailableLoyaltyPoints: pointsOf(wallet, 'AvailableLoyaltyPoints') + movement.points,
    UsedLoyaltyPoints: pointsOf(wallet, 'UsedLoyaltyPoints') - movement.points,
  };
  const transactions = named(member.transactions, '') ?? [];
  return enter(withClubInfo({ ...member, transactions }, { clubWalletInfo }), movement, 'Accrual');
}

/** Tells of the points and vouchers that paid for a new booking which one it is. */
export function nameBooking(member: Member, recordLocator: string): Member {
  if (!member.info.clubInfo) return member;
  const clubUserInfo = member.info.clubInfo.clubUserInfo;
  const Vouchers = named(clubUserInfo?.Vouchers, recordLocator);
  const transactions = named(member.transactions, recordLocator) ?? [];
  return withClubInfo({ ...member, transactions }, { clubUserInfo: { ...clubUserInfo, Vouchers } });
}

/** Marks a voucher as used for a booking, or as free again when the booking is not named. */
export function redeemVoucher(member: Member, voucherNumber: string, pnr: string | undefined, now: Date) {
  const clubUserInfo = member.info.clubInfo?.clubUserInfo;
  const Vouchers = clubUserInfo?.Vouchers?.map((voucher) =>
    voucher.VoucherNumber === voucherNumber
      ? { ...voucher, Status: pnr ? 'Redeemed' : '', PNR: pnr ?? '', ModifiedDate: now.toISOString() }
      : voucher,
  );
  return withClubInfo(member, { clubUserInfo: { ...clubUserInfo, Vouchers } });
}
