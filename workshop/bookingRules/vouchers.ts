/*
 * Answers questions about payment, promo codes and voucher codes for a booking.
 */
import type { Booking } from '#/types/booking';
import { checkPromocode } from '#/utils/booking/vouchers';
import { VOUCHER_BENEFIT_TYPES } from './voucherBenefitCodes';

export const isBookingPaidPartially = ({ breakdown }: Booking) => breakdown.balanceDue !== breakdown.totalAmount;

export const isPromoCodeApplied: (booking: Booking) => boolean = checkPromocode;

/**
 * Asks for the table's own keys, so inherited names such as `toString` don't pass.
 */
export const isStandardCode = (configurationCode: string) => Object.hasOwn(VOUCHER_BENEFIT_TYPES, configurationCode);
