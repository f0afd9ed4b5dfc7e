/*
 * Reads a member's vouchers, tells whether one is used up or expired, and picks its title and
 * picture by its code. The club page and the list of vouchers have a table each, and these can
 * differ: TBMV has the picture 'birthday' on the club page and 'meal' in the list.
 */
import type { ClubVoucher, UserInfo } from '#/types/user';
import { filterExpiredVouchers, filterUsedVouchers } from '#/utils/booking/vouchers';

/**
 * A member without club data gets an empty list, so callers can go through it without a check.
 */
export const vouchersOf = ({ clubInfo }: UserInfo) => clubInfo?.clubUserInfo?.Vouchers ?? [];

/** Why a voucher is of no more use, if it isn't. */
export function endOfVoucher(voucher: ClubVoucher, now = new Date()) {
  // Asked first, so a voucher that is both used and expired counts as 'Used'.
  if (filterUsedVouchers(voucher)) return 'Used';
  return filterExpiredVouchers(voucher, now) ? 'Expired' : undefined;
}

export type VoucherPictureName = 'flight' | 'meal' | 'cancellation' | 'tarlamax' | 'birthday';

interface VoucherKind {
  readonly title: string;
  readonly picture: VoucherPictureName;
}

const freeFlight: VoucherKind = { title: 'Free Flight Voucher', picture: 'flight' };

/**
 * A code that isn't listed here, such as TFFV, is shown as a free flight voucher.
 */
const kinds: readonly (VoucherKind & { readonly codes: readonly string[] })[] = [
  { codes: ['TBMV', 'TLBMV'], title: 'Birthday Meal Voucher', picture: 'birthday' },
  { codes: ['TCFV', 'TLCFV'], title: 'Flight Change/Cancellation Voucher', picture: 'cancellation' },
  { codes: ['TFMV', 'TLFMV'], title: 'Complimentary Meal Voucher', picture: 'meal' },
  { codes: ['TBSV', 'TLBSV'], title: 'Birthday TarlaMax Voucher', picture: 'tarlamax' },
  { codes: ['TFSV', 'TLFSV'], title: 'TarlaMax Upgrade Voucher', picture: 'tarlamax' },
];

/** How the club page shows a voucher. */
export const getVoucherDetails = ({ VoucherBasisCode }: ClubVoucher): VoucherKind =>
  kinds.find(({ codes }) => codes.includes(VoucherBasisCode)) ?? freeFlight;

const listPictures: Readonly<Record<string, VoucherPictureName>> = {
  TFFV: 'flight',
  TFMV: 'meal',
  TBMV: 'meal',
  TCFV: 'cancellation',
};

/** In the list of vouchers all others look like an upgrade. */
export const listPictureOf = ({ VoucherBasisCode }: ClubVoucher) => listPictures[VoucherBasisCode] ?? 'tarlamax';
