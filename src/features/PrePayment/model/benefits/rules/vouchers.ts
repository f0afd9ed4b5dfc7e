/*
 * Puts a club voucher into words, and finds in the booking's payments the voucher that is being
 * used now.
 */
import type { Booking } from '#/types/booking';
import type { ClubVoucher } from '#/types/user';
import { RUPEE } from '#/utils/currency';
import { pendingBenefits } from './benefits';

/** A payment with this status is collected. */
const COLLECTED = 3;

/**
 * The first kind that lists a code gives the title, so a code belongs in one row only.
 */
const kinds: readonly (readonly [title: string, codes: readonly string[]])[] = [
  ['Birthday Meal Voucher', ['TBMV', 'TLBMV']],
  ['Birthday TarlaMax Voucher', ['TBSV', 'TLBSV']],
  ['Cancel/Change Flight Voucher', ['TCFV', 'TLCFV']],
  ['Free Flight Voucher', ['TFFV', 'TLFFV']],
  ['Free Meal Voucher', ['TFMV', 'TLFMV', 'AXTCMV', 'AXSCMV']],
  ['Free TarlaMax Voucher', ['TFSV', 'TLFSV']],
  ['Velora Halcyon Voucher', ['AXMTCV', 'AXTCRV', 'AXTCPV', 'AXMSCV', 'AXSCRV', 'AXSCPV']],
  ['Velora Halcyon Black Voucher', ['AXMTCB', 'AXTBCR', 'AXTCPB', 'AXMSCB', 'AXSBCR', 'AXSCPB']],
  ['Free TarlaMax Upgrade Voucher', ['AXTCSV', 'AXSCSV']],
  ['Free Change/Cancellation Voucher', ['AXTCFV']],
];

export function describeVoucher({ VoucherBasisCode, Amount }: ClubVoucher) {
  // A code of no kind finds nothing, and the empty list lets the default title step in. TFMV gives
  // 'Free Meal Voucher', an unlisted code plain 'Voucher'.
  const [title = 'Voucher'] = kinds.find(([, codes]) => codes.includes(VoucherBasisCode)) ?? [];
  return `${title} worth ${RUPEE}${Amount}`;
}

/** The voucher that pays for this purchase. Until that is made, it can be taken off. */
export function voucherOn(booking: Booking) {
  // Only the first pending voucher payment is read; without one the result is undefined, which
  // clashOf allows for.
  const [payment] = pendingBenefits(booking, 'VO');
  return (
    payment && {
      code: String(payment.details.accountNumber ?? ''),
      amount: payment.amounts.collected,
      isRemovable: payment.status !== COLLECTED,
    }
  );
}
