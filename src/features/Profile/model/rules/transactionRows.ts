/*
 * Makes rows of one shape out of points transactions and of vouchers that are used or expired.
 * Both lists take the same path: they are filtered, sorted newest first and then mapped to rows,
 * with a heading wherever the day changes. The sorting has to come before the headings, since a
 * row is compared only with the one above it.
 */
import type { LoyaltyTransaction } from '#/types/club';
import type { ClubVoucher } from '#/types/user';
import { filterExpiredVouchers, filterUsedVouchers } from '#/utils/booking/vouchers';
import { dateUtils } from '#/utils/dateUtils';

export interface TransactionRow {
  readonly key: string;
  /** Heads the rows of its day; the first rows have none when they are of today. */
  readonly day?: string;
  readonly picture: 'points' | 'voucher';
  readonly title: string;
  readonly subtitle: string;
  readonly amount: string;
  readonly amountUnit?: string;
  readonly isSpent?: boolean;
  readonly code?: string;
  readonly note: string;
}

const { format, getDateObj } = dateUtils;

/**
 * Cuts by position, so '2024-03-05T10:00:00' gives '2024-03-05'; a missing date gives an empty
 * string.
 */
const dayOf = (dateTime = '') => dateTime.slice(0, 10);

/** Given newest first. */
function withDays<T>(
  items: readonly T[],
  dateOf: (item: T) => string | undefined,
  toRow: (item: T) => TransactionRow,
  now: Date,
) {
  return items.map((item, index) => {
    const day = dayOf(dateOf(item));
    const before = items[index - 1];
    // The first row has none above it and is compared with today, which is the day in UTC here.
    const dayAbove = before ? dayOf(dateOf(before)) : now.toISOString().slice(0, 10);
    // Seen on 5 March, rows of 5, 5 and 4 March get a heading on the third only. A row without a
    // date gets none.
    return day && day !== dayAbove ? { ...toRow(item), day: format(day, 'DD MMMM YYYY') } : toRow(item);
  });
}

/**
 * Sorts a copy, so the caller's list keeps its order.
 */
const newestFirst = <T>(items: readonly T[], dateOf: (item: T) => string | undefined) =>
  [...items].sort((one, other) => Date.parse(dateOf(other) ?? '') - Date.parse(dateOf(one) ?? ''));

function pointsRow({ TransactionID, TransactionDate, TransactionTypeITC, LoyaltyPoints, PNR }: LoyaltyTransaction) {
  // Every other type counts as earned: 200 points show as '- 200' for a redemption and as '+ 200'
  // otherwise.
  const isSpent = TransactionTypeITC === 'Redemption';
  const day = format(dayOf(TransactionDate), 'DD MMM YYYY');
  return {
    key: `${TransactionID}-${TransactionDate}`,
    picture: 'points',
    title: isSpent ? 'Used on Booking' : 'TC Points Earned',
    subtitle: PNR ? `PNR: ${PNR}` : isSpent ? '' : 'TarlaCash Incentive',
    amount: `${isSpent ? '-' : '+'} ${LoyaltyPoints}`,
    amountUnit: 'Points',
    isSpent,
    note: `Points ${isSpent ? 'redeemed' : 'earned'} for journey on ${day}`,
  } as const;
}

const transactionDate = ({ TransactionDate }: LoyaltyTransaction) => TransactionDate;

/** Without the top-ups of the airline's own money. */
export function pointsRows(transactions: readonly LoyaltyTransaction[], now = new Date()) {
  // Upper and lower case don't matter, and a transaction without remarks stays in.
  const ofPoints = transactions.filter(({ Remarks = '' }) => !Remarks.toLowerCase().includes('tarla cash'));
  return withDays(newestFirst(ofPoints, transactionDate), transactionDate, pointsRow, now);
}

function voucherRow(voucher: ClubVoucher): TransactionRow {
  const { VoucherNumber, VoucherDescription = '', PNR = '', Amount, ExpiryDate, ModifiedDate } = voucher;
  // The expiry date is read as day, month and year with slashes, unlike the dates that dayOf cuts.
  const expiryDay = format(getDateObj(ExpiryDate, 'DDMMYYYY', '/'), 'DD MMMM YYYY') ?? '';
  return {
    key: VoucherNumber,
    picture: 'voucher',
    title: VoucherDescription,
    subtitle: PNR && `PNR: ${PNR}`,
    amount: `₹ ${Amount}`,
    code: VoucherNumber,
    note: filterUsedVouchers(voucher)
      ? `Used on ${format(dayOf(ModifiedDate), 'DD MMMM YYYY')}`.trim()
      : `Expired on ${expiryDay}`,
  };
}

/**
 * Order and headings follow the day of creation, while a row's note names the day of use or
 * expiry, so the two can differ.
 */
const voucherDate = ({ CreatedDate }: ClubVoucher) => CreatedDate;

/** The vouchers that can't be used any more. */
export function usedVoucherRows(vouchers: readonly ClubVoucher[], now = new Date()) {
  const past = vouchers.filter((voucher) => filterUsedVouchers(voucher) || filterExpiredVouchers(voucher, now));
  return withDays(newestFirst(past, voucherDate), voucherDate, voucherRow, now);
}
