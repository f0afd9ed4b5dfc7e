import type { Booking } from '#/types/booking';
import type { ClubVoucher } from '#/types/user';
import { canVoucherPaymentBeModified, isVoucherAppliedOnBooking } from '#/utils/booking/vouchers';
import { RUPEE } from '#/utils/currency';
import type { VoucherStatus } from '../types';

/** A payment with this status is collected. */
const COLLECTED = 3;

const kinds: readonly (readonly [title: string, codes: readonly string[]])[] = [
  ['Birthday Meal Voucher', ['TBMV', 'TLBMV']],
  ['Birthday TarlaMax Voucher', ['TBSV', 'TLBSV']],
  ['Cancel/Change Flight Voucher', ['TCFV', 'TLCFV']],
  ['Free Flight Voucher', ['TFFV', 'TLFFV']],
  ['Free Meal Voucher', ['TFMV', 'TLFMV', 'AXTCMV']],
  ['Free TarlaMax Voucher', ['TFSV', 'TLFSV']],
  ['Velora Halcyon Voucher', ['AXMTCV', 'AXTCRV', 'AXTCPV']],
  ['Velora Halcyon Black Voucher', ['AXMTCB', 'AXTBCR', 'AXTCPB']],
  ['Free TarlaMax Upgrade Voucher', ['AXTCSV']],
  ['Free Change/Cancellation Voucher', ['AXTCFV']],
];

export function describeVoucher({ VoucherBasisCode, Amount }: ClubVoucher) {
  const [title = 'Voucher'] = kinds.find(([, codes]) => codes.includes(VoucherBasisCode)) ?? [];
  return `${title} worth ${RUPEE}${Amount}`;
}

/** The voucher that the booking is paid with. Before the booking is made, it can still be taken off. */
export function voucherOn(booking: Booking, status: VoucherStatus) {
  const { data } = isVoucherAppliedOnBooking(booking);
  if (!data) return undefined;
  return {
    code: String(data.details.accountNumber ?? ''),
    amount: data.amounts.collected,
    isRemovable: canVoucherPaymentBeModified(booking, status) && data.status !== COLLECTED,
  };
}
